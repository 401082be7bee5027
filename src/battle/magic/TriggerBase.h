// Beside a hero's skill: confirms casts by chance.
#pragma once

#include "engine/object/Component.h"

class QELSkill;

class TriggerBase : public Component {
 public:
  void Init(const Ref<QELSkill>& skill) { mSkill = skill; }
  virtual void Reset() {}
  void Trigger();  // confirms

 protected:
  Ref<QELSkill> mSkill;
  DESCRIBED(TriggerBase)
};

class ProbTrigger : public TriggerBase {
 public:
  void TriggerCheck();
  float probablility() const { return mProbability; }  // percent
  void probablility(float value) { mProbability = value; }
  int uID() const { return mUID; }
  void uID(int uid) { mUID = uid; }

 private:
  float mProbability = 0;
  int mUID = 0;  // whose chance is drawn
  DESCRIBED(ProbTrigger)
};

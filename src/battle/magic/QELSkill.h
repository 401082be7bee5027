// The base of hero skills. A skill decides whether to cast and what the cast does; the hero decides
// when: it asks after each attack and casts once the skill has confirmed. Particles that a skill
// started end with it.
#pragma once

#include "battle/magic/QELSkillID.h"
#include "engine/object/Component.h"

class BaseParticleControl;
class Hero;
struct NewBaseEvent;
struct SkillEvent;
class TriggerBase;

class QELSkill : public Component {
 public:
  virtual void Init(Hero* hero);
  virtual void InitWithPredefinedData() = 0;  // reads its configuration
  virtual void Trigger() = 0;                 // the cast itself
  void onStep() override;
  virtual void TriggerCheck() {}
  virtual void SkillStart();
  virtual void SkillOver();
  virtual void DelParticle(const std::shared_ptr<SkillEvent>& evt);

  void ConfirmTrigger();
  void Reset();            // after a cast
  int SkillLevel() const;  // from 0, for the rows of its table
  float triggerTime() const { return mTriggerTime; }
  bool Availbale() const { return mAvailable; }
  void SetAvailable(bool available) { mAvailable = available; }

 protected:
  void RunTriggerCheck(int probability);  // by the hero's own chance; percent

  float mTriggerTime = 0;  // seconds from the start of the animation to the cast
  Ref<Hero> mHero;
  Ref<TriggerBase> mTrigger;
  bool mAvailable = false;
  std::vector<Ref<BaseParticleControl>> listParticles;

 private:
  Delegate<void(const std::shared_ptr<NewBaseEvent>& evt)> Listener();

  Delegate<void(const std::shared_ptr<NewBaseEvent>& evt)> mListener;  // for their end
  DESCRIBED(QELSkill)
};

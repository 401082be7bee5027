// The base of spells: a spell stands on the battlefield for a while, works in pulses on the fixed
// steps and removes itself. Its hits go through its attack component.
#pragma once

#include "game/objects/QELObject.h"

class ClipPlayer;
struct MapPos;
class Node;
struct ObjectData;
enum Targets : int;
class Particles;

class QELMagic : public QELObject {
 public:
  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using QELObject::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  Vec3 GetAttackPosition(QELObject* attacker, const MapPos& start) override;  // nobody goes there

 protected:
  // What the attack component does with a hit.
  void SetHits(Targets targets, float reach, float radius, float interval);
  void SetDamage(int damage, int most);  // the second at the highest level
  void ScaleRange(float radius);         // of the marker on the ground
  void playRangeAnima();
  void SelfDestory();  // and tells the attack scene
  void ClearParticleEffects();

  int mTrainingTime = 0;  // seconds
  float mEffectRange = 0;
  float mEffectInterval = 0;  // seconds between pulses
  float mEffectTimes = 0;     // pulses
  std::vector<Ref<ClipPlayer>> rangeAnims;
  Ref<Node> mHealEffect;
  Ref<Particles> mHealEffectPS;
  DESCRIBED(QELMagic)
};

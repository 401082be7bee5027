// The second pet tower, which cannot be filled.
#pragma once

#include "battle/defences/Defence.h"

// Held through Ref only, so the full type is not needed here.
class SpriteAnimator;
struct ObjectData;

namespace QelPet {

// Shares no base with QelPetTower below Defence. The eye and forbidden-range members are declared
// again here, so a change meant for both towers has to be made twice.
class QelPetTower2 : public Defence {
 public:
  Ref<Node> forbidRanageBG;
  // Has the same default of 4 as QelPetTower, but as a separate member; changing one leaves the
  // other alone.
  int showEyeCfxLevel = 4;
  Ref<Node> cfxParticle;

  void onWake() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  // The using line before it keeps the inherited Init overloads callable beside this override.
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void onStart() override;
  void Reset() override;
  void StateUpgrade() override;
  void Build(const MapPos& leftTop) override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;
  bool AttackCompleteDelegate() override;

 private:
  void InitPetTowerConf();
  void SetAttackRange();
  void SetCfxEye(bool show);

  Ref<SpriteAnimator> mAnimEye;
  DESCRIBED(QelPetTower2)
};

}  // namespace QelPet

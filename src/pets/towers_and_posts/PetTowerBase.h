// What both pet towers have in common: their table rows, the ring in which they cannot shoot, and
// the eye that moves on the higher levels.
#pragma once

#include "battle/defences/Defence.h"

class SpriteAnimator;
struct ObjectData;

namespace QelPet {

class PetTowerBase : public Defence {
 public:
  Ref<Node> forbidRanageBG;
  int showEyeCfxLevel = 4;  // above it the eye moves
  Ref<Node> cfxParticle;

  void onWake() override;
  void onStart() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void Reset() override;
  void StateUpgrade() override;
  void Build(const MapPos& leftTop) override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;

 protected:
  virtual bool ShowsParticle(bool eyeShown) const = 0;
  void SetAttackRange();  // the marker shows how far it reaches now
  bool AtHome() const;

 private:
  void InitPetTowerConf();
  void SetCfxEye(bool show);
  void ShowForbidden(bool show);
  void TellPets();

  Ref<SpriteAnimator> mAnimEye;
  DESCRIBED(PetTowerBase)
};

}  // namespace QelPet

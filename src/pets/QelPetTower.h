// A tower that pets live in. Filled with pet souls, it shoots harder and farther for a while.
#pragma once

#include "base/WallRuneManager.h"
#include "battle/defences/Defence.h"

// Forward declarations are enough here because the class holds these types only through Ref or
// shared_ptr.
class SpriteAnimator;
struct ObjectData;

namespace QelPet {
class PetTowerProductiveEffect;
}  // namespace QelPet

namespace QuvData {
// A shared_ptr member may name an incomplete type, but code that reads the data needs the full
// definition.
struct DefenseProductiveData;
}  // namespace QuvData

namespace QelPet {

// Acts both as a Defence and as an observer of productive data, so one object can be passed to
// code that expects either. The filled state lives in mPdvData and mDpStatus.
class QelPetTower : public Defence, public QuvData::IDefenseProductiveObserver {
 public:
  // The values are fixed explicitly, so reordering the names would not change their numbers.
  enum class DPSk : int { None = 0, InUse = 1, Done = 2 };

  Ref<Node> forbidRanageBG;
  // With the default of 4, a level 4 tower is not above the limit and a level 5 tower is.
  int showEyeCfxLevel = 4;  // above it the eye moves
  Ref<Node> cfxParticle;

  void onWake() override;
  void onDestroy() override;
  void InitWithPredefinedData() override;
  using Defence::Init;
  // The using line before it keeps the other Init overloads of Defence visible; without it this
  // override would hide them.
  void Init(const std::shared_ptr<ObjectData>& data) override;
  // The spelling has to match the base method, or override fails to compile.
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
  void onStep() override;
  float RuntimeAttackRange() const override;
  // Callback required by the observer interface, not by Defence.
  void OnDefenseProductiveChanged() override;

  int ProductiveAttack() const;
  float ProductiveRange() const;
  // Returns a reference to the member, so a later assignment shows through it. Copy the pointer to
  // hold on to the current data, and test it first: it is null until data is set.
  const std::shared_ptr<QuvData::DefenseProductiveData>& ProductiveData() const { return mPdvData; }
  void ProductiveData(const std::shared_ptr<QuvData::DefenseProductiveData>& data);
  bool IsDefenseProductiveActive() const;

 private:
  void InitPetTowerConf();
  void SetAttackRange();
  void SetCfxEye(bool show);
  void LoadDefenseProductiveData();

  Ref<SpriteAnimator> mAnimEye;
  Ref<PetTowerProductiveEffect> mTowerEft;
  std::shared_ptr<QuvData::DefenseProductiveData> mPdvData;
  // A new tower starts in None, before any productive data is loaded.
  DPSk mDpStatus = DPSk::None;
  DESCRIBED(QelPetTower)
};

}  // namespace QelPet

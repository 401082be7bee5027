// A tower that pets live in. Filled with pet souls, it shoots harder and farther for a while.
#pragma once

#include "base/walls_and_items/WallRuneManager.h"
#include "pets/towers_and_posts/PetTowerBase.h"

namespace QelPet {
class PetTowerProductiveEffect;
}  // namespace QelPet

namespace QuvData {
struct DefenseProductiveData;
}  // namespace QuvData

namespace QelPet {

class QelPetTower : public PetTowerBase, public QuvData::IDefenseProductiveObserver {
 public:
  // None until a boost has been seen active, InUse while one runs, Done once onStep has noticed
  // its end. Loading an active record leads to InUse from each of them.
  enum class DPSk : int { None = 0, InUse = 1, Done = 2 };

  void onDestroy() override;
  using PetTowerBase::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void ConfirmBuild() override;
  void onStep() override;
  OperateList OperateCodes() override;
  float RuntimeAttackRange() const override;
  void OnDefenseProductiveChanged() override;

  int ProductiveAttack() const;
  float ProductiveRange() const;
  const std::shared_ptr<QuvData::DefenseProductiveData>& ProductiveData() const { return mPdvData; }
  // Ends the glow of the old record, but neither starts a new one nor resizes the ring;
  // LoadDefenseProductiveData does both.
  void ProductiveData(const std::shared_ptr<QuvData::DefenseProductiveData>& data);
  bool IsDefenseProductiveActive() const;

 private:
  // Here the particle may run beside the moving eye.
  bool ShowsParticle(bool /*eyeShown*/) const override { return true; }
  void LoadDefenseProductiveData();
  void EndEffect();

  Ref<PetTowerProductiveEffect> mTowerEft;
  // Null without a record. One that has run out can still be here, so ask
  // IsDefenseProductiveActive before using its bonuses.
  std::shared_ptr<QuvData::DefenseProductiveData> mPdvData;
  DPSk mDpStatus = DPSk::None;
  DESCRIBED(QelPetTower)
};

}  // namespace QelPet

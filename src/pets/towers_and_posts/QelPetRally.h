// A marker in the map editor: here a pet of the line-up, or one of the boss's, will stand.
#pragma once

#include "game/buildings/QELBuilding.h"

struct ObjectData;

namespace QelPet {

struct PetRallyData;

class QelPetRally : public QELBuilding {
 public:
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void ConfirmBuild() override;
  QELBuilding::OperateList OperateCodes() override;

  const std::shared_ptr<PetRallyData>& Data() const { return mData; }
  void SetOrder();
  void SetBoss();

 private:
  std::shared_ptr<PetRallyData> mData;
  DESCRIBED(QelPetRally)
};

}  // namespace QelPet

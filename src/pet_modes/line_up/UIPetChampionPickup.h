// The line-up for a battle of the pet championship.
#pragma once

#include "pet_modes/line_up/UIPetPvpPickup.h"

namespace Championship {
struct PetQualifierOppoData;
}  // namespace Championship

namespace QelPet {

class UIPetChampionPickup : public UIPetPvpPickup {
 public:
  static Ref<UIPetChampionPickup> Open(
      const std::shared_ptr<Championship::PetQualifierOppoData>& prepared);
  void OnChallegeClick() override;
  void ClearUI() override;
  void LoadEmModeData() override;
  void RefreshUI() override;

 protected:
  bool ForChampionship() const override { return true; }
  std::string RankText(int rank) const override;
  void OnCovered() override;
  DESCRIBED(UIPetChampionPickup)
};

}  // namespace QelPet

// The line-up for a raid.
#pragma once

#include "pet_modes/line_up/UIPetPickup.h"

namespace QelPet {

struct ServerPetRaidModel;

class UIPetRaidPickup : public UIPetPickup {
 public:
  static Ref<UIPetRaidPickup> Open();
  // Empty, so the base's work in this step, in InitHints and in SetOrders does not run here.
  void InitLayout() override {}
  void InitHints() override {}
  void SetOrders() override {}
  void OnCloseClick() override;
  void OnChallegeClick() override;
  int MaxPickupNum() const override;
  void CheckChallengeStatus() override;
  void OnInfoClick() override;
  void InitLocalKey() override;

  // Also false while no raid status is known, so false does not prove that the raid was used up.
  bool CanEnterBattle() const;

 private:
  void OnReadyReceived(const std::shared_ptr<ServerPetRaidModel>& raid);
  void EnterRaidBattle();
  DESCRIBED(UIPetRaidPickup)
};

}  // namespace QelPet

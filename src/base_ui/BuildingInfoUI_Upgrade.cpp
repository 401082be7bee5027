/*
 * Part of BuildingInfoUI for the upgrade view, from its setup to the click and its confirmation.
 */
#include "base_ui/BuildingInfoUI.h"

void BuildingInfoUI::InitUpgradeUI(QELBuilding* /*building*/, bool /*enoughResource*/,
                                   bool /*enoughTownCenterLevel*/, BOUpgrade* /*caller*/) {
  NOT_BUILT();
}

// The array has exactly three slots whatever the level, so a missing entry can only appear as a
// null pointer.
std::array<std::shared_ptr<Conf::BuildingUpgradeConf>, 3> BuildingInfoUI::GetUpgradeData(
    int /*id*/, int /*level*/) {
  NOT_BUILT();
}

void BuildingInfoUI::OnUpgradeClick() { NOT_BUILT(); }

bool BuildingInfoUI::CheckPetRequried() { NOT_BUILT(); }

void BuildingInfoUI::BuildingUpgrade(bool /*ret*/) { NOT_BUILT(); }

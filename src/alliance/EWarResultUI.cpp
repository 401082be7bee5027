/*
 * Describes the battle result screen, which takes troop cards, a star count and an overall damage
 * ratio. Open and Init share these arguments in the same order, and the last two are both ints, so
 * swapping them would still compile.
 */
#include "alliance/EWarResultUI.h"

namespace EWar {

DESCRIBE(EWarResultUI::UIResRef) { FIELDS(txtGold, txtOil, txtIron); }

DESCRIBE(EWarResultUI, Component) {
  PARTS(panelTroops, gridTroops, goLootRoot, mResUi, mMyResUi, txtResult, txtDamage, stars,
        txtOppoName, txtOppoLevel);
  HANDLERS(OnReturnHomeClick);
}

void EWarResultUI::Open(Node* /*root*/, const std::vector<Ref<SoldierCard_Camp>>& /*troopCards*/,
                        int /*star*/, int /*overallDamageRatio*/) {
  NOT_BUILT();
}

void EWarResultUI::OnReturnHomeClick() { NOT_BUILT(); }

void EWarResultUI::Init(const std::vector<Ref<SoldierCard_Camp>>& /*troopCards*/, int /*star*/,
                        int /*overallDamageRatio*/) {
  NOT_BUILT();
}

}  // namespace EWar

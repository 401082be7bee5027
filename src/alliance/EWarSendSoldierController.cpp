/*
 * Describes the soldier sending panel, with a card prefab and a grid. OnCardClick answers with a
 * bool for a given aid, level and number, whereas RestoreSoldier takes the aid alone, so it cannot
 * tell two levels of one aid apart by its argument.
 */
#include "alliance/EWarSendSoldierController.h"

namespace EWar {

DESCRIBE(EWarSendSoldierController, Component) {
  PARTS(pfbSoldierCard, gridSoldiers);
  HANDLERS(OnCloseClick);
}

void EWarSendSoldierController::Init(const std::shared_ptr<EWarData::EWarMemberData>& /*memDt*/) {
  NOT_BUILT();
}

void EWarSendSoldierController::OnCloseClick() { NOT_BUILT(); }

bool EWarSendSoldierController::OnCardClick(int /*aid*/, int /*lv*/, int /*num*/) { NOT_BUILT(); }

void EWarSendSoldierController::RestoreSoldier(int /*aid*/) { NOT_BUILT(); }

void EWarSendSoldierController::onStart() { NOT_BUILT(); }

void EWarSendSoldierController::InitSoldierCards() { NOT_BUILT(); }

void EWarSendSoldierController::OnSendSoldierReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace EWar

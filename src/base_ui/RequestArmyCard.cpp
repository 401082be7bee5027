/*
 * Describes the card's parts, its click handler and its states, with the same names as in
 * BORequestArmy.
 */
#include "base_ui/RequestArmyCard.h"

namespace QuvUI {

DESCRIBE(RequestArmyCard, Component) {
  PARTS(bg, lblInfo, lblNext, lblTime);
  HANDLERS(OnClick);
}

// Takes no building, unlike BORequestArmy::Init, so the castle cannot be handed over through this
// call.
void RequestArmyCard::Init() { NOT_BUILT(); }

void RequestArmyCard::OnClick() { NOT_BUILT(); }

void RequestArmyCard::onFrame() { NOT_BUILT(); }

void RequestArmyCard::CastleFullEventHandler() { NOT_BUILT(); }

void RequestArmyCard::RequestIntervalOver() { NOT_BUILT(); }

void RequestArmyCard::NextRequest() { NOT_BUILT(); }

void RequestArmyCard::CastleFull() { NOT_BUILT(); }

void RequestArmyCard::CanRequest() { NOT_BUILT(); }

DESCRIBE_ENUM(RequestArmyCard::State) { MEMBERS(Request, Full, InInterval); }

}  // namespace QuvUI

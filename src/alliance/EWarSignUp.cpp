/*
 * Describes EWarSignUp as an EWarBaseState with three parts and three click handlers, next to the
 * definitions of its members. EWarUIController::DoEntrance calls Open while the active calendar
 * state is "signup", whether or not the player's side has signed up.
 */
#include "alliance/EWarSignUp.h"

namespace EWar {

DESCRIBE(EWarSignUp, EWarBaseState) {
  PARTS(btnSignUp, txtInfo, txtTime);
  HANDLERS(OnJoinClick, OnClosedClick, OnIntroClick);
}

void EWarSignUp::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarSignUp::OnJoinClick() { NOT_BUILT(); }

void EWarSignUp::OnClosedClick() { NOT_BUILT(); }

void EWarSignUp::OnIntroClick() { NOT_BUILT(); }

void EWarSignUp::OnEnterNextState() { NOT_BUILT(); }

void EWarSignUp::OnCalendarDataChanged() { NOT_BUILT(); }

void EWarSignUp::onStart() { NOT_BUILT(); }

void EWarSignUp::RefreshUis() { NOT_BUILT(); }

void EWarSignUp::OnSignUpReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

}  // namespace EWar

/*
 * Describes the sign-up screen, with time and info texts and handlers for joining, the intro,
 * entering the battle map and closing. OnCalendarReceived and OnSignUpReceived are not in
 * HANDLERS, so they have to be hooked up another way.
 */
#include "alliance/EWarNextSignUp.h"

namespace EWar {

DESCRIBE(EWarNextSignUp, Component) {
  PARTS(txtTime, txtInfo);
  HANDLERS(OnJoinClick, OnIntroClick, OnEnterBattleMap, OnClosedClick);
}

void EWarNextSignUp::Open(Node* /*root*/) { NOT_BUILT(); }

void EWarNextSignUp::OnJoinClick() { NOT_BUILT(); }

void EWarNextSignUp::OnIntroClick() { NOT_BUILT(); }

void EWarNextSignUp::OnEnterBattleMap() { NOT_BUILT(); }

void EWarNextSignUp::OnClosedClick() { NOT_BUILT(); }

void EWarNextSignUp::onStart() { NOT_BUILT(); }

void EWarNextSignUp::OnCalendarReceived() { NOT_BUILT(); }

void EWarNextSignUp::OnSignUpReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void EWarNextSignUp::RefreshUI() { NOT_BUILT(); }

}  // namespace EWar

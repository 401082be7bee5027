/*
 * Shows whether sign-up is still open and counts down to the next calendar entry. RefreshUis draws
 * everything from EWarDataManager, at the start and again when the calendar data changes. Joining
 * passes OnClosedClick as the callback of SignUp, so the screen closes through the same path as
 * the close button.
 */
#include "alliance/war_preparation/EWarSignUp.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarSignUp, EWarBaseState) {
  PARTS(btnSignUp, txtInfo, txtTime);
  HANDLERS(OnJoinClick, OnClosedClick, OnIntroClick);
}

void EWarSignUp::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbSignUp.get(), root);
}

void EWarSignUp::onStart() {
  mNextState = "ready";
  RefreshUis();
}

void EWarSignUp::RefreshUis() {
  const EWarDataManager& war = *EWarDataManager::Instance();
  mData = war.Data();
  const bool open = mData && mData->is_sign_up < 1;
  const bool maySignUp = open && EWarDataManager::MaySignUp();
  btnSignUp->active(maySignUp);
  if (Node* const rules = node().find("Rules")) {  // beside the other button, or alone
    const Vec3 place = rules->localPosition();
    // The x comes from the sign-up button and not from the old place of Rules, so repeated
    // refreshes give the same result. With the button at x = 150, Rules goes to -150; when the
    // button is hidden, it goes to 0.
    rules->localPosition({maySignUp ? -btnSignUp->localPosition().x : 0, place.y, place.z});
  }
  // Depends on open alone, so a member who may not sign up still reads that sign-up is open.
  txtInfo->text(Conf::LangMappingKeys::GetString(open ? "EWar_LblSignUpInfo" : "Ewar_LblSignupOk"));
  EWarTexts::CountDown(*txtTime, "EWAR_REMAIN_TIME", war.NextCalendar());
}

void EWarSignUp::OnJoinClick() {
  EWarDataManager::Instance()->SignUp({this, &EWarSignUp::OnClosedClick});
}

void EWarSignUp::OnClosedClick() { node().destroy(); }

void EWarSignUp::OnIntroClick() { EWarTexts::OpenIntro(node()); }

void EWarSignUp::OnEnterNextState() {
  // The map goes under the same parent, which has to be read before this node is destroyed.
  EWarBattleMap::AsyncOpen(node().parent());
  node().destroy();
}

void EWarSignUp::OnCalendarDataChanged() { RefreshUis(); }

}  // namespace EWar

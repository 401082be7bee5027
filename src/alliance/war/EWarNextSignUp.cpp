/*
 * Tells an alliance outside the running war when it can sign up again. The start uses the calendar
 * the data manager already holds, or asks for it and fills the labels when it arrives. Joining
 * goes through the manager as well, which gets the closing of this window as its callback.
 */
#include "alliance/war/EWarNextSignUp.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarNextSignUp, Component) {
  PARTS(txtTime, txtInfo);
  HANDLERS(OnJoinClick, OnIntroClick, OnEnterBattleMap, OnClosedClick);
}

void EWarNextSignUp::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbNextSignUp.get(), root);
}

void EWarNextSignUp::onStart() {
  EWarDataManager& war = *EWarDataManager::Instance();
  // With data at hand the labels are filled at once, without a request.
  if (war.Data()) return RefreshUI();
  war.AskForCalendar({this, &EWarNextSignUp::RefreshUI});
}

void EWarNextSignUp::RefreshUI() {
  txtInfo->text(Conf::LangMappingKeys::EWar_SignUpNextTimeInfo());
  // The calendar may have no further "signup" phase; CountDown then leaves the label as it is.
  EWarTexts::CountDown(*txtTime, "EWar_SignUpNextTime",
                       EWarDataManager::Instance()->NextCalendarState("signup"));
}

void EWarNextSignUp::OnJoinClick() {
  EWarDataManager::Instance()->SignUp({this, &EWarNextSignUp::OnClosedClick});
}

void EWarNextSignUp::OnIntroClick() { EWarTexts::OpenIntro(node()); }

void EWarNextSignUp::OnEnterBattleMap() { node().destroy(); }

void EWarNextSignUp::OnClosedClick() { node().destroy(); }

}  // namespace EWar

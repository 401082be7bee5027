#include "alliance/war/EWarNextSignUp.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war/UnionWarData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarNextSignUp, Component) {
  PARTS(txtTime, txtInfo, btnSignUp);
  HANDLERS(OnJoinClick, OnIntroClick, OnEnterBattleMap, OnClosedClick);
}

void EWarNextSignUp::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbNextSignUp.get(), root);
}

void EWarNextSignUp::onStart() {
  if (btnSignUp) btnSignUp->active(false);
  EWarDataManager& war = *EWarDataManager::Instance();
  if (war.Data()) return OnCalendarReceived();
  war.AskForCalendar({this, &EWarNextSignUp::OnCalendarReceived});
}

void EWarNextSignUp::OnCalendarReceived() {
  mData = EWarDataManager::Instance()->Data();
  RefreshUI();
}

void EWarNextSignUp::RefreshUI() {
  const bool joins = mData && mData->next_sign_up > 0;
  txtInfo->text(joins ? Conf::LangMappingKeys::GetString("Ewar_SignUp_Ok")
                      : Conf::LangMappingKeys::EWar_SignUpNextTimeInfo());
  if (btnSignUp) btnSignUp->active(!joins);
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

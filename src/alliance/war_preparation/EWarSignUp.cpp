#include "alliance/war_preparation/EWarSignUp.h"

#include "alliance/war/EWarDataManager.h"
#include "alliance/war/EWarTexts.h"
#include "alliance/war/GetUnionWarDataEvent.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/ZVSnsProxy.h"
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
  btnSignUp->active(open && EWarDataManager::MaySignUp());
  txtInfo->text(
      Conf::LangMappingKeys::GetString(open ? "EWar_LblSignUpInfo" : "Ewar_LblSignupOk"));
  EWarTexts::CountDown(*txtTime, "EWAR_REMAIN_TIME", war.NextCalendar());
}

void EWarSignUp::OnJoinClick() {
  if (auto* const button = btnSignUp->get<Button>()) button->enabled(false);
  const auto request = std::make_shared<UnionWarSignupEvent>();
  request->SetSnsDlg({this, &EWarSignUp::OnSignUpReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

void EWarSignUp::OnSignUpReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  EWarDataManager::Instance()->TakeSignUp(evt->CodeErr());
  node().destroy();
}

void EWarSignUp::OnClosedClick() { node().destroy(); }

void EWarSignUp::OnIntroClick() { EWarTexts::OpenIntro(node()); }

void EWarSignUp::OnEnterNextState() {
  EWarBattleMap::AsyncOpen(node().parent());
  node().destroy();
}

void EWarSignUp::OnCalendarDataChanged() { RefreshUis(); }

}  // namespace EWar

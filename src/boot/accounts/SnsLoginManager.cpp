#include "boot/accounts/SnsLoginManager.h"

#include "boot/accounts/BaseEmail.h"
#include "boot/accounts/EMailManager.h"
#include "boot/accounts/GCLoginEvent.h"
#include "boot/login/LocalStorageUtility.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "strings/L.h"
#include "ui/dialogs/DialogUI.h"

using QUVLocalization::L;
using ZVTools::ZVGdb;

DESCRIBE(SnsLoginManager, Component) {
  HANDLERS(OnClickCreateNewGame, OnClickUseNewSnsIDGame, OnClickUseNewSnsIDGameNotBind,
           OnClickLostData);
}

Ref<SnsLoginManager> SnsLoginManager::instance() {
  if (!*live<SnsLoginManager>)
    ZVGdb::L("SnsLoginManager is singleton, please add the script to a gameobjec.");
  return *live<SnsLoginManager>;
}

void SnsLoginManager::onWake() {
  if (*live<SnsLoginManager>) {
    return ZVGdb::L("SnsLoginManager is singleton, please add the script only once!");
  }
  *live<SnsLoginManager> = this;
}

void SnsLoginManager::onStart() {
  ZVSnsProxy::Instance()->addListener({this, &SnsLoginManager::snsReceived});
}

void SnsLoginManager::onDestroy() {
  if (ZVSnsProxy::IsCreated()) {
    ZVSnsProxy::Instance()->removeListener({this, &SnsLoginManager::snsReceived});
  }
}

void SnsLoginManager::OnClickSnsLoginOK(const std::string& snsId, int siteId) {
  PlayerData& player = ::player();
  player.SNS_ID = snsId;
  player.SITE_ID = siteId;
  LoginAdvWithGameCenterID();
}

void SnsLoginManager::LoginAdvWithGameCenterID() {
  askBackend(this, requestWith<GCLoginAdvEvent>(), [this](const auto& answered) {
    if (answered->Data()) OnLogin(*answered->Data());
  });
}

void SnsLoginManager::LoginWithGameCenterID() {
  askBackendForAnyAnswer(requestWith<GCLoginEvent>());
}

void SnsLoginManager::CreateNewGame() { askBackendForAnyAnswer(requestWith<CreateNewGameEvent>()); }

void SnsLoginManager::UpdateDeviceToken() {
  askBackendForAnyAnswer(requestWith<UpdateDTEvent>(targetUID));
}

void SnsLoginManager::RebindDeviceID() {
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  global->HasChangedUT = true;
  global->GameReset(false);
}

bool SnsLoginManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (std::dynamic_pointer_cast<CreateNewGameEvent>(evt) ||
      std::dynamic_pointer_cast<UpdateDTEvent>(evt)) {
    evt->CodeErr() == 0 ? RebindDeviceID() : BaseEmail::Tip(L::ITEM_BindingFailed());
  }
  return true;
}

static void Ask(const DialogUI::deResult& answer, const std::string& message) {
  askPlayer(answer, message, L::SBM_WARNING());
}

void SnsLoginManager::OnLogin(const GCLoginAdvEvent_RetData& data) {
  if (data.state < 1 || data.state > 5) return;
  SnsGlobal::instance()->SnsLoginSuccess = data.state <= 3;
  // The other game's device is taken over when the player wants that game.
  mBoundDevice = data.state == 4 ? data.bind_device_id : "";
  if (data.state == 1) BaseEmail::Tip(L::SBM_SNSBINDSUCCESS(), Color{0, 1, 0});
  if (data.state == 2) BaseEmail::Tip(L::SBM_SNSLOGINSUCCESS(), Color{0, 1, 0});
  if (data.state == 4) {
    Ask({this, &SnsLoginManager::OnClickUseNewSnsIDGame}, L::SBM_LOADBINDGAME());
  }
  if (data.state == 5) {
    Ask({this, &SnsLoginManager::OnClickUseNewSnsIDGameNotBind}, L::SBM_LOADBINDGAME());
  }
}

void SnsLoginManager::SaveBase() {
  if (const auto session = SnsGameManager::instance()) session->SaveMapDataImmediate(true);
}

void SnsLoginManager::OnClickCreateNewGame(bool ret) {
  if (!ret) return;
  SaveBase();
  CreateNewGame();
}

void SnsLoginManager::OnClickUseNewSnsIDGame(bool ret) { OnClickLostData(ret); }

void SnsLoginManager::OnClickUseNewSnsIDGameNotBind(bool ret) {
  if (ret) Ask({this, &SnsLoginManager::OnClickLostData}, L::SBM_LOSTDATA());
}

void SnsLoginManager::OnClickLostData(bool ret) {
  if (!ret) return;
  SaveBase();
  if (const std::string device = std::exchange(mBoundDevice, ""); !device.empty()) {
    player().DT_ID = device;
    ZVTools::LocalStorageUtility::Instance()->SaveDeviceToLocals(device);
  }
  RebindDeviceID();
}

static std::string TextOf(const std::string& json, const char* key) {
  const JsonValue data = VqJson::RuntimeJSON::jsonDecode(json);
  const JsonValue* const value = data.map() ? data.map()->find(key) : nullptr;
  return value ? ZVSnsEvent::jsEmptyToString(*value) : "";
}

DESCRIBE(SnsPortLoginEvent, ZVSnsEvent) { FIELDS(SnsUid); }

SnsPortLoginEvent::SnsPortLoginEvent(const std::string& json) : SnsUid(TextOf(json, KEY_UID)) {}

DESCRIBE(SnsPortFriendsEvent, ZVSnsEvent) { FIELDS(SnsFriends); }

SnsPortFriendsEvent::SnsPortFriendsEvent(const std::string& json)
    : SnsFriends(TextOf(json, KEY_FRIENDS)) {}

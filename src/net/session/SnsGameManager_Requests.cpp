// Requests for the screens of the home base, and the name of a new player.
#include "api/alliance/GetUnionRedPacketEvent.h"
#include "api/alliance/SendSoldierEvent.h"
#include "api/alliance/SendUnionRedPacketEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/items/BuyItemEvent.h"
#include "api/messages/GetAllMailEvent.h"
#include "api/player/DailyLoginRewardEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "api/player/GetVipDataEvent.h"
#include "api/player/SendGetProfileEvent.h"
#include "battle_session/requests/GetBattleResultEvent.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/aggregation/YijieRuyouText.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "engine/draw/Font.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/screens/UIHeroGainView.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/BanString.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/PopupTips.h"

using Conf::LangMappingKeys;

namespace {

// ActOn takes the reply.
template <class T, class... Args>
void send(const Args&... args) {
  askForListeners(requestWith<T>(args...));
}

// The bag takes what the answer brings, and tells why it was refused.
void askForBag(const std::shared_ptr<ZVSnsEvent>& request) {
  askBackendForAnyAnswer(request, nullptr);
}

// Takes spaces and the wide space U+3000 off both ends and leaves those inside the name. A name of
// blanks alone becomes empty.
std::string trimmed(std::string name) {
  // The sizes count bytes: in UTF-8 the wide space has three, and each erase removes it whole.
  for (const std::string_view blank : {" ", "\u3000"}) {
    while (name.starts_with(blank)) name.erase(0, blank.size());
    while (name.ends_with(blank)) name.erase(name.size() - blank.size());
  }
  // Take a wide space, a space and "Bob". The round for spaces finds none in front, the round for
  // wide ones removes the first character, and now a space leads, so a second call is needed to
  // get "Bob". Wide spaces need no test here, as their round has just run to its end. Each further
  // call removes at least one character, so the recursion ends.
  const bool more = name.starts_with(" ") || name.ends_with(" ");
  return more ? trimmed(name) : name;
}

// Every character must be on the list of allowed ones and in the font of the tip's label. A check
// whose list, label or font is missing is passed over. An empty name gives true, so the caller has
// to deal with it.
bool canBeShown(const std::string& name) {
  const BanString* allowed = BanString::Instance();
  const Label* line = SnsGlobal::instance()->popupTips->get<Label>();
  for (const char32_t letter : text::characters(name)) {
    // HasCharacter takes text, so the single code point is turned back into a string first.
    if (allowed && !allowed->HasCharacter(text::fromCharacters({&letter, 1}))) return false;
    if (line && line->font && !line->font->has(letter)) return false;
  }
  return true;
}

}  // namespace

void SnsGameManager::GetNewsByLang() { send<GetNewsByLangEvent>(); }

void SnsGameManager::GetFastBattleLogs() { send<GetFastBattleLogEvent>(); }

void SnsGameManager::GetBattleIds() { send<GetBattleIdsEvent>(); }

void SnsGameManager::GetBattleResult(const std::vector<std::string>& battleIDList) {
  send<GetBattleResultEvent>(battleIDList);
}

// Sends the same request as UpdateAllMails. One flag serves both, so it tells of the latest call
// only.
void SnsGameManager::GetAllMails() {
  send<GetAllMailEvent>();
  isUpdateMails = false;
}

void SnsGameManager::UpdateAllMails() {
  send<GetAllMailEvent>();
  isUpdateMails = true;
}

void SnsGameManager::GetAllItems() { send<GetAllItemsEvent>(); }

void SnsGameManager::GetNextAwardTime() { send<GetNextAwardTimeEvent>(); }

void SnsGameManager::NeedUpdateAwardTime() {
  // exchange sets the flag and returns its old value: the first call sends the request, and
  // further calls send nothing until the flag is cleared.
  if (!std::exchange(NeedUpdateRewardTime, true)) GetNextAwardTime();
}

void SnsGameManager::GetPlayerMapData() { send<GetAllBuildDataEvent>(true); }

void SnsGameManager::GetPlayerRoleData() { send<GetRoleVatEvent>(true); }

// The same request as for the player's own role. The argument makes the difference: true for the
// player, false for the opponent.
void SnsGameManager::GetOpppnentRoleData() { send<GetRoleVatEvent>(false); }

void SnsGameManager::GetGemData() { send<GetGemEvent>(); }

void SnsGameManager::GetArchDailyAward(const Action& refused) {
  const auto request = std::make_shared<GetArchDailyAwardEvent>();
  // Set before the request is handed over, so that a refusal finds it. The caller hears nothing
  // through this when the award is granted.
  request->WhenRefused(refused);
  askBackend(this, request, [](const auto&) {});  // ActOn takes the reply
}

void SnsGameManager::GetDailyIronAward(const Delegate<void(int iron)>& delegateFuc) {
  // The caller's delegate travels inside the request, which is why the handler below can be empty.
  const auto request = std::make_shared<GetDailyIronEvent>(delegateFuc);
  askBackend(this, request, [](const auto&) {});  // the reply is applied where all are heard
}

void SnsGameManager::CheckWorldBattleReward(const Delegate<void(bool taken)>& delegateFuc) {
  askForListeners(std::make_shared<CheckWorldBattleRewardEvent>(delegateFuc));
}

void SnsGameManager::GetCurrentUnionStatus() { send<GetUnionStatusEvent>(); }

void SnsGameManager::SendRedPacketRequest(const SendUnionRedPacketEvent_RedPacketSendData& data) {
  const auto evt = std::make_shared<SendUnionRedPacketEvent>();
  // SetData gets a copy, so the caller's const data stays as it is whatever happens to the packet.
  auto packet = data;
  evt->SetData(packet);
  askForBag(evt);
}

void SnsGameManager::SendPersonalRedPacket(const SendUnionRedPacketEvent_RedPacketSendData& data) {
  // Takes the same data as SendRedPacketRequest; the type of the request alone tells a personal
  // packet from one for the union.
  const auto evt = std::make_shared<SendPersonalRedPacketEvent>();
  auto packet = data;
  evt->SetData(packet);
  askForBag(evt);
}

void SnsGameManager::SendGetUnionRedPacketState(const std::string& redpack_id) {
  const auto evt = std::make_shared<GetUnionRedPacketStateEvent>();
  evt->SetData(redpack_id);
  askForBag(evt);
}

void SnsGameManager::SendGetUnionRedPacket(const std::string& redpack_id) {
  const auto evt = std::make_shared<GetUnionRedPacketEvent>();
  evt->SetData(redpack_id);
  askForBag(evt);
}

void SnsGameManager::SendSoldier(const std::string& targetID, int soldierID,
                                 const std::string& messageID) {
  // While the lock is on nothing is sent, the caller is not told, and MessageID keeps the id from
  // the call before.
  if (isLock) return;
  MessageID = messageID;
  askBackendForAnyAnswer(
      requestWith<SendSoldierEvent>(messageID, targetID, QELObjectID(soldierID)));
}

void SnsGameManager::AskForName() {
  DialogUI& dialog = *SnsGlobal::instance()->dialogUI;
  // Null unless the aggregation is in use, so the condition below ends at its first test on all
  // other platforms.
  QuvSP::YijieAdapter* channel =
      QuvSP::usesAggregation() ? QuvSP::currentPlatform<QuvSP::YijieAdapter>() : nullptr;
  if (channel && channel->IsSupportChannelId(YiJieChannelId::Ruyou) && dialog.m_InputBox) {
    // getOrAdd, because the dialog is shared and may be asked for a name more than once.
    dialog.m_InputBox->getOrAdd<QuvSP::YijieRuyouText>();  // that channel has an input of its own
  }
  dialog.InitInput({this, &SnsGameManager::OnClickInputNameOK}, LangMappingKeys::DC_INPUTNAME());
  dialog.SetRandomName(true);
}

// The name is trimmed, tested for its letters and for banned words, passed through CheckBanString
// and then handed to SendNewNickName. A name that is refused here brings a tip, while an empty one
// that gets past the tests is ignored without a word.
bool SnsGameManager::OnClickInputNameOK(const std::string& input) {
  SnsGlobal* global = SnsGlobal::instance();
  std::string name = trimmed(input);
  if (!canBeShown(name) || global->ContainsBanString(name)) {
    global->popupTips->PushTipDefault(LangMappingKeys::SCM_InvalidName());
  } else if (!name.empty()) {
    // The result replaces the name, so the player's data and the request hold the same text.
    name = global->CheckBanString(name);
    const auto& player = PlayerManager::instance()->Player;
    // Stored before the server has seen it. If it is checked there, the reply to SendNewNickName
    // overwrites both fields.
    player->roleName = name;
    player->SetNickName(name);
    SendNewNickName(name);
  }
  return false;  // the dialog stays until the name is accepted
}

// Without the settings, or with fnCheckTutName below 1, the name counts as accepted at once.
// Otherwise everything that follows waits for the server's reply.
void SnsGameManager::SendNewNickName(const std::string& nname) {
  const auto features = QuvData::ZVControlCenterAssets::Instance();
  if (!features || features->fnCheckTutName < 1) {
    FinishCheckNickName();
    return;
  }
  PlayerManager::instance()->Player->NeedUpdateNickName = false;
  askBackend(this, requestWith<QuvData::SendCheckNameEvent>(nname), [this](const auto& checked) {
    const auto reply = checked->Data();
    const auto& player = PlayerManager::instance()->Player;
    // The server's nickname counts from here on, even where it differs from what the player typed.
    player->roleName = reply->nickname;
    player->SetNickName(reply->nickname);
    FinishCheckNickName();
    // Comes last, after FinishCheckNickName has closed the input dialog and opened the view of the
    // hero.
    reply->ShowMessage();
  });
}

// Both ways through SendNewNickName end here, with the name already in the player's data when the
// upload is made. The news and the report of the role follow because StartSnsGameManager returns
// before them when it has to ask for a name.
void SnsGameManager::FinishCheckNickName() {
  BindAllSendData();
  GetNewsByLang();
  if (ServerConfig::SiteID() == PlatformConfig::SITE_ID::PPS) {
    SDKPpsProxy::instance()->analysisCreateRole();
  }
  QuvSP::reportNewRole();
  // Has to be done here: OnClickInputNameOK returns false and so leaves the dialog open.
  SnsGlobal::instance()->dialogUI->CloseDialog();
  const auto hero = PlayerManager::instance()->Player->GetHeroData(HID_Mercenary);
  QuvUI::UIHeroGainView::Open(hero, "BuyHero");
}

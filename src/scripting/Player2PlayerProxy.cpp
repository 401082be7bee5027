/*
 * Lets scripts reach the player, guild, chat and shop parts of the game through one object, and
 * carries calls from the game back to scripts. The getters read player, city and configuration
 * data. The actions pass on to the managers concerned or, like RecruitGuild, update the player's
 * data first and then tell the other parts. Calls towards scripts go through QelCsProxy.
 */
#include "scripting/Player2PlayerProxy.h"
#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/war/EWarUIController.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/SendUnionRedPacketEvent.h"
#include "api/messages/SendReportEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptTable.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObject.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/SaveDataManager.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "net/commands/Scmd30010.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/window/ShopUI.h"
#include "social/alliance_social/UIPopRedPacketSettings.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/horns/HornGiftPlayerData.h"
#include "social/horns/SendHornManager.h"
#include "social/profile/LoadPrefabManager.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::CnfPlayerAvatarManager;
using Conf::LangMappingKeys;

namespace QuvLua {

DESCRIBE(AvatarData) { FIELDS(uid, nickName, icon, frame); }

DESCRIBE(SneerClderData) { FIELDS(Owner, Opponent, items, data); }

DESCRIBE(Player2PlayerProxy, Object) {
  FUNCTIONS(Instance, GetResNum, CheckResNum, GetAchievement, GetReachievement, AvatarInt2Name,
            FrameInt2Name, GetLocalization, ConvertJob, GetElapseLogTime, NewAvatarFrame,
            NewGuildData, SetAchievement, SetAchievementStep, SetReachievement, SetHeroFashion,
            SetFightOwnerData, BuildToFriend, InviteFriend, JoinGuild, ProvokePlayer, ShieldPlayer,
            JmpeachPlayer, SendPersonalRedPacket, ApplyHornGiftRequest, AcceptHornGiftPlayer,
            RecruitGuild, EnterFightShop, OpenFightPanel, SetHeroDecorations, OpenChatInfoPanel,
            CloseChatInfoPanel, OnChatMessageReceived, FixedBuildingPLIXAtlas, FixedAtlasSprites,
            AttachSpriteEvent, DetachSpriteEvent, RedPacket2Player, Init);
  // Overloaded methods are registered with their signatures, since the name alone does not tell
  // which one is meant.
  FUNCTION(GetBuildingCount, int(int));
  FUNCTION(GetBuildingCount, int(int, int));
  FUNCTION(VisitGuildMembers, void(const std::shared_ptr<GuildInfoData>&));
  FUNCTION(VisitGuildMembers, void(const std::string&));
  FUNCTION(VisitGuildMembers, void(const protocol::s2c::Scmd30010_NewMsgUnionInfo&));
}

namespace {

// The script module that the calls at the end of this class are addressed to; it has to match the
// name on the script side.
constexpr const char* cModule = "Player2PlayerProxy";

// Of the home base.
SceneManager::Objects buildings(int oid) { return ownCity()->GetBuilding(oid); }

// Marks a record as dirty only when the value really changes: setting 5 over 5 leaves isDirty
// alone, 6 over 5 sets it. A missing record is ignored, so callers may pass on the result of a
// lookup unchecked.
template <class Record>
void change(const std::shared_ptr<Record>& record, int Record::*field, int value) {
  if (!record || (*record).*field == value) return;
  (*record).*field = value;
  record->isDirty = true;
}

}  // namespace

// War points count as 0 here whatever the purse holds, and so does every kind while there is no
// PlayerManager. Negative amounts are raised to 0.
int Player2PlayerProxy::GetResNum(Resource kind) {
  if (kind == RESOURCE_WarPoints || !PlayerManager::instance()) return 0;
  return std::max(Purse::amountOf(player(), kind), 0);
}

bool Player2PlayerProxy::CheckResNum(Resource kind, int num) {
  // The manager is tested here as well because GetResNum answers 0 without one, which would pass
  // for a num of 0.
  return PlayerManager::instance() && GetResNum(kind) >= num;
}

int Player2PlayerProxy::GetBuildingCount(int oid) { return ownCity()->GetBuildingCount(oid); }

// Counts buildings of at least this level: with levels 3, 5 and 7, asking for 5 gives 2.
int Player2PlayerProxy::GetBuildingCount(int oid, int level) {
  const SceneManager::Objects found = buildings(oid);
  return static_cast<int>(
      std::ranges::count_if(found, [&](const auto& one) { return one->level() >= level; }));
}

// Needs a PlayerManager, unlike GetResNum. The setters below rely on change() to ignore an id
// without a record.
std::shared_ptr<QELAchievementData> Player2PlayerProxy::GetAchievement(int id) {
  return PlayerManager::instance()->achievements.get(id);
}

std::shared_ptr<QELAchievementData> Player2PlayerProxy::GetReachievement(int id) {
  return PlayerManager::instance()->recAchievements.get(id);
}

// An id without a row gets the picture "Head_1", so the caller has a name to show in either case.
std::string Player2PlayerProxy::AvatarInt2Name(int id) {
  const auto row = CnfPlayerAvatarManager::Instance()->GetAvatarData(id);
  return row ? row->image_rec : "Head_1";
}

std::string Player2PlayerProxy::FrameInt2Name(int id) {
  const auto row = CnfPlayerAvatarManager::Instance()->GetAvatarFrameData(id);
  return row ? row->image_rec : "frame_1";
}

std::string Player2PlayerProxy::GetLocalization(const std::string& key) {
  return LangMappingKeys::GetString(key);
}

std::string Player2PlayerProxy::ConvertJob(int job) { return QuvUIUtility::ConvertJob(job); }

// The timestamp must be on the same clock as serverNow(): at 1000, a timestamp of 940 puts a span
// of 60 into the text.
std::string Player2PlayerProxy::GetElapseLogTime(int timestamp) {
  const int passed = serverNow() - timestamp;
  return text::format(LangMappingKeys::IET_BATTLETIMEAGO(), {QELUtility::ConvertToString(passed)});
}

// Each call makes a new copy, so the loaded original stays as it is; null when it cannot be
// loaded.
Ref<Node> Player2PlayerProxy::NewAvatarFrame() {
  const Ref<Node> original =
      LoadPrefabManager::instance()->LoadPrefab(LoadPrefabManager::PlayerAvatarName);
  return original ? Node::instantiate(original.get()) : nullptr;
}

std::shared_ptr<GuildInfoData> Player2PlayerProxy::NewGuildData(const std::string& json) {
  return GuildManager::NewGuildInfo(json);
}

void Player2PlayerProxy::SetAchievement(int id, int value) {
  change(GetAchievement(id), &QELAchievementData::CurrentValue, value);
}

void Player2PlayerProxy::SetAchievementStep(int id, int step) {
  change(GetAchievement(id), &QELAchievementData::CompletedStep, step);
}

void Player2PlayerProxy::SetReachievement(int id, int value) {
  change(GetReachievement(id), &QELAchievementData::CurrentValue, value);
}

// The index is stored before the city is told, so UpdateHeroFashion is handed a hero that already
// has the new one. An unknown hero id is ignored.
void Player2PlayerProxy::SetHeroFashion(int hid, int index) {
  const std::shared_ptr<HeroData> hero = player().heroDict.get(QELObjectID(hid));
  if (!hero) return;
  hero->fashion_index = index;
  ownCity()->UpdateHeroFashion(hero);
}

// Fills the caller's record in place, so data must not be null. If the avatar or the frame has no
// row, that field keeps what it held; there is no default as in AvatarInt2Name.
void Player2PlayerProxy::SetFightOwnerData(const std::shared_ptr<AvatarData>& data) {
  CnfPlayerAvatarManager& pictures = *CnfPlayerAvatarManager::Instance();
  data->uid = player().GUID;
  data->nickName = player().GetNickName();
  if (const auto row = pictures.GetAvatarData(player().avatar)) data->icon = row->image_rec;
  if (const auto row = pictures.GetAvatarFrameData(player().avatar_frame))
    data->frame = row->image_rec;
}

// In other modes nobody would open the clouds again.
void Player2PlayerProxy::BuildToFriend(const std::string& uid, const Action& dlg) {
  if (uid.empty()) return showTip("missing uid!");
  if (!isInCity(QuvGameManager::instance()->currentMode())) return;
  // The visit is started from the callback of the cloud fade, not here. uid and dlg are captured
  // by copy because the callback may run after this method has returned.
  CloudFadeUI::instance()->FadeInWithArgs({this,
                                           [uid, dlg](const Value&) {
                                             QuvGameManager::instance()->BuildToFriend(uid);
                                             // Called as soon as the visit has been asked for;
                                             // nothing here waits for the other city to be there.
                                             dlg();
                                           }},
                                          {});
}

void Player2PlayerProxy::InviteFriend(const std::string& uid, const std::string& nickName) {
  // Without a name only the chat confirmation is left out; the invitation goes out all the same.
  if (!nickName.empty()) NewChatManagerV2::instance()->ConfirmInvitation(nickName);
  GuildManager::instance()->InvitePlayer(uid);
}

void Player2PlayerProxy::JoinGuild(const std::string& guildId) {
  GuildManager::instance()->JoinGuild(guildId);
  // Cached details of this guild date from before the request, so they are dropped and not shown
  // again.
  EmpireDataCache::RemoveGuildDetailData(guildId);
}

// The other two forms end here after building a guild record. The window is given the guild by
// Init before its detail view is opened.
void Player2PlayerProxy::VisitGuildMembers(const std::shared_ptr<GuildInfoData>& guild) {
  const Ref<EmpireAndRankUI> window = QuvGameManager::instance()->empireAndRankUI;
  window->Init(guild);
  window->OnViewEmpireDetail(guild);
}

void Player2PlayerProxy::VisitGuildMembers(const std::string& json) {
  VisitGuildMembers(NewGuildData(json));
}

void Player2PlayerProxy::VisitGuildMembers(const protocol::s2c::Scmd30010_NewMsgUnionInfo& info) {
  // Only the id, name and banner come from the message; the other fields keep the defaults of
  // GuildInfoData.
  const auto guild = std::make_shared<GuildInfoData>();
  guild->GuildID = info.union_id;
  guild->GuildName = info.union_name;
  guild->BannerId = info.union_flag;
  VisitGuildMembers(guild);
}

void Player2PlayerProxy::ProvokePlayer(const std::string& nickName) {
  NewChatManagerV2::instance()->ProvokePerson(nickName);
}

void Player2PlayerProxy::ShieldPlayer(const std::string& uid, const std::string& nickName) {
  constexpr const char* minutes = "60";
  // The key contains the player's own id, so accounts on one device keep separate lists.
  const std::string key = "ShieldUID" + player().GUID;
  std::vector<std::string> blocked = Settings::texts(key);
  // Entries look like "u17+60", and only the part before the plus sign is compared. An entry
  // without one is compared whole.
  const auto known = std::ranges::find(
      blocked, uid, [](const std::string& entry) { return entry.substr(0, entry.find('+')); });
  // A player blocked before has the old entry overwritten instead of getting a second one. entry
  // refers into the list, so the assignment below changes what is stored.
  std::string& entry = known == blocked.end() ? blocked.emplace_back() : *known;
  entry = uid + "+" + minutes;
  Settings::set(key, blocked);
  NewChatManagerV2::instance()->ConfirmShield(nickName);
}

void Player2PlayerProxy::JmpeachPlayer(const std::string& uid, const std::string& messageId,
                                       const std::string& message) {
  const auto report = std::make_shared<SendReportAbuseEvent>();
  // The order matters: the reporting player, the reported one, the message id, then its text.
  report->SetRequestData({player().GUID, uid, messageId, message});
  askInBackground(report);
}

// Nothing is sent yet. The panel calls back with the data entered, and the request goes out from
// there.
void Player2PlayerProxy::SendPersonalRedPacket(const std::string& uid) {
  UIPopRedPacketSettings::OpenPersonal(screenLayer(),
                                       {this,
                                        [](const UIPopRedPacketSettings::SendData& data) {
                                          SnsGameManager::instance()->SendPersonalRedPacket(*data);
                                        }},
                                       uid);
}

void Player2PlayerProxy::ApplyHornGiftRequest(
    const std::shared_ptr<protocol::s2c::Scmd30010_HornGiftMessage>& message) {
  SaveDataManager::instance()->ApplyHornGiftRequest(message->id);
}

void Player2PlayerProxy::AcceptHornGiftPlayer(
    const std::shared_ptr<QuvData::HornGiftPlayerDataMessage>& player) {
  // The parameter hides the function player() within this method.
  SendHornManager::instance()->AcceptHornGiftPlayer(*player, nullptr);
}

// Applies a notice that the player now belongs to a guild. It expects player().GuildInfo to be set
// and writes to that record directly.
void Player2PlayerProxy::RecruitGuild(
    const std::shared_ptr<protocol::s2c::Scmd30010_UnionRecruitNotifyMessage>& notice) {
  GuildInfoData& guild = *player().GuildInfo;
  // Has to come before GuildID is overwritten, since the cache is cleared by the id of the former
  // guild.
  if (guild.HasGuild) EmpireDataCache::RemoveGuildDetailData(guild.GuildID);
  guild.HasGuild = true;
  guild.GuildID = notice->union_id;
  guild.GuildName = notice->union_name;
  guild.BannerId = notice->flag;
  // The job is taken only from a notice whose union_info is filled in; otherwise the present one
  // stays.
  if (!notice->union_info.union_id.empty()) guild.Job = notice->union_info.job;
  player().EmpireChallengeCount = 999;
  guild.EmpireChallengeDonateCount = -1;
  CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
  // These calls are given no guild, so the player's guild record is completed before them.
  NewChatManagerV2::instance()->SetGuildStatus(true);
  SnsGlobal::instance()->JoinChatGuild();
  SocketMessageCenter::instance()->SendJoinGuild();
  EWar::EWarUIController::Reinit();
  const Ref<BuildSceneManager> base = ownCity();
  if (const Ref<EmpireCastle> castle = base ? base->empireCastle() : nullptr) castle->Join();
}

void Player2PlayerProxy::EnterFightShop() {
  auto* const shop = QuvGameManager::instance()->ShopUI->get<ShopUI>();
  // The shop gets the current balances before its fight page is opened.
  shop->Init(player().GetGem(), player().GetGold(), player().GetFood(), player().GetIron());
  shop->OnFightClick();
}

// Opens the panel on the script side with the player's own picture data and the fight items in the
// bag. Opponent is passed on as the caller set it; Owner must exist because it is filled in here.
void Player2PlayerProxy::OpenFightPanel(const std::shared_ptr<SneerClderData>& data) {
  SetFightOwnerData(data->Owner);
  // Emptied first, so that a record used again does not list the items twice.
  data->data.clear();
  ValueList items;
  for (const auto& item :
       ItemDataManager::Instance()->getCategories<Inv::FightItem>(Inv::Item::InTheBag)) {
    // The same items go into two lists in the same order: data for the game's code and, as a
    // script table, items for scripts.
    data->data.push_back(item);
    items.push_back(item);
  }
  data->items = QelCsProxy::Instance()->NewLuaTable(items);
  // Goes through CallProxyMethod, while the methods below name cModule themselves. The whole
  // record is the one argument.
  QelCsProxy::Instance()->CallProxyMethod("OpenChatInfoPanel", {data});
}

// This and the methods below do no work of their own: each calls the function of the same name in
// the script module and ignores any result.
void Player2PlayerProxy::SetHeroDecorations(bool own) {
  QelCsProxy::Instance()->CallModuleMethod(cModule, "SetHeroDecorations", {own});
}

void Player2PlayerProxy::OpenChatInfoPanel(const Value& message, Vec3 position) {
  QelCsProxy::Instance()->CallModuleMethod(cModule, "OpenChatInfoPanel", {message, position});
}

void Player2PlayerProxy::CloseChatInfoPanel() {
  QelCsProxy::Instance()->CallModuleMethod(cModule, "CloseChatInfoPanel");
}

void Player2PlayerProxy::OnChatMessageReceived(Node* go, const Value& message) {
  QelCsProxy::Instance()->CallModuleMethod(cModule, "OnChatMessageReceived", {go, message});
}

}  // namespace QuvLua

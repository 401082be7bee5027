/*
 * Applies what the server says about a player's alliance to that player's GuildInfo and passes the
 * consequences on to the chat, the war controller and open pages. SetGuildInfo handles being in an
 * alliance and ClearGuildInfo being in none; both change the record first and involve the chat
 * only for the local player. Server message 11001 leads to ClearGuildInfo, and message 11151
 * counts donations. The component registers itself on waking, and a return to the Login scene
 * drops the state of the previous session.
 */
#include "alliance/guild/GuildManager.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/war/EWarUIController.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/player/GetRoleVatEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "social/chat/Chat.h"

using Conf::LangMappingKeys;
using VqJson::JsonDataReflector;
using namespace protocol::s2c;

DESCRIBE_ENUM(GuildOperate) {
  MEMBERS(GetGuildList, GetGuildMemberList, JoinGuild, LeaveGuild, CreateGuild, DismissGuild,
          SetGuildInfo, FindGuild, KickNumber, UpdateMemberJob, SearchGuild, GetPlayerList,
          GetCanJoinGuildList, GetInvitePlayerList, GetTopEmpiresAwardsDetail, GetStarPrice,
          BuyStar);
}

DESCRIBE(GuildManager, Component) { PARTS(buyStarRes, buyStarPrice); }

// Before a component has woken this logs a line and returns a null reference, so callers have to
// test it, as Scmd11001Handler does.
Ref<GuildManager> GuildManager::instance() {
  if (!*live<GuildManager>) {
    ZVTools::ZVGdb::L("GuildManager is singleton, please add the script to a gameobjec.");
  }
  return *live<GuildManager>;
}

// Compares ids instead of addresses, so a second record of the same player also counts as local.
static bool isLocal(const PlayerData& player) { return player.GUID == ::player().GUID; }

static std::shared_ptr<GetRoleVatEvent::ServerGuildData> recordOf(const JsonValue& map) {
  return JsonDataReflector::Instance()
      ->getCustomObjectFromJsonData<GetRoleVatEvent::ServerGuildData>(map);
}

void GuildManager::SetGuildInfo(PlayerData& player, const std::shared_ptr<JsonMap>& map) {
  const auto record = recordOf(map);
  // The resources travel in the same message as the alliance. A caller that passes a finished
  // record to the other overload has to bring them up to date itself.
  player.SyncCheckServerData(record->res);
  SetGuildInfo(player, *record);
}

void GuildManager::SetGuildInfo(PlayerData& player,
                                const GetRoleVatEvent::ServerGuildData& record) {
  // The record has to change first, because ShowInOlderChat below reads the name and level back
  // from the player's GuildInfo.
  SetGuildInfoVat(*player.GuildInfo, record);
  // For an opponent or a visited player the work ends here: chat and war screens belong to the
  // local player.
  if (!isLocal(player)) return;
  CheckChatUIStatus();
  ShowInOlderChat();
  if (QuvGameManager::instance()) SnsGlobal::instance()->JoinChatGuild();
  EWar::EWarUIController::Reinit();
}

// Pages of the alliance's own members have nothing to show any more.
static void closeMemberPages() {
  using Page = EmpireAndRankUI::Page;
  const QuvGameManager* const game = QuvGameManager::instance();
  const Ref<EmpireAndRankUI> hub = game ? game->empireAndRankUI : nullptr;
  // A hub that is still opening counts as open; otherwise its page would finish appearing after
  // the alliance is gone.
  if (!hub ||
      (hub->UIState() != QuvUIBase::State::Opening && hub->UIState() != QuvUIBase::State::Opened)) {
    return;
  }
  const Page page = hub->CurrentPage();
  // Any page other than these four stays open.
  if (page == Page::MyEmpire || page == Page::EmpireChallenge || page == Page::EditEmpire ||
      page == Page::BannerSelection) {
    // The handler is addressed by a string, so the compiler will not notice if OnCloseClick is
    // renamed.
    hub->node().send("OnCloseClick");
  }
}

void GuildManager::ClearGuildInfo(PlayerData& player) {
  GuildInfoData& info = *player.GuildInfo;
  // The membership is cleared before pages and chat are told, so whatever they read from the
  // record already shows no alliance.
  info.GuildID.clear();
  info.HasGuild = false;
  // Back to the mark for a count not yet told, so that the old alliance's donations do not carry
  // over to the next one.
  info.EmpireChallengeDonateCount = -1;
  player.EmpireChallengeCount = 999;
  closeMemberPages();
  if (isLocal(player)) {
    // Only the chat in use is told. The newer one has its status checked before it leaves the
    // guild, while the older one first drops its messages.
    if (newChat()) {
      if (const auto chat = NewChatManagerV2::instance()) {
        CheckChatUIStatus();
        chat->ExitGuild();
      }
    } else if (const auto chat = ChatManager::instance()) {
      chat->ClearMessage();
      CheckChatUIStatus();
    }
  }
  // This compares addresses, unlike isLocal: a separate record with the same GUID does not restart
  // the war controller.
  if (&player == PlayerManager::instance()->Player.get()) EWar::EWarUIController::Reinit();
}

// The player is no longer in an alliance. Code 12 shows the tip with the leader's title filled in,
// code 11 shows the plain one, and any other code clears the membership without a tip.
static const OnCommand<Scmd11001> Scmd11001Handler([](const auto& told) {
  constexpr int dismissed = 11, leaderDismissed = 12;
  ZVTools::ZVGdb::L(fmt::format("SCMD11001.....Code={}", told->a_code));
  GuildManager* const alliances = GuildManager::instance();
  const auto player = knownPlayer();
  // Without the manager or a known player the message is dropped before any tip is shown.
  if (!alliances || !player) return;
  if (told->a_code == leaderDismissed) {
    showTip(text::format(LangMappingKeys::NT_LEFT(), {LangMappingKeys::IET_JOB_CAESAR()}));
  } else if (told->a_code == dismissed) {
    showTip(LangMappingKeys::NT_LEFT());
  }
  alliances->ClearGuildInfo(*player);
  const Ref<BuildSceneManager> home = ownCity();
  const Ref<EmpireCastle> castle = home ? home->empireCastle() : nullptr;
  // The castle is told last, when the record no longer names an alliance; outside the player's own
  // city there is none to tell.
  if (castle) castle->Leave();
});

static const OnCommand<Scmd11151> Scmd11151Handler([](const auto& told) {
  constexpr int donated = 20;  // for a challenge of the alliance
  // This stands before the checks because the chat receives each message of this kind, including
  // those that are not counted below.
  showInChat(told);
  const auto player = knownPlayer();
  // Only a donation whose h_op_id is this player raises the count; other operations and other
  // players' donations end here.
  if (!player || told->e_op_type != donated || told->h_op_id != player->GUID) return;
  ++player->GuildInfo->EmpireChallengeDonateCount;
  const QuvGameManager* const game = QuvGameManager::instance();
  // The second id decides what happens to the screen: if it is also this player, the member pages
  // close, otherwise the hub only refreshes its challenges.
  if (told->c0_player_id == player->GUID) {
    closeMemberPages();
  } else if (game && game->empireAndRankUI) {  // who has not paid himself goes on with what he does
    game->empireAndRankUI->ChallengesRefreshed();
  }
  const std::string text = LangMappingKeys::IET_EMPIRECHALL_DONATEREP();
  showTip("[BBAE09]" + told->i_op_name + "\n" + text, 5);
});

// Description and EmpireChallengeDonateCount are not touched. A new record therefore keeps its
// defaults, an empty text and -1, and an existing one keeps what it had.
void GuildManager::SetGuildInfoVat(GuildInfoData& info,
                                   const GetRoleVatEvent::ServerGuildData& record) {
  info.GuildID = record.union_id;
  info.HasGuild = true;
  // The name is stored after ConstrainPlayerName, so it can differ from the one in the server's
  // record.
  info.GuildName = SnsGlobal::instance()->ConstrainPlayerName(record.name);
  info.Job = record.role_grade;
  info.BannerId = record.flag;
  info.RequirementId = record.restriction;
  info.Level = record.level;
}

std::shared_ptr<GuildInfoData> GuildManager::NewGuildInfo(const std::string& json) {
  return NewGuildInfo(ZVSnsProxy::jsonDecode(json).as<std::shared_ptr<JsonMap>>());
}

// Builds a separate record for an alliance that is merely shown: no player, chat or war screen is
// affected, unlike with SetGuildInfo.
std::shared_ptr<GuildInfoData> GuildManager::NewGuildInfo(const std::shared_ptr<JsonMap>& map) {
  auto info = std::make_shared<GuildInfoData>();
  SetGuildInfoVat(*info, *recordOf(map));
  return info;
}

void GuildManager::UpdateGuildInfo() {
  inChat([](auto& chat) { chat.SetGuildStatus(true); });
}

void GuildManager::ShowInOlderChat() {
  // With the newer chat in use this becomes null and the method ends, as only the older chat has
  // these two labels to fill.
  const Ref<ChatManager> chat = newChat() ? nullptr : ChatManager::instance();
  if (!chat) return;
  const GuildInfoData& own = *player().GuildInfo;
  chat->GuildName->text(own.GuildName);
  chat->GuildLevel->text(std::to_string(own.Level));
}

void GuildManager::CheckChatUIStatus() {
  // Outside the game scenes there may be no game manager, and then there is nothing to update.
  if (QuvGameManager* const game = QuvGameManager::instance()) game->CheckChatUIStatus();
}

// The first component to wake keeps the place; a later one logs an error and is not reachable
// through instance().
void GuildManager::onWake() {
  if (*live<GuildManager>) {
    Log::error("GuildManager is singleton, please add the script only once!");
  } else {
    *live<GuildManager> = this;
  }
}

// A new login knows nothing of the requests before it.
void GuildManager::onSceneLoaded(const std::string& name) {
  if (name != "Login") return;
  // This is a weak pointer, so resetting it only forgets the request and does not end it.
  mAsked.reset();
  // Every listener is dropped, so whatever has to hear of operations after a new login must
  // subscribe again.
  guildOperateCompleteDelegate.clear();
  listRefused.clear();
  EmpireDataCache::Clear();
}

// Which commands the link knows, who gets them, and those that concern the link itself.
#include "boot/start/ServerConfig.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/commands/Scmd30010.h"
#include "net/link/OnCommand.h"
#include "net/link/SocketMessageCenter.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "social/chat/Chat.h"

using namespace protocol::c2s;
using namespace protocol::s2c;
using Conf::LangMappingKeys;
using ZVTools::ZVGdb;

// Built on the first call, so static objects in any source file can use the map while they are
// being initialised, whatever order that happens in.
std::map<int, CommandHandler>& CommandHandler::all() {
  static std::map<int, CommandHandler> handlers;
  return handlers;
}

// Null while there is no manager or it has no player, so callers must check.
std::shared_ptr<PlayerData> knownPlayer() {
  const PlayerManager* const manager = PlayerManager::instance();
  return manager ? manager->Player : nullptr;
}

template <class... Commands>
static void send() {
  (ZVChatProxy::Instance()->addSendType(typeOf<Commands>()), ...);
}
template <class... Commands>
static void receive() {
  (ZVChatProxy::Instance()->addRecvType(typeOf<Commands>()), ...);
}

void SocketMessageCenter::RegisterCommands() {
  send<Ccmd10000, Ccmd10001, Ccmd10006, Ccmd10010, Ccmd11000, Ccmd11100, Ccmd11110, Ccmd11120,
       Ccmd20000>();
  const ServerConfig* config = AssetsHelper::Instance()->SvConfig();
  if (config && config->socketCf.usedPackSize) {
    receive<Scmd10101, Scmd11010, Scmd30001, Scmd31001>();
  }
  // Those above, and those of the newer chat.
  const std::set<int> onlySometimes = {10101, 11010, 30001, 30020, 31001};
  // An entry in the table is enough to get its type added, except for the ids above. A handler for
  // one of those needs a receive of its own: 30020, for one, gets it in GameDataLoaded.
  for (const auto& [id, handler] : CommandHandler::all()) {
    if (!onlySometimes.contains(id)) ZVChatProxy::Instance()->addRecvType(handler.type());
  }
  // Nothing is done for these, unless a component asks for them.
  receive<Scmd11100, Scmd11120, Scmd11153, Scmd30010, Scmd31111>();
  GameDataLoaded();  // most often before there is a link
}

void SocketMessageCenter::GameDataLoaded() {
  if (!newChat()) return;
  send<Ccmd30001>();
  receive<Scmd31001, Scmd30001, Scmd30020>();
}

void SocketMessageCenter::RegisterScmd(int id, const ScmdAction& action) {
  mSocketDict.add(id, action);
  if (id != ChatLine) return;
  // The action is already in place, so chatReceivedArguments finds it. The list is emptied first
  // because the loop may add to it: if the action removes itself after the first of three lines,
  // the newer chat keeps the other two for the next action.
  for (const auto& command : std::exchange(mUnheard, {})) chatReceivedArguments(command, nullptr);
}

void SocketMessageCenter::RemoveScmd(int id) { mSocketDict.remove(id); }

// An action that was asked for takes the command alone; the table's handler gets it only when
// there is none. The result is true even if nobody took the command. The socket goes unused, so
// RegisterScmd can pass null.
bool SocketMessageCenter::chatReceivedArguments(const std::shared_ptr<ZVMessage>& command,
                                                ZVChat::ASocket* /*socket*/) {
  const int id = command->protocol;
  guarded(fmt::format("acting on command {} of the game server", id), [&] {
    if (const ScmdAction* asked = mSocketDict.find(id)) {
      const ScmdAction action = *asked;  // it may remove itself
      return action(command);
    }
    const auto own = CommandHandler::all().find(id);
    // One whose class the link doesn't know has come as a plain message.
    const bool known =
        own != CommandHandler::all().end() && typeOf(*command) == &own->second.type();
    if (known) own->second.act(command);
    if (id == ChatLine && newChat()) mUnheard.push_back(command);
  });
  return true;
}

void SocketMessageCenter::SetGameServer(const Array<ServerList>& servers) {
  ZVGdb::L("Scmd10001Handler......");
  // An empty list leaves address and status as they were. Otherwise only the first server counts,
  // and the status changes last, so that host and port are set by the time it reads getServer.
  if (servers.empty()) return;
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, servers[0].b_ip);
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, servers[0].Port());
  mStatus = SK_STATUS::getServer;
}

// The answer to the last list may have been lost with the last connection.
void SocketMessageCenter::ResumeCheckList() {
  // Must come before the send, which sets it to false again on success. The other way round, a
  // second list could go out while the first is unanswered.
  canSendCheckCmdList = true;
  if (!checkListCmd.messageList.empty()) SendCheckCmdList();
}

void SocketMessageCenter::NeedRelogin(bool result) {
  ZVGdb::L("NeedRelogin=" + text::boolean(result));
  if (!result) return;
  if (SnsGlobal* global = SnsGlobal::instance()) global->GameReset(true);
}

// Inside the class, since they change the link's state.
struct SocketMessageCenter::OwnCommands {
  static inline const OnCommand<Scmd10001> Scmd10001Handler{
      [](const auto& told) { instance()->SetGameServer(told->serverList); }};

  static inline const OnCommand<Scmd10101> Scmd10101Handler{
      [](const auto& told) { instance()->SetGameServer(told->a_serverList); }};

  // Any code counts as logged in, and the guild and the waiting list follow. The code only picks
  // the notice: none for 0, the one about more time for -2, and for another, say 3, a text with
  // that number in it.
  static inline const OnCommand<Scmd10004> Scmd10004Handler{[](const auto& told) {
    SocketMessageCenter& link = *instance();
    link.isLogin = true;
    ZVGdb::L(fmt::format("SCMD10004...Code={}", told->code));
    SnsGlobal* global = SnsGlobal::instance();
    if (global && told->code == -2) {
      global->AntiAddiction(LangMappingKeys::WM_AntiAddictionMoreTime());
    } else if (global && told->code != 0) {
      global->AntiAddiction(text::format(LangMappingKeys::WM_LoginFrequently(), {told->code}));
    }
    link.SendJoinGuild();
    link.ResumeCheckList();
  }};

  static inline const OnCommand<Scmd10006> Scmd10006Handler{[](const auto& /*told*/) {
    ZVGdb::L("SCMD10006...");
    // Marks the heartbeat as answered. With the count of misses back at 0, only those since the
    // latest answer add up.
    instance()->mLastRecvSocketTime = MAX_PRE_TIME;
    instance()->mRetryTimes = 0;
  }};

  // Code 1001 only asks for a retry and shows nothing. The others end in a notice, where
  // MessageNeedReset gets the kind of error first and then the detail: 4 gives (90000, 4), an
  // unlisted 7 gives (40000, 7), while 0 and 1 pass their constant twice.
  static inline const OnCommand<Scmd10007> Scmd10007Handler{[](const auto& told) {
    const int code = told->a_code;
    ZVGdb::L("SCMD10007..." + text::format("socket error,type={0}", {code}));
    if (code == 1001) {
      instance()->mStatus = SK_STATUS::retry;
      return;
    }
    SnsGlobal* global = SnsGlobal::instance();
    if (!global) return;
    switch (code) {
      case 0:
        return global->MessageNeedReset(SERVER_CLOSE, SERVER_CLOSE);
      case 1:
        return global->MessageNeedReset(SSO_ERROR, SSO_ERROR);
      case 4:
      case 5:
        return global->MessageNeedReset(SOCKET_ERRTIMEOUT, code);
      case 8:
        return global->AntiAddiction(LangMappingKeys::WM_AntiAddictionMoreTime());
      default:
        return global->MessageNeedReset(SOCKET_ERROR, code);
    }
  }};

  static inline const OnCommand<Scmd10011> Scmd10011Handler{[](const auto& told) {
    SocketMessageCenter& link = *instance();
    link.mStatus = SK_STATUS::normal;
    ZVGdb::L(fmt::format("Scmd10011Handler code ={}", told->a_code));
    // The player is asked first, and NeedRelogin acts on the answer. Until then isLogin stays as
    // it was and waiting changes are not resumed from here.
    if (told->a_code == -1) {
      return tellPlayer({&link, &SocketMessageCenter::NeedRelogin}, LangMappingKeys::WM_LagHint());
    }
    // After a failed first connection this is the first login.
    if (!std::exchange(link.isLogin, true)) link.SendJoinGuild();
    // Has to precede ResumeCheckList, since SendCheckCmdList looks for this note while it
    // completes the list. If no change is waiting, the totals go with the next one.
    KnownAmounts::totalsNeeded();  // the server may have begun anew, and forgotten its count
    link.ResumeCheckList();
  }};

  static inline const OnCommand<Scmd20000> Scmd20000Handler{[](const auto& told) {
    SocketMessageCenter& link = *instance();
    const int gold = link.lastCheckGold, food = link.lastCheckFood;
    ZVGdb::L(fmt::format("Scmd20000: Gold={} , food={}", told->a_currentGold, told->b_currentFood));
    // Compares with the amounts at the time of sending, not those of now: if 500 gold were
    // reported and 100 spent since, an answer of 500 still agrees. A difference is logged and
    // changes nothing else. ResumeCheckList must come after this, as it may overwrite both
    // amounts.
    if (told->a_currentGold != gold || told->b_currentFood != food) {
      ZVGdb::L(fmt::format("LastCheckGold:{} , LastCheckFood:{}", gold, food));
      Log::error(
          "Scmd20000Handler Error! Check gold or food out of sync! The game server counts {} gold "
          "and {} food where the player has {} and {}",
          told->a_currentGold, told->b_currentFood, gold, food);
    }
    link.ResumeCheckList();
  }};
};

#include "alliance/guild/GuildManager.h"
#include "alliance/guild/QelJoinUnionManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "boot/start/ServerConfig.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Ccmd10000.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/commands/Scmd30010.h"
#include "net/link/SocketMessageCenter.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipManager.h"
#include "social/broadcast/UIAssistedText.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/legacy_chat/ChatManager.h"
#include "ui/hud/BuildUI.h"

using namespace protocol::c2s;
using namespace protocol::s2c;
using Conf::LangMappingKeys;
using ZVTools::ZVGdb;

namespace {

template <class... Commands>
void send() {
  (ZVChatProxy::Instance()->addSendType(typeOf<Commands>()), ...);
}
template <class... Commands>
void receive() {
  (ZVChatProxy::Instance()->addRecvType(typeOf<Commands>()), ...);
}

bool newChat() { return Conf::GameSettingsConfManager::Instance()->NewChat(); }

// Whichever of the two chats is in use and stands in the scene.
template <class Show>
void inChat(const Show& show) {
  if (!newChat()) {
    if (const auto chat = ChatManager::instance()) show(*chat);
  } else if (const auto chat = NewChatManagerV2::instance()) {
    show(*chat);
  }
}
template <class Show>
void inNewChat(const Show& show) {
  if (!newChat()) return;
  if (const auto chat = NewChatManagerV2::instance()) show(*chat);
}

template <class T>
std::vector<std::shared_ptr<GeneralMessage>> shared(const Array<T>& messages) {
  std::vector<std::shared_ptr<GeneralMessage>> list;
  for (const T& message : messages) list.push_back(std::make_shared<T>(message));
  return list;
}

// A handler as the table of handlers holds it. It gets only commands of exactly its own class.
using Handler = void (*)(SocketMessageCenter& link, const std::shared_ptr<ZVMessage>& command);
template <class T, void (SocketMessageCenter::*handler)(const std::shared_ptr<T>&)>
void handle(SocketMessageCenter& link, const std::shared_ptr<ZVMessage>& command) {
  if (typeOf(*command) == &typeOf<T>()) (link.*handler)(std::static_pointer_cast<T>(command));
}

}  // namespace

void SocketMessageCenter::RegisterCommands() {
  send<Ccmd10000, Ccmd10001, Ccmd10006, Ccmd10010, Ccmd11000, Ccmd11100, Ccmd11110, Ccmd11120,
       Ccmd20000>();
  receive<Scmd10004, Scmd10006, Scmd10007, Scmd11000, Scmd11001, Scmd11100, Scmd11200, Scmd11110,
          Scmd11120, Scmd11112, Scmd11150, Scmd11151, Scmd11152, Scmd11153, Scmd11154, Scmd10001,
          Scmd10040, Scmd11114>();
  const ServerConfig* config = AssetsHelper::Instance()->SvConfig();
  if (config && config->socketCf.usedPackSize) {
    receive<Scmd10101, Scmd11010, Scmd30001, Scmd31001>();
  }
  receive<Scmd31002, Scmd31003, Scmd20000, Scmd31004, Scmd31005, Scmd31006, Scmd31007, Scmd10051,
          Scmd10008, Scmd31111, Scmd30010, Scmd10011>();
  GameDataLoaded();  // most often before there is a link
}

void SocketMessageCenter::GameDataLoaded() {
  if (!newChat()) return;
  send<Ccmd30001>();
  receive<Scmd31001, Scmd30001, Scmd30020>();
}

void SocketMessageCenter::RegisterScmd(int id, const ScmdAction& action) {
  mSocketDict.add(id, action);
}

void SocketMessageCenter::RemoveScmd(int id) { mSocketDict.remove(id); }

bool SocketMessageCenter::chatReceivedArguments(const std::shared_ptr<ZVMessage>& command,
                                                ZVChat::ASocket* /*socket*/) {
#define HANDLED_HERE(id) \
  { id, &handle<Scmd##id, &SocketMessageCenter::Scmd##id##Handler> }
  static const std::map<int, Handler> handlers = {
      HANDLED_HERE(10001), HANDLED_HERE(10004), HANDLED_HERE(10006), HANDLED_HERE(10007),
      HANDLED_HERE(10008), HANDLED_HERE(10011), HANDLED_HERE(10040), HANDLED_HERE(10051),
      HANDLED_HERE(10101), HANDLED_HERE(11000), HANDLED_HERE(11001), HANDLED_HERE(11010),
      HANDLED_HERE(11110), HANDLED_HERE(11112), HANDLED_HERE(11114), HANDLED_HERE(11150),
      HANDLED_HERE(11151), HANDLED_HERE(11152), HANDLED_HERE(11154), HANDLED_HERE(11200),
      HANDLED_HERE(20000), HANDLED_HERE(30001), HANDLED_HERE(30020), HANDLED_HERE(31001),
      HANDLED_HERE(31002), HANDLED_HERE(31003), HANDLED_HERE(31004), HANDLED_HERE(31005),
      HANDLED_HERE(31006), HANDLED_HERE(31007),
  };
#undef HANDLED_HERE
  const int id = command->protocol;
  guarded(fmt::format("acting on command {} of the game server", id), [&] {
    if (const ScmdAction* asked = mSocketDict.find(id)) {
      const ScmdAction action = *asked;  // it may remove itself
      action(command);
    } else if (const auto own = handlers.find(id); own != handlers.end()) {
      own->second(*this, command);
    }
  });
  return true;
}

void SocketMessageCenter::SetGameServer(const Array<ServerList>& servers) {
  ZVGdb::L("Scmd10001Handler......");
  if (servers.empty()) return;
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, servers[0].b_ip);
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, servers[0].Port());
  mStatus = SK_STATUS::getServer;
}

void SocketMessageCenter::Scmd10001Handler(const std::shared_ptr<Scmd10001>& cmd) {
  SetGameServer(cmd->serverList);
}

void SocketMessageCenter::Scmd10101Handler(const std::shared_ptr<Scmd10101>& cmd) {
  SetGameServer(cmd->a_serverList);
}

// The answer to the last list may have been lost with the last connection.
void SocketMessageCenter::ResumeCheckList() {
  canSendCheckCmdList = true;
  if (!checkListCmd.messageList.empty()) SendCheckCmdList();
}

void SocketMessageCenter::Scmd10004Handler(const std::shared_ptr<Scmd10004>& cmd) {
  isLogin = true;
  ZVGdb::L(fmt::format("SCMD10004...Code={}", cmd->code));
  SnsGlobal* global = SnsGlobal::instance();
  if (global && cmd->code == -2) {
    global->AntiAddiction(LangMappingKeys::WM_AntiAddictionMoreTime());
  } else if (global && cmd->code != 0) {
    global->AntiAddiction(text::format(LangMappingKeys::WM_LoginFrequently(), {cmd->code}));
  }
  SendJoinGuild();
  if (newChat()) SendWorldChat({});
  ResumeCheckList();
}

void SocketMessageCenter::Scmd10006Handler(const std::shared_ptr<Scmd10006>& /*cmd*/) {
  ZVGdb::L("SCMD10006...");
  mLastRecvSocketTime = MAX_PRE_TIME;
  mRetryTimes = 0;
}

void SocketMessageCenter::Scmd10007Handler(const std::shared_ptr<Scmd10007>& cmd) {
  const int code = cmd->a_code;
  ZVGdb::L("SCMD10007..." + text::format("socket error,type={0}", {code}));
  if (code == 1001) {
    mStatus = SK_STATUS::retry;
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
}

void SocketMessageCenter::Scmd10008Handler(const std::shared_ptr<Scmd10008>& cmd) {
  *BuildSceneManager::sAddictionCmd = cmd;
}

void SocketMessageCenter::Scmd10011Handler(const std::shared_ptr<Scmd10011>& cmd) {
  mStatus = SK_STATUS::normal;
  ZVGdb::L(fmt::format("Scmd10011Handler code ={}", cmd->a_code));
  if (cmd->a_code != -1) {
    // After a failed first connection this is the first login.
    if (!std::exchange(isLogin, true)) SendJoinGuild();
    KnownAmounts::totalsNeeded();  // the server may have begun anew, and forgotten its count
    ResumeCheckList();
    return;
  }
  tellPlayer({this, &SocketMessageCenter::NeedRelogin}, LangMappingKeys::WM_LagHint());
}

void SocketMessageCenter::NeedRelogin(bool result) {
  ZVGdb::L("NeedRelogin=" + text::boolean(result));
  if (!result) return;
  if (SnsGlobal* global = SnsGlobal::instance()) global->GameReset(true);
}

void SocketMessageCenter::Scmd10040Handler(const std::shared_ptr<Scmd10040>& cmd) {
  ZVGdb::L(fmt::format("Scmd10040.....Code={}", cmd->a_code));
  if (cmd->a_code != 0) {
    const std::string product =
        LangMappingKeys::GetStringEx(QuvLua::QelCsProxy::Instance()->ShopName());
    const std::string text = text::format(LangMappingKeys::MSG_PURCHASEFAILD(), {product});
    showRedTip(text);
    return;
  }
  if (SnsGameManager* session = SnsGameManager::instance()) {
    session->SendNativePayNotify();
    session->GetAllItems();  // some packs are sold only now and then
  }
  const QuvGameManager* game = QuvGameManager::instance();
  if (game && game->buildUI && game->buildUI->shopUI) game->buildUI->shopUI->OnCloseClick();
  VipManager::Instance()->ReadVipData();
}

void SocketMessageCenter::Scmd10051Handler(const std::shared_ptr<Scmd10051>& cmd) {
  const auto player = Player();
  if (!player) return;
  const int change = cmd->b_AchievePoint - player->GetAcheivePoint();
  const std::string text =
      text::format(LangMappingKeys::Pvp_LoseAcheiveHint(), {cmd->a_NickName, change});
  showRedTip(text, 5);
  player->InitAcheivePoint(cmd->b_AchievePoint);
}

template <class Joined>
void SocketMessageCenter::ShowHistory(const Joined& cmd) {
  const auto chat = shared(cmd.b_chat_messages), notify = shared(cmd.c_notify_messages),
             army = shared(cmd.d_army_messages), money = shared(cmd.e_money_messages),
             redpack = shared(cmd.f_redpack_messages);
  if (!newChat()) {
    if (const auto panel = ChatManager::instance()) panel->AddMessage(chat, notify, army, money);
    return;
  }
  const auto panel = NewChatManagerV2::instance();
  if (!panel) return;
  for (const auto* list : {&chat, &notify, &army, &money, &redpack}) {
    for (const auto& message : *list) panel->AddMessage(*message);
  }
}

void SocketMessageCenter::Scmd11000Handler(const std::shared_ptr<Scmd11000>& cmd) {
  ZVGdb::L(text::format("SCMD11000.....Code={0}", {cmd->a_code}));
  ZVGdb::L(text::format(
      "SCMD11000.....Chat={0}, Army={1}, Notify={2}",
      {cmd->b_chat_messages.size(), cmd->d_army_messages.size(), cmd->c_notify_messages.size()}));
  ShowHistory(*cmd);
}

void SocketMessageCenter::Scmd11010Handler(const std::shared_ptr<Scmd11010>& cmd) {
  ZVGdb::L(text::format("SCMD11010.....Code={0}", {cmd->a_code}));
  ZVGdb::L(text::format("SCMD11010.....Chat={0}, Army={1}, Notify={2},Redpack={3}",
                        {cmd->b_chat_messages.size(), cmd->d_army_messages.size(),
                         cmd->c_notify_messages.size(), cmd->f_redpack_messages.size()}));
  ShowHistory(*cmd);
}

void SocketMessageCenter::Scmd11001Handler(const std::shared_ptr<Scmd11001>& cmd) {
  ZVGdb::L(fmt::format("SCMD11001.....Code={}", cmd->a_code));
  GuildManager* alliances = GuildManager::instance();
  const auto player = Player();
  if (!alliances || !player) return;
  if (cmd->a_code == 12) {
    showTip(text::format(LangMappingKeys::NT_LEFT(), {LangMappingKeys::IET_JOB_CAESAR()}));
  } else if (cmd->a_code == 11) {
    showTip(LangMappingKeys::NT_LEFT());
  }
  alliances->ClearGuildInfo(*player);
  const QELCamera* camera = QELCamera::instance();
  const Ref<BuildSceneManager> home = camera ? camera->buildSceneManager() : nullptr;
  const Ref<EmpireCastle> castle = home ? home->empireCastle() : nullptr;
  if (castle) castle->Leave();
}

void SocketMessageCenter::Scmd11110Handler(const std::shared_ptr<Scmd11110>& cmd) {
  ZVGdb::L(text::format("SCMD11110.....Code={0}", {cmd->a_code}));
}

void SocketMessageCenter::Scmd11112Handler(const std::shared_ptr<Scmd11112>& cmd) {
  ZVGdb::L(text::format("SCMD11112.....From = {0}, army={1}", {cmd->a_from, cmd->b_army}));
  int army = 0;
  if (!text::parse(cmd->b_army, army)) {
    Log::error("The game server sent troops of the kind {:?}, which is no number", cmd->b_army);
    return;
  }
  inChat([&](auto& chat) { chat.SCMRecieveSoldier(cmd->a_from, army, cmd->c_level); });
}

void SocketMessageCenter::Scmd11114Handler(const std::shared_ptr<Scmd11114>& cmd) {
  inChat([&](auto& chat) { chat.updateActivePlayers(*cmd); });
}

void SocketMessageCenter::ShowMessage(const std::shared_ptr<GeneralMessage>& message) {
  if (!newChat()) {
    if (const auto chat = ChatManager::instance()) chat->AddMessage(message);
  } else if (const auto chat = NewChatManagerV2::instance()) {
    chat->AddMessage(*message);
  }
}

void SocketMessageCenter::ConstrainName(GeneralMessage& message) {
  const SnsGlobal* global = SnsGlobal::instance();
  if (global) message.c1_player_name = global->ConstrainPlayerName(message.c1_player_name);
}

void SocketMessageCenter::Scmd11150Handler(const std::shared_ptr<Scmd11150>& cmd) {
  ZVGdb::L(fmt::format("SCMD11150.....Code={}", cmd->a_type));
  ConstrainName(*cmd);
  ShowMessage(cmd);
}

void SocketMessageCenter::Scmd11152Handler(const std::shared_ptr<Scmd11152>& cmd) {
  ZVGdb::L(fmt::format("SCMD11152.....Code={}", cmd->a_type));
  ConstrainName(*cmd);
  ShowMessage(cmd);
}

void SocketMessageCenter::Scmd11154Handler(const std::shared_ptr<Scmd11154>& cmd) {
  ZVGdb::L(fmt::format("SCMD11154.....Code={}", cmd->a_type));
  ConstrainName(*cmd);
  ShowMessage(cmd);
}

void SocketMessageCenter::Scmd11151Handler(const std::shared_ptr<Scmd11151>& cmd) {
  constexpr int donated = 20;  // for a challenge of the alliance
  ConstrainName(*cmd);
  const auto player = Player();
  if (!player) return;
  if (player->GuildInfo->HasGuild) ShowMessage(cmd);
  if (cmd->e_op_type != donated || cmd->h_op_id != player->GUID) return;
  ++player->GuildInfo->EmpireChallengeDonateCount;
  CloseAlliancePages();
  const std::string text =
      "[BBAE09]" + cmd->i_op_name + "\n" + LangMappingKeys::IET_EMPIRECHALL_DONATEREP();
  showTip(text, 5);
}

// Those that show what a donation changes.
void SocketMessageCenter::CloseAlliancePages() {
  using Page = EmpireAndRankUI::Page;
  const QuvGameManager* game = QuvGameManager::instance();
  const Ref<EmpireAndRankUI> window = game ? game->empireAndRankUI : nullptr;
  if (!window) return;
  const auto state = window->UIState();
  if (state != QuvUIBase::State::Opening && state != QuvUIBase::State::Opened) return;
  const Page page = window->CurrentPage();
  if (page == Page::MyEmpire || page == Page::EmpireChallenge || page == Page::EditEmpire ||
      page == Page::BannerSelection) {
    window->OnCloseClick();
  }
}

void SocketMessageCenter::Scmd11200Handler(const std::shared_ptr<Scmd11200>& cmd) {
  ZVGdb::L(text::format("SCMD11200.....Code={0}", {cmd->a_guild_id}));
  const std::string text = text::format(LangMappingKeys::SCM_INVTEJOIN(), {cmd->d_inviter_name});
  showTip(text);
  if (SnsGameManager* session = SnsGameManager::instance()) session->UpdateAllMails();
  Scmd30010_UnionInviteNotifyMessage invitation;
  invitation.union_id = cmd->a_guild_id;
  invitation.union_name = cmd->b_guild_name;
  invitation.op_name = cmd->d_inviter_name;
  QelTut::QelJoinUnionManager::Instance()->OpenJoinUnionDialog(invitation);
}

void SocketMessageCenter::Scmd20000Handler(const std::shared_ptr<Scmd20000>& cmd) {
  ZVGdb::L(fmt::format("Scmd20000: Gold={} , food={}", cmd->a_currentGold, cmd->b_currentFood));
  if (cmd->a_currentGold != lastCheckGold || cmd->b_currentFood != lastCheckFood) {
    ZVGdb::L(fmt::format("LastCheckGold:{} , LastCheckFood:{}", lastCheckGold, lastCheckFood));
    Log::error(
        "Scmd20000Handler Error! Check gold or food out of sync! The game server counts {} gold "
        "and {} food where the player has {} and {}",
        cmd->a_currentGold, cmd->b_currentFood, lastCheckGold, lastCheckFood);
  }
  ResumeCheckList();
}

void SocketMessageCenter::Scmd30001Handler(const std::shared_ptr<Scmd30001>& cmd) {
  inNewChat([&](NewChatManagerV2& chat) { chat.SendGlobalMsgSuccess(*cmd); });
}

void SocketMessageCenter::Scmd30020Handler(const std::shared_ptr<Scmd30020>& cmd) {
  ZVGdb::L(fmt::format("30020::{}", cmd->world_messages.size()));
  inNewChat([&](NewChatManagerV2& chat) {
    for (const Scmd31001& message : cmd->world_messages) chat.AddGlobalMessage(message);
  });
}

void SocketMessageCenter::Scmd31001Handler(const std::shared_ptr<Scmd31001>& cmd) {
  inNewChat([&](NewChatManagerV2& chat) { chat.AddGlobalMessage(*cmd); });
}

void SocketMessageCenter::Scmd31002Handler(const std::shared_ptr<Scmd31002>& cmd) {
  const auto marquee = UIAssistedText::Instance();
  if (!marquee) return;
  ZVGdb::L(fmt::format("{}==>{}=>{}==>{}", cmd->a_type, cmd->b_item_level, cmd->c_item_code,
                       cmd->d_nickname));
  marquee->addPlayerText(cmd->Message(), 1);
}

void SocketMessageCenter::Scmd31003Handler(const std::shared_ptr<Scmd31003>& cmd) {
  const auto marquee = UIAssistedText::Instance();
  if (!marquee) return;
  ZVGdb::L(fmt::format("cmd=>{}, {}", cmd->a_last, cmd->b_gm_message));
  marquee->addGmText(cmd->b_gm_message, cmd->a_last);
}

void SocketMessageCenter::Scmd31004Handler(const std::shared_ptr<Scmd31004>& cmd) {
  if (const auto marquee = UIAssistedText::Instance()) marquee->addPlayerText(cmd->Message(), 1);
}

void SocketMessageCenter::Scmd31005Handler(const std::shared_ptr<Scmd31005>& cmd) {
  inNewChat([&](NewChatManagerV2& chat) { chat.AddSystemMessage(*cmd, false); });
}

void SocketMessageCenter::Scmd31006Handler(const std::shared_ptr<Scmd31006>& cmd) {
  showTip(cmd->b_gm_message);
  // It may tell of a mail. Before all is loaded, the mails are still to come.
  SnsGameManager* const session = SnsGameManager::instance();
  if (session && session->IsLoadDataComplete) session->UpdateAllMails();
}

void SocketMessageCenter::Scmd31007Handler(const std::shared_ptr<Scmd31007>& cmd) {
  inNewChat([&](NewChatManagerV2& chat) { chat.AddMessage(*cmd); });
}

/*
 * Takes the server's chat commands and passes them to the chat in use, with one static handler for
 * each type of command. Alliance lines, histories and active players go through inChat, whichever
 * chat is on. What is meant for all players goes through newerChat and is dropped when that gives
 * nothing. Donated troops arrive here as well and are handed to the player's own city.
 */
#include "social/chat/Chat.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/units/ArmyData.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/GeneralMessage.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

using namespace protocol::s2c;
using ZVTools::ZVGdb;

// Asked of the settings at each call and not remembered here, so a changed setting takes effect
// with the next command.
bool newChat() { return Conf::GameSettingsConfManager::Instance()->NewChat(); }

void showInChat(const std::shared_ptr<GeneralMessage>& line) {
  if (const SnsGlobal* const global = SnsGlobal::instance()) {
    // Changes the shared message itself, so it must come before AddMessage hands the line on.
    // Without a SnsGlobal the name stays as it was sent.
    line->c1_player_name = global->ConstrainPlayerName(line->c1_player_name);
  }
  // A generic lambda, because the chats are of different types: its body has to compile for each
  // type that inChat passes in.
  inChat([&](auto& chat) { chat.AddMessage(line); });
}

// What an alliance has said before the player came.
template <class Joined>
static void showHistory(const Joined& told) {
  // The command is const and its lists hold different types of lines. Each line is copied into a
  // shared message of its own type, which gives four lists of one common type.
  const auto shared = []<class Line>(const Array<Line>& lines) {
    std::vector<ChatManager::Message> list;
    for (const Line& line : lines) list.push_back(std::make_shared<Line>(line));
    return list;
  };
  inChat([&](auto& chat) {
    // The order is chat, notices, army, money. All four arguments have the same type, so the
    // compiler would not notice if two were swapped.
    chat.AddMessage(shared(told.b_chat_messages), shared(told.c_notify_messages),
                    shared(told.d_army_messages), shared(told.e_money_messages));
  });
}

static const OnCommand<Scmd11000> Scmd11000Handler([](const auto& told) {
  ZVGdb::L(text::format("SCMD11000.....Code={0}", {told->a_code}));
  ZVGdb::L(text::format("SCMD11000.....Chat={0}, Army={1}, Notify={2}",
                        {told->b_chat_messages.size(), told->d_army_messages.size(),
                         told->c_notify_messages.size()}));
  showHistory(*told);
});

// Has the same four lists as 11000, which is why showHistory is a template over the command. The
// red packs are counted in the log and not passed on.
static const OnCommand<Scmd11010> Scmd11010Handler([](const auto& told) {
  ZVGdb::L(text::format("SCMD11010.....Code={0}", {told->a_code}));
  ZVGdb::L(text::format("SCMD11010.....Chat={0}, Army={1}, Notify={2},Redpack={3}",
                        {told->b_chat_messages.size(), told->d_army_messages.size(),
                         told->c_notify_messages.size(), told->f_redpack_messages.size()}));
  showHistory(*told);
});

// This command and the next two are themselves chat lines: showInChat takes them as
// GeneralMessage, so their types have to convert to it.
static const OnCommand<Scmd11150> Scmd11150Handler([](const auto& told) {
  ZVGdb::L(fmt::format("SCMD11150.....Code={}", told->a_type));
  showInChat(told);
});

static const OnCommand<Scmd11152> Scmd11152Handler([](const auto& told) {
  ZVGdb::L(fmt::format("SCMD11152.....Code={}", told->a_type));
  showInChat(told);
});

static const OnCommand<Scmd11154> Scmd11154Handler([](const auto& told) {
  ZVGdb::L(fmt::format("SCMD11154.....Code={}", told->a_type));
  showInChat(told);
});

// Updates who is active; no line is added to the chat.
static const OnCommand<Scmd11114> Scmd11114Handler([](const auto& told) {
  inChat([&](auto& chat) { chat.updateActivePlayers(*told); });
});

// To all players. The older chat has no place for it.

static Ref<NewChatManagerV2> newerChat() {
  // Null while the older chat is set, so callers test the result before using it.
  return newChat() ? NewChatManagerV2::instance() : nullptr;
}

static const OnCommand<Scmd30001> Scmd30001Handler([](const auto& told) {
  if (const auto chat = newerChat()) chat->SendGlobalMsgSuccess(*told);
});

// Brings a whole list of broadcasts at once, where 31001 brings a single one.
static const OnCommand<Scmd30020> Scmd30020Handler([](const auto& told) {
  ZVGdb::L(fmt::format("30020::{}", told->world_messages.size()));
  if (const auto chat = newerChat()) chat->AddGlobalMessage(told->world_messages);
});

static const OnCommand<Scmd31001> Scmd31001Handler([](const auto& told) {
  if (const auto chat = newerChat()) chat->AddGlobalMessage(*told);
});

static const OnCommand<Scmd31005> Scmd31005Handler([](const auto& told) {
  if (const auto chat = newerChat()) chat->AddSystemMessage(*told, false);
});

static const OnCommand<Scmd31007> Scmd31007Handler([](const auto& told) {
  if (const auto chat = newerChat()) chat->AddMessage(*told);
});

// Troops

static const OnCommand<Scmd11110> Scmd11110Handler([](const auto& told) {
  ZVGdb::L(text::format("SCMD11110.....Code={0}", {told->a_code}));
});

// He waits at the scene until his castle has him.
static void SCMRecieveSoldier(const std::string& name, int armyId, int level) {
  const auto kind = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(armyId));
  // A kind that is not in the configuration leaves the name empty in the tip; the troop is still
  // handed over.
  const std::string troop = kind ? QuvUIUtility::ConvertSoldierName(kind->name) : "";
  showTip(text::format(Conf::LangMappingKeys::SCM_RECIEVEDOLDIER(), {name, troop, level}));
  const auto army = std::make_shared<ArmyData>();
  army->avatar_id = armyId;
  army->level = level;
  // One command stands for one soldier, so three donated soldiers take three commands.
  army->num(1);
  ownCity()->RecvDonatedArmy(army);
}

static const OnCommand<Scmd11112> Scmd11112Handler([](const auto& told) {
  ZVGdb::L(text::format("SCMD11112.....From = {0}, army={1}", {told->a_from, told->b_army}));
  int army = 0;
  // The kind comes as text: "12" is read as 12, while text that is no number is logged and no
  // troop is handed over.
  if (!text::parse(told->b_army, army)) {
    return Log::error("The game server sent troops of the kind {:?}, which is no number",
                      told->b_army);
  }
  // The chat itself is not used, but the soldier is received only when inChat runs this.
  inChat([&](auto&) { SCMRecieveSoldier(told->a_from, army, told->c_level); });
});

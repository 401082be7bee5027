/*
 * Sends the player's side of the talk with the game server, in two ways. Chat, guild and similar
 * commands go out at once and are dropped if there is no connection. Changes of gold and food are
 * collected in checkListCmd instead, and one list at a time is under way: canSendCheckCmdList
 * turns false when a list is sent and true again in ResumeCheckList, after the server's answer or
 * a new login. The amounts held at sending are kept, so that the answer can be compared with them.
 */
#include "alliance/guild/GuildInfoData.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Ccmd10000.h"
#include "net/link/OnCommand.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"

using namespace protocol::c2s;
using ZVTools::ZVGdb;

bool SocketMessageCenter::SendTalk(const ZVMessage& cmd, const std::string& log) {
  // A failed send must leave mLastSendTime alone, or it would put off the heartbeat without
  // anything having reached the server.
  if (!Send(cmd)) return false;
  ZVGdb::L(log);
  mLastSendTime = Clock::realNow();
  return true;
}

// False means that nothing was sent and the player has already been told, so the caller needs no
// notice of its own.
bool SocketMessageCenter::Say(const ZVMessage& cmd, const std::string& log) {
  if (SendTalk(cmd, log)) return true;
  tellRefusal(Conf::LangMappingKeys::GetString("WM_SOCKETERROR"), SOCKET_ERROR);
  return false;
}

void SocketMessageCenter::SendJoinGuild() {
  const auto player = knownPlayer();
  if (!player || !player->GuildInfo->HasGuild) return;
  Ccmd11010 join;
  // The id goes out in lower case, so one guild is named alike however its id is stored; the name
  // keeps its capitals.
  join.a_guild_id = text::lower(player->GuildInfo->GuildID);
  join.b_guild_name = player->GuildInfo->GuildName;
  SendJoinGuild(join);
}

void SocketMessageCenter::SendJoinGuild(const Ccmd11010& cmd) { SendTalk(cmd, "SendJoinGuild"); }

void SocketMessageCenter::SendJoinGuild(const Ccmd11000& cmd) { SendTalk(cmd, "SendJoinGuild"); }

bool SocketMessageCenter::SendChatMessage(const Ccmd11100& cmd) {
  return Say(cmd, "SendChatMessage " + cmd.a_message);
}

void SocketMessageCenter::SendRequestArmy(const Ccmd11110& cmd) {
  SendTalk(cmd, "SendRequestArmy..");
}

void SocketMessageCenter::SendWorldChat(const Ccmd30020& cmd) {
  SendTalk(cmd, "get world messages");
}

bool SocketMessageCenter::sendGlobalMessage(const Ccmd30001& cmd) {
  return Say(cmd, fmt::format("sendGlobalMessage==>{},color==>{},msg==>{}", cmd.a_type,
                              cmd.b0_color_id, cmd.b1_message));
}

void SocketMessageCenter::sendLevelUp() {
  const auto player = knownPlayer();
  // A call in any other status is dropped, not kept for later. The next one that gets through
  // carries whatever GetExp gives by then.
  if (mStatus != SK_STATUS::normal || !player) return;
  Ccmd10050 update;
  update.a_exp = player->GetExp();
  if (Send(update)) ZVGdb::L(fmt::format("sendLevelUp exp==>{}", update.a_exp));
}

void SocketMessageCenter::SendKickUser() {
  if (Send(Ccmd10010())) ZVGdb::L("send kick user");
}

// Like the ten methods after it, this logs the change when it is queued, not when it is sent. The
// command must not be null, and since the list shares it with the caller, it must not be altered
// afterwards.
void SocketMessageCenter::SendBuildingDeal(const std::shared_ptr<Ccmd20001>& cmd) {
  ZVGdb::L(
      fmt::format("SendBuildingDeal to list:action==>{},id==>{},level==>{},gold==>{},food==>{}",
                  cmd->a_action, cmd->b_id, cmd->c_level, cmd->d_gold, cmd->e_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendSoldierDeal(const std::shared_ptr<Ccmd20002>& cmd) {
  ZVGdb::L(fmt::format("SendSoldierDeal to list:action==>{},id==>{},level==>{},gold==>{},food==>{}",
                       cmd->a_action, cmd->b_id, cmd->c_level, cmd->d_gold, cmd->e_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendResearchDeal(const std::shared_ptr<Ccmd20003>& cmd) {
  ZVGdb::L(
      fmt::format("SendResearchDeal to list:action==>{},id==>{},level==>{},gold==>{},food==>{}",
                  cmd->a_action, cmd->b_id, cmd->c_level, cmd->d_gold, cmd->e_food));
  SendCheckCmdToStack(cmd);
}

// Ccmd20004 has a second use: SendCheckCmdList fills one with all the gold and food the player
// has.
void SocketMessageCenter::SendBattleLoot(const std::shared_ptr<Ccmd20004>& cmd) {
  ZVGdb::L(fmt::format("SendBattleLoot to list:gold==>{},food==>{}", cmd->a_gold, cmd->b_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendShopGot(const std::shared_ptr<Ccmd20005>& cmd) {
  ZVGdb::L(fmt::format("SendShopGot to list:gold==>{},food==>{}", cmd->a_gold, cmd->b_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendNoviceTaskGot(const std::shared_ptr<Ccmd20006>& cmd) {
  ZVGdb::L(fmt::format("SendNoviceTaskGot to list:id==>{},gold==>{},food==>{}", cmd->a_id,
                       cmd->b_gold, cmd->c_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendFindOpponentCost(const std::shared_ptr<Ccmd20007>& cmd) {
  ZVGdb::L(fmt::format("SendFindOpponentCost to list:townLevel==>{}gold==>{},food==>{}",
                       cmd->a_townLevel, cmd->b_gold, cmd->c_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendDailyLoginReward(const std::shared_ptr<Ccmd20008>& cmd) {
  ZVGdb::L(fmt::format("SendDailyLoginReward to list:day==>{}gold==>{},food==>{}", cmd->a_day,
                       cmd->b_gold, cmd->c_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendResourceCollect(const std::shared_ptr<Ccmd20009>& cmd) {
  ZVGdb::L(fmt::format("SendResourceCollect to list:buildingId==>{}level==>{},gold==>{},food==>{}",
                       cmd->a_id, cmd->b_level, cmd->c_gold, cmd->d_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendRewardInMailGot(const std::shared_ptr<Ccmd20010>& cmd) {
  ZVGdb::L(
      fmt::format("SendRewardInMailGot to list:gold==>{},food==>{}", cmd->a_gold, cmd->b_food));
  SendCheckCmdToStack(cmd);
}

void SocketMessageCenter::SendCreateEmpireCost(const std::shared_ptr<Ccmd20011>& cmd) {
  ZVGdb::L(
      fmt::format("SendCreateEmpireCost to list:gold==>{},food==>{}", cmd->a_gold, cmd->b_food));
  SendCheckCmdToStack(cmd);
}

// Of three quick changes the first goes out at once; the other two find the flag false and wait,
// then leave together, in their order, when ResumeCheckList runs. A change whose sending fails
// stays in the list as well.
void SocketMessageCenter::SendCheckCmdToStack(const std::shared_ptr<ZVMessage>& cmd) {
  checkListCmd.messageList.push_back(cmd);
  if (canSendCheckCmdList) SendCheckCmdList();
}

// Does not look at canSendCheckCmdList itself, so callers must. Without a player the list stays as
// it is.
void SocketMessageCenter::SendCheckCmdList() {
  const auto player = knownPlayer();
  if (!player) return;
  if (KnownAmounts::takeTotalsNeeded()) {
    const auto totals = std::make_shared<Ccmd20004>();
    totals->a_gold = player->GetGold();
    totals->b_food = player->GetFood();
    checkListCmd.messageList.push_back(totals);
  }
  // The steps below need a list that has really gone out. After a failure, clearing it would lose
  // the changes, and a false flag would hold back later ones for an answer that is not coming.
  if (!Send(checkListCmd)) return;
  canSendCheckCmdList = false;
  // Scmd20000Handler checks the server's count against these two.
  lastCheckGold = player->GetGold();
  lastCheckFood = player->GetFood();
  checkListCmd = {};
  ZVGdb::L("Send cmd list of checking gold and food!");
}

/*
 * Covers the outgoing half of SocketMessageCenter, largely one method per client command type.
 * Guild, chat, army and global messages are taken by const reference, while the commands numbered
 * 20001 to 20011 are taken as shared pointers.
 */
#include "net/SocketMessageCenter.h"

void SocketMessageCenter::SendJoinGuild() { NOT_BUILT(); }

// The SendJoinGuild overloads are picked by argument: none, Ccmd11010 or Ccmd11000. The command
// type alone decides which one runs.
void SocketMessageCenter::SendJoinGuild(const protocol::c2s::Ccmd11010& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendJoinGuild(const protocol::c2s::Ccmd11000& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendChatMessage(const protocol::c2s::Ccmd11100& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendRequestArmy(const protocol::c2s::Ccmd11110& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendWorldChat(const protocol::c2s::Ccmd30020& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::sendGlobalMessage(const protocol::c2s::Ccmd30001& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::sendLevelUp() { NOT_BUILT(); }

void SocketMessageCenter::SendKickUser() { NOT_BUILT(); }

// First of eleven senders for Ccmd20001 to Ccmd20011, in numeric order. SnsGlobal has methods with
// the matching names, such as BuildingDeal, that take plain ints. A shared pointer can be empty,
// which the const-reference senders above don't allow for.
void SocketMessageCenter::SendBuildingDeal(
    const std::shared_ptr<protocol::c2s::Ccmd20001>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendSoldierDeal(
    const std::shared_ptr<protocol::c2s::Ccmd20002>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendResearchDeal(
    const std::shared_ptr<protocol::c2s::Ccmd20003>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendBattleLoot(const std::shared_ptr<protocol::c2s::Ccmd20004>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendShopGot(const std::shared_ptr<protocol::c2s::Ccmd20005>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendNoviceTaskGot(
    const std::shared_ptr<protocol::c2s::Ccmd20006>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendFindOpponentCost(
    const std::shared_ptr<protocol::c2s::Ccmd20007>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendDailyLoginReward(
    const std::shared_ptr<protocol::c2s::Ccmd20008>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendResourceCollect(
    const std::shared_ptr<protocol::c2s::Ccmd20009>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendRewardInMailGot(
    const std::shared_ptr<protocol::c2s::Ccmd20010>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendCreateEmpireCost(
    const std::shared_ptr<protocol::c2s::Ccmd20011>& /*cmd*/) {
  NOT_BUILT();
}

// Takes the base ZVMessage pointer, so a shared pointer to any type publicly derived from it
// converts implicitly.
void SocketMessageCenter::SendCheckCmdToStack(const std::shared_ptr<ZVMessage>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendCheckCmdList() { NOT_BUILT(); }

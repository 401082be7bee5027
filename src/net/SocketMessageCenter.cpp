#include "net/SocketMessageCenter.h"

#include "engine/time/Routine.h"

DESCRIBE(SocketMessageCenter::NetErrData) { FIELDS(heartBeat, timeOut, retryTimes); }

DESCRIBE(SocketMessageCenter::NetErrConf) { FIELDS(jsonNetErr); }

const SocketMessageCenter_NetErrData& SocketMessageCenter_NetErrConf::Data() { NOT_BUILT(); }

DESCRIBE(SocketMessageCenter, Component) {
  PARTS(ShowSocket);
  CONSTANTS(MAX_PRE_TIME, MaxReconnectTime, MaxDiscntTime);
}

SocketMessageCenter* SocketMessageCenter::instance() { NOT_BUILT(); }

void SocketMessageCenter::CreateRequestSocket(const std::string& /*playerId*/,
                                              const std::string& /*playerName*/) {
  NOT_BUILT();
}

void SocketMessageCenter::clearSocket() { NOT_BUILT(); }

void SocketMessageCenter::Destory() { NOT_BUILT(); }

void SocketMessageCenter::SetDisconnect() { NOT_BUILT(); }

void SocketMessageCenter::SetReconnect() { NOT_BUILT(); }

bool SocketMessageCenter::CheckSocketStatus() { NOT_BUILT(); }

void SocketMessageCenter::RegisterScmd(int /*id*/, const ScmdAction& /*action*/) { NOT_BUILT(); }

void SocketMessageCenter::RemoveScmd(int /*id*/) { NOT_BUILT(); }

void SocketMessageCenter::GameDataLoaded() { NOT_BUILT(); }

void SocketMessageCenter::SendLogin(const protocol::c2s::Ccmd10000& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendReconnect() { NOT_BUILT(); }

void SocketMessageCenter::SendJoinGuild() { NOT_BUILT(); }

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

void SocketMessageCenter::SendCheckCmdToStack(const std::shared_ptr<ZVMessage>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::SendCheckCmdList() { NOT_BUILT(); }

void SocketMessageCenter::onWake() { NOT_BUILT(); }

void SocketMessageCenter::onDestroy() { NOT_BUILT(); }

void SocketMessageCenter::onFrame() { NOT_BUILT(); }

void SocketMessageCenter::RegisterCommands() { NOT_BUILT(); }

void SocketMessageCenter::CreateGameSocket(const RefDefs::DlgConnected& /*onConnected*/) {
  NOT_BUILT();
}

bool SocketMessageCenter::chatConnected(ZVChat::ASocket* /*socket*/) { NOT_BUILT(); }

bool SocketMessageCenter::ReconnectConnected(ZVChat::ASocket* /*socket*/) { NOT_BUILT(); }

bool SocketMessageCenter::chatReceivedArguments(const std::shared_ptr<ZVMessage>& /*command*/,
                                                ZVChat::ASocket* /*socket*/) {
  NOT_BUILT();
}

void SocketMessageCenter::chatException(const SocketError& /*error*/, ZVChat::ASocket* /*socket*/) {
  NOT_BUILT();
}

Routine SocketMessageCenter::AsyncRetry() { NOT_BUILT(); }

void SocketMessageCenter::UpdateNormal() { NOT_BUILT(); }

void SocketMessageCenter::Heartbeat() { NOT_BUILT(); }

bool SocketMessageCenter::CheckTimeout() { NOT_BUILT(); }

void SocketMessageCenter::DrawState() { NOT_BUILT(); }

void SocketMessageCenter::NeedRelogin(bool /*result*/) { NOT_BUILT(); }

void SocketMessageCenter::Scmd10001Handler(
    const std::shared_ptr<protocol::s2c::Scmd10001>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10101Handler(
    const std::shared_ptr<protocol::s2c::Scmd10101>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10004Handler(
    const std::shared_ptr<protocol::s2c::Scmd10004>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10006Handler(
    const std::shared_ptr<protocol::s2c::Scmd10006>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10007Handler(
    const std::shared_ptr<protocol::s2c::Scmd10007>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10008Handler(
    const std::shared_ptr<protocol::s2c::Scmd10008>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10011Handler(
    const std::shared_ptr<protocol::s2c::Scmd10011>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10040Handler(
    const std::shared_ptr<protocol::s2c::Scmd10040>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd10051Handler(
    const std::shared_ptr<protocol::s2c::Scmd10051>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11000Handler(
    const std::shared_ptr<protocol::s2c::Scmd11000>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11010Handler(
    const std::shared_ptr<protocol::s2c::Scmd11010>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11001Handler(
    const std::shared_ptr<protocol::s2c::Scmd11001>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11110Handler(
    const std::shared_ptr<protocol::s2c::Scmd11110>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11112Handler(
    const std::shared_ptr<protocol::s2c::Scmd11112>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11114Handler(
    const std::shared_ptr<protocol::s2c::Scmd11114>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11150Handler(
    const std::shared_ptr<protocol::s2c::Scmd11150>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11151Handler(
    const std::shared_ptr<protocol::s2c::Scmd11151>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11152Handler(
    const std::shared_ptr<protocol::s2c::Scmd11152>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11154Handler(
    const std::shared_ptr<protocol::s2c::Scmd11154>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd11200Handler(
    const std::shared_ptr<protocol::s2c::Scmd11200>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd20000Handler(
    const std::shared_ptr<protocol::s2c::Scmd20000>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd30001Handler(
    const std::shared_ptr<protocol::s2c::Scmd30001>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd30020Handler(
    const std::shared_ptr<protocol::s2c::Scmd30020>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31001Handler(
    const std::shared_ptr<protocol::s2c::Scmd31001>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31002Handler(
    const std::shared_ptr<protocol::s2c::Scmd31002>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31003Handler(
    const std::shared_ptr<protocol::s2c::Scmd31003>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31004Handler(
    const std::shared_ptr<protocol::s2c::Scmd31004>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31005Handler(
    const std::shared_ptr<protocol::s2c::Scmd31005>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31006Handler(
    const std::shared_ptr<protocol::s2c::Scmd31006>& /*cmd*/) {
  NOT_BUILT();
}

void SocketMessageCenter::Scmd31007Handler(
    const std::shared_ptr<protocol::s2c::Scmd31007>& /*cmd*/) {
  NOT_BUILT();
}

DESCRIBE_ENUM(SocketMessageCenter::SK_STATUS) {
  MEMBERS(None, request, getServer, gameReady, WaitConnected, gameConnected, normal, error, retry,
          WaitingForReconnecting, reconnected, offline, disconnect, NetworkUnreachable);
}

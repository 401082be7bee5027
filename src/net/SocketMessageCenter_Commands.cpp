/*
 * Covers the incoming half of SocketMessageCenter: registering and removing actions by numeric id,
 * receiving a message, and one handler per server command. chatReceivedArguments takes the common
 * ZVMessage type, while each numbered handler takes a shared pointer to the command type whose
 * number matches its own name. The bodies are NOT_BUILT() alone.
 */
#include "net/SocketMessageCenter.h"

// Pairs an int id with an action, while RemoveScmd takes the id alone, so whoever registers needs
// to keep the id and not the action.
void SocketMessageCenter::RegisterScmd(int /*id*/, const ScmdAction& /*action*/) { NOT_BUILT(); }

void SocketMessageCenter::RemoveScmd(int /*id*/) { NOT_BUILT(); }

void SocketMessageCenter::GameDataLoaded() { NOT_BUILT(); }

void SocketMessageCenter::RegisterCommands() { NOT_BUILT(); }

// The message arrives as the base type. A concrete type such as Scmd30010 derives from ZVMessage,
// so getting from this argument to it takes an explicit pointer cast. There is no return
// statement, so the bool result depends on NOT_BUILT() not falling through.
bool SocketMessageCenter::chatReceivedArguments(const std::shared_ptr<ZVMessage>& /*command*/,
                                                ZVChat::ASocket* /*socket*/) {
  NOT_BUILT();
}

void SocketMessageCenter::NeedRelogin(bool /*result*/) { NOT_BUILT(); }

// First of the numbered handlers. They share one shape: void, with a const reference to a shared
// pointer. The const covers the pointer and not the command, so a handler can't reseat the pointer
// but could alter the command that other holders share.
void SocketMessageCenter::Scmd10001Handler(
    const std::shared_ptr<protocol::s2c::Scmd10001>& /*cmd*/) {
  NOT_BUILT();
}

// The handlers aren't in numeric order: 10101 stands between 10001 and 10004, and 11010 comes
// before 11001. Search by number when looking for one.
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

// The run 11150, 11151, 11152 continues with 11154, so the numbers can't be treated as a gapless
// range.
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

// From here to the end the handlers run without a gap from 31001 to 31007. Since each parameter
// type is distinct, giving a handler another command's pointer type fails to compile unless the
// two types are related.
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

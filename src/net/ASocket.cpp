/*
 * Describes the chat socket's base type and its states, and defines the observer calls, which
 * share an owner as their key.
 */
#include "net/ASocket.h"

namespace ZVChat {

// The state names are listed here, since the enum itself declares no enumerators.
DESCRIBE_ENUM(SK_STATUS) { MEMBERS(idle, connected, disconnected, closed, error); }

DESCRIBE(ASocket) {}

bool ASocket::AttachObserver(const Owner& /*key*/, const RefDefs::DlgConnected& /*onConnected*/,
                             const RefDefs::chatReceivedArguments& /*onReceived*/,
                             const RefDefs::chatException& /*onException*/, bool /*atFront*/) {
  NOT_BUILT();
}

// Takes the same kind of key as AttachObserver, without the callbacks.
bool ASocket::DetachObserver(const Owner& /*key*/) { NOT_BUILT(); }

std::shared_ptr<RefListener> ASocket::GetListener(const Owner& /*key*/) const { NOT_BUILT(); }

void ASocket::ClearUnusedListeners() { NOT_BUILT(); }

void ASocket::DoStatus() { NOT_BUILT(); }

void ASocket::CheckMessageTypeName(const ZVMessage& /*command*/) { NOT_BUILT(); }

}  // namespace ZVChat

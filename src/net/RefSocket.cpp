/*
 * Defines a socket's life from connect through update to close, with listeners kept by owner.
 */
#include "net/RefSocket.h"

DESCRIBE(RefSocket) {}

RefSocket::RefSocket() { NOT_BUILT(); }

void RefSocket::connect(const std::string& /*ip*/, int /*port*/) { NOT_BUILT(); }

void RefSocket::update() { NOT_BUILT(); }

bool RefSocket::Connected() const { NOT_BUILT(); }

// The message is taken by const reference, so the caller keeps ownership of it.
void RefSocket::sendMessage(const ZVMessage& /*command*/) { NOT_BUILT(); }

// It takes the same kinds of argument as ASocket::AttachObserver, though the two types are
// unrelated.
bool RefSocket::AddListener(const Owner& /*key*/, const RefDefs::DlgConnected& /*onConnected*/,
                            const RefDefs::chatReceivedArguments& /*onReceived*/,
                            const RefDefs::chatException& /*onException*/, bool /*isTop*/) {
  NOT_BUILT();
}

bool RefSocket::removeListener(const Owner& /*key*/) { NOT_BUILT(); }

void RefSocket::close() { NOT_BUILT(); }

/*
 * Forwards each call to one ZVSocket, which is created with this object and kept until its end, so
 * no method needs to test for null.
 */
#include "net/link/RefSocket.h"

#include "net/link/ZVSocket.h"

DESCRIBE(RefSocket) {}

RefSocket::RefSocket() : mSocket(std::make_shared<ZVChat::ZVSocket>()) {}

void RefSocket::connect(const std::string& ip, int port) { mSocket->ConnectAsync(ip, port); }

void RefSocket::update() {
  const auto kept = mSocket;  // an observer may drop this one
  kept->Update();
}

bool RefSocket::Connected() const { return mSocket->IsConnected(); }

bool RefSocket::PeerHasGone() const { return mSocket->PeerHasGone(); }

void RefSocket::sendMessage(const ZVMessage& command) { mSocket->SendMessageAsync(command); }

bool RefSocket::AddListener(const Owner& key, const RefDefs::DlgConnected& onConnected,
                            const RefDefs::chatReceivedArguments& onReceived,
                            const RefDefs::chatException& onException, bool isTop) {
  return mSocket->AttachObserver(key, onConnected, onReceived, onException, isTop);
}

// The observer is only marked here. The key becomes free for AddListener once an update has swept
// the list.
bool RefSocket::removeListener(const Owner& key) { return mSocket->DetachObserver(key); }

// The socket object stays, so Connected can still be asked afterwards.
void RefSocket::close() { mSocket->Close(); }

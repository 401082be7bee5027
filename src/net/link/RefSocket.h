// The game's hold on one socket of the TCP link. Others than the link attach their observers here.
#pragma once

#include "net/link/RefDefs.h"

namespace ZVChat {
class ZVSocket;
}

class RefSocket {
 public:
  RefSocket();

  void connect(const std::string& ip, int port);
  void update();  // once per frame
  bool Connected() const;
  bool PeerHasGone() const;  // while it still counts as connected
  void sendMessage(const ZVMessage& command);
  // False when the key has an observer already, or had one until the last update.
  bool AddListener(const Owner& key, const RefDefs::DlgConnected& onConnected,
                   const RefDefs::chatReceivedArguments& onReceived,
                   const RefDefs::chatException& onException, bool isTop = false);
  bool removeListener(const Owner& key);
  void close();

 private:
  std::shared_ptr<ZVChat::ZVSocket> mSocket;
  DESCRIBED(RefSocket)
};

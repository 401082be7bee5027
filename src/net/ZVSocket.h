// The socket of the TCP link. It cuts what comes in into whole commands.
#pragma once

#include "engine/web/TcpSocket.h"
#include "net/ASocket.h"

namespace ZVChat {

class ZVSocket : public ASocket {
 public:
  bool IsConnected() const override;
  void ConnectAsync(const std::string& ip, int port) override;
  void SendMessageAsync(const ZVMessage& command) override;
  void Update() override;
  void Close() override;

 private:
  void DeliverError();
  void DeliverCommands();

  TcpSocket socket_;
  std::string received_;  // that is no whole command yet
  DESCRIBED(ZVSocket)
};

}  // namespace ZVChat

// The socket of the TCP link. It cuts what comes in into whole commands.
#pragma once

#include <deque>

#include "engine/web/TcpSocket.h"
#include "net/link/ASocket.h"

namespace ZVChat {

class ZVSocket : public ASocket {
 public:
  bool IsConnected() const override;
  // The server has ended the link. That alone does not end it here: heartbeats stay unanswered.
  bool PeerHasGone() const { return peerHasGone_; }
  void ConnectAsync(const std::string& ip, int port) override;
  void SendMessageAsync(const ZVMessage& command) override;
  void Update() override;
  void Close() override;

 private:
  void TakeNews();
  void DeliverError();
  void DeliverCommands();
  std::vector<std::string> CutFrames(std::optional<int>& wrongLength);
  void QueueError(const SocketError& error);

  static constexpr int cShortestFrame = 6, cLongestFrame = 16 << 20;

  TcpSocket socket_;
  std::deque<SocketError> mErrors;  // the oldest first
  std::string received_;            // that is no whole command yet
  bool wasConnected_ = false, peerHasGone_ = false;
  DESCRIBED(ZVSocket)
};

}  // namespace ZVChat

// A TCP link to a game server. Worker threads look up, connect, receive and send; no call here
// waits. The main thread takes what has come in, cuts it into messages and hears of errors, each
// when it likes.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/lang/Delegate.h"

struct SocketError {
  std::string message;
  int code = 0;       // the same on every system: "would block" is 10035
  std::string name;   // "ConnectionRefused"
  std::string place;  // "connectCallback", "receiveCallback", "sendMessage", "sendCallback",
                      // "CheckConnected", "close"
};

struct HostAddress {
  std::string text;  // "127.0.0.1", "::1"
  bool ipv6 = false;
};

class TcpSocket {
 public:
  TcpSocket();
  ~TcpSocket();  // closes
  TcpSocket(const TcpSocket&) = delete;

  // All addresses of a host name or address literal, between two frames. An unknown name is an
  // error and calls nobody.
  using Found = Delegate<void(const std::vector<HostAddress>& addresses)>;
  void lookup(const std::string& host, Found found);
  void connect(const std::string& address, int port);

  // From the moment the link stands until it is closed here or fails. A peer that goes away leaves
  // it standing: then nothing more comes, and a later send fails.
  bool connected() const;
  bool peerClosed() const;
  // Asks the system whether the link still stands; if not, that is an error.
  bool check();

  // Sends whole messages in the order of the calls.
  void send(std::string bytes);
  // What has come in since the last call. Reading pauses while too much waits here.
  std::string receive();
  std::optional<SocketError> nextError();  // oldest first
  void close();                            // for good: a new link needs a new socket

 private:
  struct Link;
  std::shared_ptr<Link> link_;
};

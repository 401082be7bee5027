// A TCP link to a game server. A worker thread looks the host up, connects, receives and sends; no
// call here waits. The main thread takes what has come in and cuts it into messages, and hears of
// errors, when it likes.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

struct HostAddress {
  std::string text;  // "127.0.0.1", "::1"
  bool ipv6 = false;
};

struct SocketError {
  std::string message;
  int code = 0;       // the same on every system: "would block" is 10035
  std::string name;   // "ConnectionRefused"
  std::string place;  // "connectCallback", "receiveCallback", "sendMessage" or "sendCallback"
};

class TcpSocket {
 public:
  TcpSocket();
  ~TcpSocket();  // closes
  TcpSocket(const TcpSocket&) = delete;

  // Looks up all addresses of a host name or address literal and connects to the one that `choose`
  // gives the text of. That runs on the worker thread; an empty text is an error.
  using Choose = std::string (*)(const std::vector<HostAddress>& addresses);
  void connect(const std::string& host, int port, Choose choose);

  // From the moment the link stands until it is closed here or fails. A peer that goes away leaves
  // it standing: nothing more comes then, and a later send fails.
  bool connected() const;
  bool peerClosed() const;

  void send(std::string message);          // whole, and in the order of the calls
  std::string receive();                   // all that has come in since the last call
  std::optional<SocketError> nextError();  // the oldest that was not asked for yet
  void close();                            // for good: a new link needs a new socket

  // Whether any socket is about to connect, or has sent something within the last second and
  // received nothing since.
  static bool awaitsAnswer();

 private:
  struct Link;
  std::shared_ptr<Link> link_;
};

// What a changed game or another program can do, beside a running server program.
#pragma once

#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/fsuid.h>
#include <sys/socket.h>
#include <sys/time.h>
#include <unistd.h>

#include "engine/store/Json.h"
#include "tests/backend/RunningBackend.h"

// A program that speaks to a port as it likes; `account` is whose it is.
class Link {
 public:
  explicit Link(int port, uid_t account = geteuid()) {
    setfsuid(account);
    socket_ = socket(AF_INET, SOCK_STREAM, 0);
    setfsuid(geteuid());
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_port = htons(static_cast<std::uint16_t>(port));
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    const timeval patience{2, 0};
    setsockopt(socket_, SOL_SOCKET, SO_RCVTIMEO, &patience, sizeof(patience));
    EXPECT_EQ(connect(socket_, reinterpret_cast<const sockaddr*>(&address), sizeof(address)), 0);
  }
  ~Link() { close(socket_); }
  Link(const Link&) = delete;

  void send(const std::string& bytes) const {
    EXPECT_EQ(::send(socket_, bytes.data(), bytes.size(), MSG_NOSIGNAL), std::ssize(bytes));
  }
  std::string receive() const {  // empty when nothing comes
    std::string bytes(65536, '\0');
    bytes.resize(std::max<ssize_t>(0, recv(socket_, bytes.data(), bytes.size(), 0)));
    return bytes;
  }
  bool hasEnded() const {
    char byte = 0;
    return recv(socket_, &byte, 1, 0) == 0;
  }
  // A command of the game server. Gives the fields of the answer.
  std::string ask(int id, const std::string& fields) const {
    send(number(static_cast<int>(fields.size()) + 6, 4) + number(id, 2) + fields);
    const std::string answer = receive();
    return answer.size() < 6 ? "" : answer.substr(6);
  }
  static std::string number(int value, int bytes) {
    std::string text;
    while (bytes-- > 0) text += static_cast<char>(value >> 8 * bytes);
    return text;
  }
  static std::string text(const std::string& value) {
    return number(static_cast<int>(value.size()), 2) + value;
  }

 private:
  int socket_ = 0;
};

inline int code(const ValueMap& reply) { return reply.get("code").as<int>(); }

inline int socketPort(const RunningBackend& backend) {
  const auto web = RunningBackend::finish(WebRequest::post(backend.address(), ""));
  return json::read(web->text()).map()->get("socketPort").as<int>();
}

// What observers of a socket are called with, and the names of the link's settings.
#pragma once

struct SocketError;
struct ZVMessage;
namespace ZVChat {
class ASocket;
}

struct RefDefs {
  // Both pass the event on to the next observer with true.
  using DlgConnected = Delegate<bool(ZVChat::ASocket* socket)>;
  using chatReceivedArguments =
      Delegate<bool(const std::shared_ptr<ZVMessage>& command, ZVChat::ASocket* socket)>;
  using chatException = Delegate<void(const SocketError& error, ZVChat::ASocket* socket)>;

  static constexpr const char* F_REQUEST_SERVER = "REQUEST_SERVER";
  static constexpr const char* F_REQUEST_PORT = "REQUEST_PORT";
  static constexpr const char* F_GAME_SERVER = "GAME_SERVER";
  static constexpr const char* F_GAME_PORT = "GAME_PORT";
  static constexpr const char* F_usedPackSize = "usedPackSize";
};

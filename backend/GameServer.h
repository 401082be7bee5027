// The game server on TCP. It keeps a link to every player who plays, tells them what is new, passes
// their chat on, and keeps an account of their gold and food from the changes that the game
// reports.
#pragma once

#include "backend/Frames.h"

class GameServer {
 public:
  struct Speaker {
    std::string name;
    int experience = 0, vip = 0, banner = 0;
    std::string allianceId = {}, allianceName = {};
  };
  // What it asks the backend. The calls come from a thread of its own.
  struct Backend {
    // A number for the login with which he plays; 0 for everybody else.
    std::function<int(const std::string& player)> login;
    std::function<std::pair<int, int>(const std::string& player)> goldAndFood;
    // The player as he is now; without it he is as his game has told.
    std::function<Speaker(const std::string& player)> speaker = nullptr;
    // Gives how many horns of that kind are left, and -1 when there was none.
    std::function<int(const std::string& player, int kind)> blowHorn = [](auto&, int) { return 0; };
    // The last broadcasts to the world, from before this server began; and where they are kept.
    std::vector<Frame> broadcasts = {};
    std::function<void(const std::vector<Frame>&)> keepBroadcasts = [](auto&) {};
    // Of games with the older chat: what the player's alliance has said, and a line of his own.
    std::function<std::vector<Frame>(const std::string& player)> heard = [](auto&) {
      return std::vector<Frame>();
    };
    std::function<void(const std::string& player, const std::string& line)> say = [](auto&, auto&) {
    };
    // The account of this machine whose program is at the other end of a link, by the ports of both
    // ends, and the one that a player has logged in from. Everybody else can know his number, too.
    std::function<int(int itsPort, int ownPort)> accountAt = [](int, int) { return 0; };
    std::function<int(const std::string& player)> accountOf = [](auto&) { return 0; };
    std::function<double()> now = [] { return double(std::time(nullptr)); };  // seconds since 1970
  };

  // `sizes`: whether records in lists carry their size, as the game is configured.
  explicit GameServer(Backend backend, bool sizes = false);
  ~GameServer();

  int port() const;  // on 127.0.0.1

  // To one player, or to all. Who plays but has no link gets it with his next one.
  void send(const Frame& command, const std::string& player = "");
  // He has logged in and knows everything up to now: what waits for his link is old.
  void forgetFor(const std::string& player);
  void hangUp();  // ends all links, as a restart does

  // Makes it answer badly from now on:
  //
  //   late [seconds 7]   answers after that time
  //   silent             answers nothing
  //   cut                ends the link in the middle of a command
  //   garbled            changes the bytes of the fields
  //   length [is -1]     tells this length instead of the right one
  //   gone               ends all links, and new ones at once
  //   well               stops all that
  //
  // "only 10006" spares all commands but that one. False when the words make no sense.
  bool misbehave(const std::string& words);

 private:
  class Links;
  std::unique_ptr<Links> links_;
};

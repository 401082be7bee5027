// What all peers share: where they are, who is logged in, and the players. Lock the mutex while
// using it; every request comes on a thread of its own.
#pragma once

#include <filesystem>

#include "backend/Frames.h"
#include "backend/Players.h"

class GameServer;

struct Server {
  // `game` is the folder of the sample game data, `data` that of what this server keeps.
  Server(std::string game, std::string data, bool developers);

  std::string address(std::string_view path) const;  // of this web server
  // Files of the sample data, or such as "assets/data/LevelSaveData.json", which come with the
  // game; none when one is missing. Throws when it is there and cannot be read, as with too many
  // open files: nobody may take that for an empty one.
  std::optional<std::string> sampleText(const std::string& name) const;
  json sample(const std::string& name) const;

  // A session is what the game proves itself with after its login. A new one ends the last one of
  // that player.
  struct Session {
    std::string u;
    int t = 0;
    double lastSeen = 0;
    std::vector<std::string> former = {};  // u of the last sessions before it
    int account = -1;                      // of this machine: whose program has logged in
    int asked = 0;                         // when, by its game's clock: it may arrive twice
  };
  Session logIn(const std::string& player, int asked);
  std::string playerOf(const Session& session);        // empty when it has ended
  std::string playerWith(const std::string& u) const;  // the same, but he is not heard of by that
  bool wasReplaced(const std::string& u) const;        // by a later login of the same player
  bool isLoggedIn(const std::string& player) const { return sessions_.contains(player); }
  int loginOf(const std::string& player) const;    // differs from login to login; 0 unless he plays
  int accountOf(const std::string& player) const;  // of this machine, while he is logged in
  // Heard of within the last minutes. Who has left may come back with the same session.
  bool isPlaying(const std::string& player) const;
  double secondsAway(const std::string& player);  // 0 while he plays
  void leave(const std::string& player);          // also an attack of his

  // One player at a time attacks another, who is away and must wait outside until then.
  struct Attack {
    std::string attacker;
    double end = 0;  // at the latest
  };
  void beginAttack(const std::string& attacker, const std::string& defender, int seconds);
  void endAttack(const std::string& attacker);
  const Attack* attackOn(const std::string& defender) const;  // none when there is none

  const std::string game, data;
  const bool developers;  // takes their requests
  std::mutex mutex;
  Players players;
  int port = 0;        // of this web server
  int socketPort = 0;  // of the game server on TCP; 0 without one
  // Keeps what these change, or none of it when they fail. Nobody hears of it before.
  void keep(const std::function<void()>& changes);
  // Through the game server, to a player who plays; to all of them without one. It reaches him
  // once, also when he has no link at the moment.
  void push(const Frame& command, const std::string& player);
  // What was pushed so far is part of what his login has told him.
  void forgetPushed(const std::string& player);
  GameServer* games = nullptr;  // none until it runs

 private:
  void noteSeen(const std::string& player);
  void whenKept(const std::function<void()>& tell);

  struct Sample {
    std::filesystem::file_time_type written;
    json content;
  };
  mutable std::mutex samplesMutex_;
  mutable std::map<std::string, Sample> samples_;  // files that were read, by their names
  std::map<std::string, Session> sessions_;        // by player
  std::map<std::string, Attack> attacks_;          // by defender
  int keeping_ = 0;                                // batches keep what their parts keep
  std::vector<std::function<void()>> untold_;      // until then
};

// A base that is drawn as text, as {"map": [buildings]}. What it throws names the file.
json planIn(const std::string& file);

// Seconds since 1970. It never goes back, whatever happens to the clock of this computer: players
// have lived through that time, and their records tell of it.
double now();
void moveClock(int seconds);
int today();  // days since then

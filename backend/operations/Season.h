// A championship as one player sees it: 32 players in a bracket, all others of the computer. It
// goes through its rounds by the clock, from the moment when the player first looks at it;
// championships.json tells how long they last. Only how the player's own battles went is kept.
#pragma once

#include "backend/operations/Endings.h"

class Season {
 public:
  enum Round { Qualifiers = 1, FirstRound = 2, Champion = 7 };
  enum Status { Prepare = 0, Battle = 1, Results = 3, Over = 10 };

  // "players" or "pets". Sends the prizes, and begins a new one when the last is over; who only
  // wants to know how it ended lets it stay.
  enum WhenOver { GoesOn, Stays };
  Season(Call& call, const std::string& kind, WhenOver whenOver = GoesOn);
  static bool isKnown(Call& call, const std::string& kind);  // to the player

  // Seconds since 1970. Battles keep it as their round, since no other season has the same.
  int roundBegin() const { return beginOf(round_); }
  json board() const;        // the season, the bracket up to this round, and who is in it
  json qualifiers() const;   // all who have fought, the best first
  json lastBest() const;     // of the last season that is over; nobody in the first one
  json ownPosition() const;  // in this round; none when the player is out
  const json& player(const std::string& uid) const;

  // The opponent of this round, while there is fighting; in the qualifiers another one each time.
  const json& opponent() const;
  void needAttack();  // refuses when none is left
  void countAttack();
  json buyAttack();  // gives the reply
  // How it went. Better attacks take the place of worse ones.
  void keep(const json& fight);
  static json fight(int star, int rate, int secondsLeft, std::int64_t end);

 private:
  int setting(const char* name) const { return plan_[name]; }
  int roundTime() const { return setting("prepare") + setting("battle") + setting("results"); }
  int beginOf(int round) const;   // seconds since 1970
  Ending endOf(int round) const;  // of the fighting
  void begin();
  void look(const json& others);
  void tellTime();
  void listPlayers(const json& others);
  void playRounds();
  void sendPrizes();
  json& own();  // what is kept of this round
  json fightOf(int player, int round) const;
  json best() const;

  Call& call_;
  json plan_;
  json& kept_;
  int round_ = 0, status_ = 0, end_ = 0;  // of the status
  std::vector<json> players_;             // the caller first
  std::vector<json> positions_;           // of all rounds up to this one
};

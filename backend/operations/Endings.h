// Wars, rounds, raids and weeks end at a time, whoever plays then. One rule holds for all of them:
// nobody begins anything new any more, but what has begun goes on and counts. When nobody can still
// be fighting, the result is final; it is settled once, and everybody who took part finds what he
// has won in his mail, wherever he is by then.
#pragma once

#include "backend/Operations.h"

struct Ending {
  double closes = 0;   // for those who come now
  double results = 0;  // seconds until the last battles have ended, too

  bool isOpen() const { return now() < closes; }
  bool isFinal() const { return now() >= closes + results; }
};

// One part of many: a player who is paid, or a war. When it fails, the log says so and the others
// go on. Whoever is paid is marked before: what fails in the middle does not come twice.
void settleApart(std::string_view what, const std::function<void()>& part);

// All that has become final since somebody last asked, for all players.
void settleEndings(Call& call);
// The parts of it, each beside what it is about.
void settleAllianceWars(Call& call);
void settleOlderWars(Call& call);
void settleRaids(Call& call);
void settleWeek(Call& call);

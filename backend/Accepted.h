// What games tell of each thing that is kept: which fields, of which kind, and within which bounds.
// Whatever else comes is left out before it reaches a record, where other games and operations
// would come upon it. The tables in Accepted.cpp follow what the game writes, as in
// src/game/layouts/LayoutEntry.cpp and src/api/player/PlayerChanges.cpp: a new field there needs
// its line here.
#pragma once

#include "backend/Players.h"

namespace accepted {

struct Field {
  const char* name;
  std::function<json(const json& told)> read;  // as it is kept; null when no game tells that
  bool isNeeded = false;
};
using Thing = std::vector<Field>;

extern const Thing role, hero, spell;
extern const Thing troops, training, building;
extern const Thing achievement, mission, purchase;
extern const Thing place;                             // of a building in a layout
extern const Thing pet;                               // in a line-up
extern const Thing loot, result, outcome, tombstone;  // of a battle

constexpr std::size_t kindsOfTroops = 200;  // in one place, with their levels

}  // namespace accepted

// Refuses what lacks a field that is needed, or has one of another kind.
json accept(const accepted::Thing& thing, const json& told);
json acceptAll(const accepted::Thing& thing, const json& list, std::size_t most);
// What replays need is kept as it comes. Null when a battle takes too much for it: that one counts
// without a replay.
json acceptReplay(json log);

/*
 * Finds the cells where a hero may stand near a building, picks one of them, and restarts a hero
 * under another state machine.
 */
#include "battle/hero_posts/HeroPost.h"

#include "game/QELUtility.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELRandom.h"
#include "game/objects/QELStateMachine.h"
#include "game/objects/RandomManager.h"

namespace heroPost {

std::vector<MapPos> cellsAround(const MapPos& leftTop) {
  constexpr int range = 2, last = MapManager::MAP_SIZE - 1;
  const auto paths = AStarPath::instance();
  std::vector<MapPos> cells;
  for (int i = -range; i <= range; ++i) {
    for (int j = -range; j <= range; ++j) {
      const MapPos lot = leftTop + MapPos{i, j};
      // The square is 5 by 5 lots, cut off at the map's edge: around (0, 0) only 9 of 25 remain.
      if (lot.x < 0 || lot.y < 0 || lot.x > last || lot.y > last) continue;
      for (const MapPos& cell : QELUtility::ConvertMacroToMicro(lot)) {
        if (paths->IsWalkable(cell)) cells.push_back(cell);
      }
    }
  }
  return cells;
}

MapPos choose(const std::vector<MapPos>& cells, const Hero* hero, const MapPos& otherwise) {
  if (cells.empty()) return otherwise;
  const auto count = static_cast<int>(cells.size());
  // Without a hero, 25 cells give index 12.
  return cells[hero ? RandomManager::instance()->Get(hero->uID).Rand(count) : count / 2];
}

void restart(Hero& hero, QELStateMachine* machine, QELStateID state) {
  MessageRouter& router = *MessageRouter::instance();
  hero.SetStateMachine(machine);
  // Messages delayed for the old machine must not reach the new one, so they go before the state
  // is set and Enter is sent.
  router.RemoveDelayedMessage(hero.uID);
  hero.State(state);
  router.SendMessage(MSG_RESERVED_Enter, hero.uID, hero.uID, 0);
}

}  // namespace heroPost

/*
 * Picks the walls of the active scene that have the required level, then sets them alight one
 * diagonal after another in a routine. The routine reads the member list at each turn, so a later
 * SetWalls also changes what a running wave still reaches.
 */
#include "base_ui/simulators/BalefireOfWallManager.h"

#include "base/scene/HomeBase.h"
#include "base/walls_and_items/Wall.h"
#include "engine/time/Routine.h"
#include "game/QELUtility.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace QuvUI {

DESCRIBE(BalefireOfWallManager, Component) { PARTS(duration, lastScale, torchDuration); }

void BalefireOfWallManager::RunBalefires(int requiredLv, float dt, float scale) {
  SetWalls(requiredLv);
  run(RunDiagonals(dt, scale));
}

void BalefireOfWallManager::SetWalls(int requiredLv) {
  mWalls.clear();
  for (const auto& [uid, object] : QELCamera::ActiveScene()->Walls()) {
    auto* const wall = dynamic_cast<Wall*>(object.get());
    if (wall && wall->level() >= requiredLv) mWalls.push_back(wall);
  }
}

void BalefireOfWallManager::ShowWallTorches(float duration) {
  for (const Ref<Wall>& wall : mWalls) {
    if (wall) wall->StartTorch(duration);
  }
}

Routine BalefireOfWallManager::RunDiagonals(float delay, float lastScale) {
  // Cells with the same x + y burn together: (3, 4) and (5, 2) both on turn 7. The largest sum on
  // the map is 2 * MAP_SIZE - 2, so no diagonal is left out.
  for (int turn = 0; turn < 2 * MapManager::MAP_SIZE; ++turn) {
    bool burns = false;
    for (const Ref<Wall>& wall : mWalls) {
      const MapPos cell = wall ? wall->BuildingRect().leftTop : MapPos::Null();
      if (cell.x + cell.y == turn) burns |= wall->StartBalefire(delay, lastScale);
    }
    // Only a diagonal where something caught fire takes the full delay; the others pass in a
    // frame.
    co_await (burns ? seconds(delay) : endOfFrame());
  }
}

}  // namespace QuvUI

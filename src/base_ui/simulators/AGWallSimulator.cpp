/*
 * Searches for closed rings in a grid of walls by walking depth-first from one wall to its side
 * neighbours. Each wall reached is added to a result list that the whole recursion shares and that
 * also serves as the set of visited walls. Meeting the first wall again by another way than
 * straight back closes a ring, which goes to the log.
 */
#include "base_ui/simulators/AGWallSimulator.h"

#include "base/walls_and_items/Wall.h"
#include "core/logs/ZVGdb.h"

namespace ZVTools {

DESCRIBE(AGWallSimulator, ASimulator) {}

DESCRIBE_ENUM(AGWallSimulator::AGSK) { MEMBERS(None, Idle, Selected, Done); }

DESCRIBE(AGWallSimulator::AGWallData) { FIELDS(data, pre, state, ckWalls); }

void AGWallSimulator::AGWallData::Clear() {
  state = AGSK::None;
  pre = nullptr;
  ckWalls.clear();
}

bool AGWallSimulator::IsValidWallExist(const WallList& srcLst, Wall* w) {
  // Compares by identity against the whole list, so the cost grows with each wall found. Null and
  // destroyed walls are refused.
  return w && w->State() != STATE_Destroy && w->State() != STATE_ReplayDestroy &&
         std::ranges::none_of(srcLst, [&](const auto& known) { return known->data == w; });
}

bool AGWallSimulator::CircleDatas(const std::vector<Ref<Wall>>& maps, WallList& rcWalls,
                                  Wall* first, Wall* curWall,
                                  const std::shared_ptr<AGWallData>& preData, int MaxX, int MaxY) {
  const auto here = std::make_shared<AGWallData>();
  here->data = curWall;
  here->state = AGSK::Selected;
  // The wall it came from counts as checked; otherwise the second wall would step straight back to
  // the first and report a ring.
  if (preData) here->ckWalls.push_back(preData->data);
  // Must be listed before the recursion, or two neighbours would visit each other endlessly.
  rcWalls.push_back(here);
  for (const MapPos& step : sDirs) {
    const MapPos cell = curWall->BuildingRect().leftTop + step;
    if (cell.x < 0 || cell.x >= MaxX || cell.y < 0 || cell.y >= MaxY) continue;
    // Row by row: with MaxX 10, cell (3, 2) is entry 23. A list shorter than MaxX * MaxY makes
    // at() throw.
    const Ref<Wall> next = maps.at(std::size_t(cell.x + cell.y * MaxX));
    if (!next || std::ranges::count(here->ckWalls, next) > 0) continue;
    if (IsValidWallExist(rcWalls, next)) {
      here->ckWalls.push_back(next);
      // In a 2x2 block from (0, 0) the walk goes (1, 0), (1, 1), (0, 1), and there finds (0, 0)
      // above it.
      CircleDatas(maps, rcWalls, first, next, here, MaxX, MaxY);
    } else if (next == first) {
      ZVGdb::E(fmt::format("Found ({}, {})", cell.x, cell.y));
    }
  }
  return false;
}

}  // namespace ZVTools

/*
 * Keeps a state and a building id for the cells that units walk on, and runs the shared search
 * over them. UpdateGraph changes the cells, and the searches and the questions about free cells
 * read them. A found way is stored as world positions from start to target, and stays until the
 * next success or longer if later searches fail, so it should be read only right after FOUND.
 */
#include "game/map/AStarPathMicro.h"

#include "core/logs/ZVGdb.h"
#include "game/QELUtility.h"
#include "game/objects/QELAvatar.h"

using ZVTools::ZVGdb;

DESCRIBE(TileUnit) { FIELDS(tileState, objectID); }

DESCRIBE(WalkableSurround) { FIELDS(pos, dis); }

DESCRIBE(AStarPathMicro, AStarPathBase) {}

void AStarPathMicro::onWake() {
  width = height = GRID_SIZE;
  AStarPathBase::onWake();
}

void AStarPathMicro::Clear() {
  AStarPathBase::Clear();
  mWalkAblity.assign(GRID_SIZE * GRID_SIZE, {});
}

static std::string PlaceText(const MapPos& cell) {
  const Vec3 place = QELUtility::MapPosToWorldPos(cell, OT_Avatar);
  return fmt::format("({:.1f}, {:.1f}, {:.1f})", place.x, place.y, place.z);
}

AStarPathBase::AStarResult AStarPathMicro::FindPath(const MapPos& start, const MapPos& target,
                                                    QELAvatar* avatar) {
  // Unlike on the coarse grid, a start equal to the target counts as no way here.
  if (!CheckBorder(start) || !CheckBorder(target) || start == target) {
    return AStarResult::NONEXISTENT;
  }
  // Turns down a target with no walkable cell on or around it before a search is spent on it.
  // Walls are excepted because they can be crossed.
  if (!CanBeArrive(target) && TileOf(target).objectID != BID_Wall) {
    ZVGdb::L(PlaceText(target));
    return AStarResult::NONEXISTENT;
  }
  if (Search(start, target) != AStarResult::FOUND) {
    const std::string unit =
        avatar ? fmt::format("avt={}, id={};", avatar->name(), avatar->uID) : std::string();
    ZVGdb::E(fmt::format("{}path not found! start pos is {} end pos is {}", unit, PlaceText(start),
                         PlaceText(target)));
    return AStarResult::NONEXISTENT;
  }
  // Collected from the target backwards and then reversed. Both ends are included, so three steps
  // give four points.
  mPathList.assign(1, QELUtility::MapPosToWorldPos(target, OT_Avatar));
  for (MapPos cell = target; cell != start;) {
    cell = Parent(cell);
    mPathList.push_back(QELUtility::MapPosToWorldPos(cell, OT_Avatar));
  }
  std::ranges::reverse(mPathList);
  return AStarResult::FOUND;
}

void AStarPathMicro::UpdateGraph(const MapRect& rect, int objectID, bool newOperate) {
  const QELObjectID id = QELObjectID(objectID);
  if (!CheckBorder(rect)) {
    Log::error("{} is out of border in AStarPathMicro!", enumText(id));
    return;
  }
  // Freed cells must lose the id too, since CanEnter and ExtraCost know a wall by its id alone.
  const TileUnit tile =
      newOperate ? TileUnit{TileState::UNWALKABLE, id} : TileUnit{TileState::WALKABLE, ID_None};
  for (int y = rect.leftTop.y; y < rect.leftTop.y + rect.height; ++y) {
    // Fills one row at a time. A rectangle at (4,2), 3 wide and 2 high, covers the indices 268 to
    // 270 and 400 to 402.
    std::fill_n(mWalkAblity.begin() + y * GRID_SIZE + rect.leftTop.x, rect.width, tile);
  }
}

bool AStarPathMicro::CheckBorder(const MapRect& rect) {
  return rect.leftTop.x >= 0 && rect.width <= GRID_SIZE - rect.leftTop.x && rect.leftTop.y >= 0 &&
         rect.height <= GRID_SIZE - rect.leftTop.y;
}

bool AStarPathMicro::CanBeArrive(const MapPos& pos) const {
  for (int x = -1; x <= 1; ++x) {
    for (int y = -1; y <= 1; ++y) {
      if (IsWalkable(pos + MapPos{x, y})) return true;
    }
  }
  return false;
}

void AStarPathMicro::SearchWalkableSurround(Direct direct, const MapPos& pos,
                                            std::vector<WalkableSurround>& list) const {
  static constexpr int stepX[] = {0, 0, 0, -1, 1}, stepY[] = {0, -1, 1, 0, 0};  // by direction
  const MapPos step{stepX[int(direct)], stepY[int(direct)]};
  // Without a direction the step is zero, and the loop below would never leave an unwalkable cell.
  if (direct == Direct::None) return;
  int passed = 0;
  // The starting cell itself is not tested. A walkable neighbour has distance 0; two blocked cells
  // before a free one give 2.
  for (MapPos cell = pos + step; CheckBorder(cell); cell = cell + step, ++passed) {
    if (!IsWalkable(cell)) continue;
    list.push_back({cell, passed});
    return;
  }
}

MapPos AStarPathMicro::GetWalkableSurround(const MapPos& pos) const {
  std::vector<WalkableSurround> found;
  for (const Direct direct : {Direct::Left, Direct::Right, Direct::Up, Direct::Down}) {
    SearchWalkableSurround(direct, pos, found);
  }
  if (found.empty()) return pos;
  // On a tie the order of the directions above decides: with Left at 2 and both Right and Up at 1,
  // Right wins.
  stableSort(found, [](const auto& a, const auto& b) { return SortWalkableSurround(a, b) < 0; });
  return found.front().pos;
}

MapPos AStarPathMicro::GetWalkableSurroundRight(const MapPos& pos) const {
  std::vector<WalkableSurround> found;
  SearchWalkableSurround(Direct::Right, pos, found);
  return found.empty() ? pos : found.front().pos;
}

int AStarPathMicro::SortWalkableSurround(const WalkableSurround& a, const WalkableSurround& b) {
  return a.dis < b.dis ? -1 : 1;
}

bool AStarPathMicro::CanEnter(int x, int y, const MapPos& target) const {
  const TileUnit& tile = TileOf({x, y});
  // The target can be entered even when a building covers it, so a way can end at a covered cell.
  return tile.tileState == TileState::WALKABLE || tile.objectID == BID_Wall || target.Equals(x, y);
}

int AStarPathMicro::ExtraCost(int x, int y) const {
  return TileOf({x, y}).objectID == BID_Wall ? WallCost(WALL_COST) : 0;
}

/*
 * Turns a request into a list of world positions. For a target, a search over the building grid
 * gives a chain of cells, the cheapest chain wins, and it is then turned into points, smoothed,
 * stored under the unit's id and announced by a message. Chains run from the target back to the
 * unit, so index 0 is the far end and the last index is where the unit stands. A new search
 * overwrites the costs and parents of the one before, so they are copied out at once.
 */
#include "game/map/AStarPathMacro.h"

#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/NPC.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPathMicro.h"
#include "game/map/GridLine.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(PathInfo) { FIELDS(cost, target, pathList, targetPos); }

DESCRIBE(AStarPathMacro, AStarPathBase) {}

// Two grids are in use, and the object type picks one: OT_Avatar the fine cells for units,
// OT_Building the coarse cells of this search.
static MapPos WalkingCell(Vec3 place) { return QELUtility::WorldPosToMapPos(place, OT_Avatar); }

static Vec3 Centre(const MapPos& cell) { return QELUtility::MapPosToWorldPos(cell, OT_Building); }

void AStarPathMacro::onWake() {
  // The size comes first because the base's onWake calls Clear, which allocates width times height
  // tiles.
  width = height = MapManager::MAP_SIZE;
  mMicroPathFinder = get<AStarPathMicro>();
  mMap = MapManager::instance();
  AStarPathBase::onWake();
}

void AStarPathMacro::Clear() {
  AStarPathBase::Clear();
  mPathBank.clear();
  if (mMicroPathFinder) mMicroPathFinder->Clear();
}

AStarPathBase::AStarResult AStarPathMacro::FindPath(const MapPos& start, const MapPos& target,
                                                    QELAvatar* /*avatar*/) {
  if (!MapManager::CheckMapBorder(start) || !MapManager::CheckMapBorder(target)) {
    return AStarResult::NONEXISTENT;
  }
  // A start equal to the target is found without a search, so Cost and Parent then hold nothing
  // about it and AddWay must not read them.
  return start == target ? AStarResult::FOUND : Search(start, target);
}

void AStarPathMacro::FindPath(QELAvatar* avatar, const std::vector<Ref<QELObject>>& targets) {
  // A request may have waited for some steps. A unit that no longer seeks gets neither a path nor
  // a message.
  if (!avatar || avatar->State() != STATE_Seek) return;
  // WallCost reads this during the searches on both grids, so it must be set before the first of
  // them.
  mAvatar() = avatar;
  auto* const army = dynamic_cast<Army*>(avatar);
  std::vector<PathInfo> ways;
  for (const Ref<QELObject>& target : targets) {
    if (!target || target->State() == STATE_Destroy) continue;
    MapPos targetPos = MapPos::Null();
    Vec3 attackPos;
    if (army) {
      // Outside the LowLimitSceneManager scene targetPos stays null, and EndOfWalk later asks the
      // target itself where to stand.
      attackPos = target->GetAttackPosition(avatar, MapPos::Null());
      if (QELCamera::ActiveScene<LowLimitSceneManager>()) targetPos = WalkingCell(attackPos);
    } else if (auto* building = dynamic_cast<QELBuilding*>(target.get())) {
      targetPos = building->GetBuildPosition(avatar->objectID);
      attackPos = QELUtility::MapPosToWorldPos(targetPos, OT_Avatar);
    } else {
      continue;  // villagers go to buildings only
    }
    // A target without a way adds nothing to the list, so the result needs no check here.
    AddWay(ways, avatar, target, attackPos, targetPos);
  }
  if (ways.empty()) {
    if (!army || !army->friend_()) return;
    ZVTools::ZVGdb::W(fmt::format("{}pathInfoList.Count == 0 in AStarPathMacro", avatar->uID));
    MessageRouter::instance()->SendSetStateMessage(STATE_Seek, avatar->uID, avatar->uID, 0);
    return;
  }
  stableSort(ways, [](const auto& a, const auto& b) { return SortPathCompare(a, b) < 0; });
  // The best way may lead to another target than the unit had, or to a wall that StopAtWall put in
  // its place.
  if (ways[0].target != avatar->target()) avatar->RelocateTarget(ways[0].target);
  Deliver(avatar, ways[0]);
}

void AStarPathMacro::FindPath(QELAvatar* avatar, Vec3 position) {
  if (!avatar || avatar->State() != STATE_Seek) return;
  mAvatar() = avatar;
  std::vector<PathInfo> ways;
  if (!AddWay(ways, avatar, nullptr, position, WalkingCell(position))) return;
  // The way started without a target, so one can be here only if StopAtWall has set a wall.
  if (ways[0].target && ways[0].target != avatar->target()) {
    avatar->RelocateTarget(ways[0].target);
  }
  Deliver(avatar, ways[0]);
}

// False when no way leads there.
bool AStarPathMacro::AddWay(std::vector<PathInfo>& ways, QELAvatar* avatar, QELObject* target,
                            Vec3 attackPos, const MapPos& targetPos) {
  const MapPos start = QELUtility::WorldPosToMapPos(avatar->SearchPos(), OT_Building);
  const MapPos end = QELUtility::WorldPosToMapPos(attackPos, OT_Building);
  if (FindPath(start, end, avatar) != AStarResult::FOUND) return false;
  PathInfo way{0, target, {end}, targetPos};
  if (start == end) {
    // The cell is entered twice so that the list has both a beginning and an end. Walk then still
    // starts at the unit's own position.
    way.pathList.push_back(start);
  } else {
    way.cost = Cost(end);
    // Follows the parents back to the start. A way from (3,1) to (5,3) gives (5,3), (4,2), (3,1),
    // and costs 28 for two diagonal steps if no building adds to it.
    for (MapPos cell = end; cell != start;) way.pathList.push_back(cell = Parent(cell));
    auto* const army = dynamic_cast<Army*>(avatar);
    if (army && army->friend_() && QELCamera::ActiveScene<HighLimitSceneManger>()) {
      StopAtWall(way, army, attackPos);
    }
  }
  ways.push_back(std::move(way));
  return true;
}

// Walls on the way of an attacker: it hits its target across them, or the first one is its target.
void AStarPathMacro::StopAtWall(PathInfo& way, Army* army, Vec3 attackPos) const {
  std::vector<MapPos>& cells = way.pathList;
  QELBuilding* wall = nullptr;
  std::size_t wallIndex = 0;
  int wallCount = 0;
  // Index 0, the target's own cell, is left out. The loop runs towards the unit, so the last wall
  // it notes is the first the unit meets: in target, wall, free, wall, unit that is index 3, with
  // a count of 2.
  for (std::size_t i = 1; i < cells.size(); ++i) {
    QELBuilding* const building = BuildingOn(cells[i]);
    if (!building || building->objectID != BID_Wall) continue;
    wall = building;
    wallIndex = i;
    ++wallCount;
  }
  if (!wall || army->throughWall()) return;
  Vec3 before = army->SearchPos();
  if (wallIndex + 1 < cells.size()) {
    before = Centre(cells[wallIndex + 1]);
  } else {
    // Keeps a cell behind the wall in the list, so that two are left after the erasing below.
    cells.push_back(MapPos(cells.back()));  // it stands on the wall
  }
  // Measured from the cell just before the wall. If the target is in range from there, the walls
  // need not be broken and their price comes off: 260 with two walls becomes 60.
  if (QELUtility::InAttackRange(before, attackPos, army->attackComponent()->range())) {
    way.cost -= WALL_COST * wallCount;
    return;
  }
  // Makes the wall the end of the way. The cost stays that of the whole way, so the targets are
  // still compared by what lies behind their walls.
  cells.erase(cells.begin(), cells.begin() + wallIndex);
  // A wall that cannot be broken is no target; a walk to a place never asks.
  way.target = way.target && wall->IsObstacle() ? nullptr : wall;
}

// Armies come before other targets at any cost: an army at 300 beats a building at 50. It never
// returns 0, so only the test for less than zero is a valid order; equal costs then keep the order
// of the targets.
int AStarPathMacro::SortPathCompare(const PathInfo& a, const PathInfo& b) {
  const bool armyA = dynamic_cast<Army*>(a.target.get()),
             armyB = dynamic_cast<Army*>(b.target.get());
  if (armyA != armyB) return armyA ? -1 : 1;
  return a.cost < b.cost ? -1 : 1;
}

void AStarPathMacro::Deliver(QELAvatar* avatar, const PathInfo& way) {
  auto walk = std::make_shared<std::vector<Vec3>>(Walk(avatar, way));
  SmoothPath(*walk);
  // Stored before the message goes out, because the unit fetches its path on hearing it. Whoever
  // still holds the former path keeps that list unchanged.
  mPathBank[avatar->uID] = walk;
  MessageRouter* const router = MessageRouter::instance();
  if (dynamic_cast<NPC*>(avatar)) {
    router->SendNpcMessage(MSG_ChangeState, avatar->uID, avatar->uID, 0);
  } else {
    router->SendMessage(MSG_ChangeState, avatar->uID, avatar->uID, 0);
  }
}

// Open ground is crossed through the centres of its cells. From the last free cell before a
// building to the first one behind it, the finer grid leads the way; if it finds none, the walk
// ends there.
std::vector<Vec3> AStarPathMacro::Walk(QELAvatar* avatar, const PathInfo& way) const {
  const std::vector<MapPos>& cells = way.pathList;
  const int last = static_cast<int>(cells.size()) - 1;
  std::vector<Vec3> walk;
  std::optional<MapPos> from, to;  // of the stretch beside buildings, in cells for units
  // Goes from the unit to the target; an empty from means open ground. Take unit, A, building, C,
  // D and a target building: the unit's position is added, A opens a stretch, C closes it at the
  // centre of D, D opens the next one, and the last cell closes that at the end of the walk.
  for (int i = last; i >= 0; --i) {
    const MapPos cell = cells[i], before = cells[std::min(i + 1, last)],
                 next = cells[std::max(i - 1, 0)];
    if (!from) {
      if (i == 0) {
        walk.push_back(EndOfWalk(avatar, way, WalkingCell(Centre(before)), Centre(before)));
      } else if (i == last) {
        if (IsFree(next))
          walk.push_back(avatar->SearchPos());
        else
          from = WalkingCell(avatar->SearchPos());
      } else if (IsFree(cell)) {
        if ((IsFree(before) || i == last - 1) && !IsFree(next))
          from = WalkingCell(Centre(cell));
        else
          walk.push_back(Centre(cell));
      }
      continue;
    }
    if (!to && i == 0) to = WalkingCell(EndOfWalk(avatar, way, *from, Centre(before)));
    // Two free cells must follow a building. A single free cell between two buildings stays inside
    // the stretch.
    if (!to && !IsFree(before) && IsFree(cell) && IsFree(next)) to = WalkingCell(Centre(next));
    // Both ends are emptied only after success. After a failure from stays set, so no later cell
    // is added as open ground.
    if (!to || mMicroPathFinder->FindPath(*from, *to, avatar) != AStarResult::FOUND) continue;
    // This list belongs to the finer grid and changes with its next successful search, so the
    // points are copied now.
    const std::vector<Vec3>& detour = mMicroPathFinder->pathList();
    walk.insert(walk.end(), detour.begin(), detour.end());
    from = to = std::nullopt;
  }
  return walk;
}

Vec3 AStarPathMacro::EndOfWalk(QELAvatar* avatar, const PathInfo& way, const MapPos& from,
                               Vec3 otherwise) const {
  // A fixed cell goes first, then the target's own choice as seen from the given cell, and the
  // fallback only when there is neither.
  if (!way.targetPos.IsNull()) return QELUtility::MapPosToWorldPos(way.targetPos, OT_Avatar);
  return way.target ? way.target->GetAttackPosition(avatar, from) : otherwise;
}

// Whether the line to the end goes on from the middle one as it came there: along a row, a column
// or a diagonal, where it touches no other cells than its two halves do.
static bool goesOn(const MapPos& start, const MapPos& middle, const MapPos& end) {
  // The products test that the middle lies on the line and that the way does not turn back. From
  // (0,0) by (2,2) to (5,5) it goes on; by (7,7) to (5,5) it does not.
  const MapPos way = end - start, part = middle - start, rest = end - middle;
  const bool straight = way.x == 0 || way.y == 0 || std::abs(way.x) == std::abs(way.y);
  return straight && part.x * way.y == part.y * way.x && part.x * rest.x + part.y * rest.y >= 0;
}

// Takes out each point that a straight line over open ground can leave out.
void AStarPathMacro::SmoothPath(std::vector<Vec3>& path) const {
  if (path.size() < 3) return;
  const AStarPathMicro& grid = *mMicroPathFinder;
  const auto walkable = [&](const MapPos& cell) { return grid.IsWalkable(cell); };
  // Kept points are written into the same list. Their index never passes i, so no unread point is
  // overwritten.
  std::size_t kept = 0;
  MapPos from = WalkingCell(path[0]), cell = WalkingCell(path[1]);
  bool open = false;  // from there to the cell
  for (std::size_t i = 1; i + 1 < path.size(); ++i) {
    const MapPos next = WalkingCell(path[i + 1]);
    // If the line so far is open and goes straight on, only its new part is tested. For cells
    // (0,0), (3,0), (6,0), (6,4) the second is dropped when the row is open; the third stays if
    // the slanting line from (0,0) is blocked.
    open = wholeLine(open && goesOn(from, cell, next) ? cell : from, next, walkable);
    if (!open) {
      path[++kept] = path[i];
      from = cell;
    }
    cell = next;
  }
  path[++kept] = path.back();
  path.resize(kept + 1);
}

int AStarPathMacro::CalculateObstacleCost(QELBuilding* building) const {
  // Buildings never block this search, they only raise its price. At a price of 100, a detour of
  // up to nine more straight steps is still cheaper than crossing.
  if (!building || !building->NotWalkable() || building->State() == STATE_Destroy) return 0;
  return WallCost(building->ObstacleCost());
}

int AStarPathMacro::ExtraCost(int x, int y) const {
  return CalculateObstacleCost(BuildingOn({x, y}));
}

QELBuilding* AStarPathMacro::BuildingOn(const MapPos& cell) const {
  // There is no border check here, so callers may pass only cells inside the map, as those of a
  // found way are.
  return mMap->arrayMap()[cell.x][cell.y];
}

bool AStarPathMacro::IsFree(const MapPos& cell) const {
  const QELBuilding* const building = BuildingOn(cell);
  return !building || building->objectID == BID_Wall;
}

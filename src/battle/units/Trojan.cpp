/*
 * Picks a wall, walks to it and destroys the unit together with its attack. FindTarget first tries
 * the walls on the four straight lines from the unit's cell, when mFriend is set; failing that it
 * takes the first target of the scene and, if that is a wall, looks for another one behind it.
 * AttackDelegate then sends STATE_Destroy, and the explosion is shown by StateDestory or, in a
 * replay, by StateReplayDestroy.
 */
#include "battle/units/Trojan.h"

#include "base/walls_and_items/Wall.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/map/BFSManager.h"
#include "game/map/MapManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(Trojan, Army) {}

namespace {

constexpr MapPos lines[] = {{0, -1}, {0, 1}, {-1, 0}, {1, 0}};

Ref<Wall> wallOn(const MapPos& cell) {
  const auto building = MapManager::instance()->GetBuilding(cell);
  const bool wall = building && building->objectID == BID_Wall;
  return wall ? dynamic_cast<Wall*>(building.get()) : nullptr;
}

// All walls on the four straight lines from a cell, the nearest first.
std::vector<Ref<Wall>> wallsOnLines(const MapPos& start) {
  std::vector<Ref<Wall>> walls;
  for (const MapPos& step : lines) {
    for (MapPos cell = start; MapManager::CheckMapBorder(cell); cell = cell + step) {
      const Ref<Wall> wall = wallOn(cell);
      // The four lines share the start cell, so a wall that stands there would otherwise come in
      // four times.
      if (wall && std::find(walls.begin(), walls.end(), wall) == walls.end()) {
        walls.push_back(wall);
      }
    }
  }
  // The sort is stable, so walls at equal distance keep the order of lines and the choice stays
  // the same from run to run.
  stableSort(walls, [&](const Ref<Wall>& a, const Ref<Wall>& b) {
    return QELUtility::Distance(start, a->BuildingRect().leftTop) <
           QELUtility::Distance(start, b->BuildingRect().leftTop);
  });
  return walls;
}

// On which side of a wall to look, by where the bomb stands.
Direct sideOf(Vec3 wall, Vec3 bomb) {
  // The angle runs from 0 to 180, so for a bomb below the wall it is mirrored to 180 to 360. A
  // bomb straight below has angle 90, turn 270 and gets Up: the result is the side of the wall
  // away from the bomb.
  const float angle = Vec3::angle(Vec3::right(), bomb - wall);
  const float turn = bomb.y < wall.y ? 360 - angle : angle;
  if (turn >= 315 || turn < 45) return Direct::Left;
  if (turn < 135) return Direct::Down;
  return turn < 225 ? Direct::Right : Direct::Up;
}

}  // namespace

void Trojan::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
}

void Trojan::AttackDelegate() {
  Army::AttackDelegate();
  if (!InRecordEventMode()) TellState(STATE_Destroy);
}

void Trojan::StateDestory(int senderID) {
  if (InRecordEventMode()) return;
  Army::StateDestory(senderID);
  EffectManager::instance()->EffectTrojanExplosion(node().position());
}

void Trojan::StateReplayDestroy(QELMessage* message) {
  Army::StateReplayDestroy(message);
  EffectManager::instance()->EffectTrojanExplosion(node().position());
}

void Trojan::FindTarget() {
  const auto scene = QELCamera::ActiveScene();
  if (!dynamic_cast<HighLimitSceneManger*>(scene.get())) {
    return WalkTo(scene->GetObjectFromID(mCampID, false));
  }
  const MapPos cell = QELUtility::WorldPosToMapPos(node().position(), OT_Building);
  Ref<QELObject> found;
  if (mFriend) found = GetOptimizedClosestWallOnLine(cell);
  if (!found) {
    const auto candidates = scene->GetPotentialTargetList(this);
    // Without candidates there is no walk and nothing is recorded.
    if (candidates.empty()) return;
    found = candidates.front();
    if (const auto* wall = dynamic_cast<const Wall*>(found.get())) {
      const Direct side = sideOf(wall->node().position(), node().position());
      const MapPos wallCell = wall->BuildingRect().leftTop;
      // A search replaces found only when it succeeds, so the first wall stays the target when
      // both neighbouring lines fail.
      if (!SearchSurround(side, wallCell, SEARCH_RANGE, found)) {
        SearchSurround(side, wallCell, -SEARCH_RANGE, found);
      }
    }
  }
  WalkTo(found);
  RecordReplayChangeTargetEvent(mTarget);
}

Ref<Wall> Trojan::GetOptimizedClosestWallOnLine(const MapPos& startPos) {
  const auto walls = wallsOnLines(startPos);
  if (walls.empty()) return nullptr;
  auto* longWalls = Algorithm::BFSManager::Instance();
  const CrossWallConf* conf = longWalls->CrossConf();
  if (conf && conf->canTrojanCrossWall >= 1) {
    // The nearest wall that BFS accepts wins, even over a nearer one that it refuses; if it
    // accepts none, the nearest is taken.
    for (const Ref<Wall>& wall : walls) {
      const MapPos cell = wall->BuildingRect().leftTop;
      if (longWalls->BFS(cell.x, cell.y)) return wall;
    }
  }
  return walls.front();
}

Ref<Wall> Trojan::GetClosestWallOnLine(const MapPos& startPos) {
  const auto walls = wallsOnLines(startPos);
  return walls.empty() ? nullptr : walls.front();
}

bool Trojan::SearchSurround(Direct direct, const MapPos& targetPos, int i,
                            Ref<QELObject>& target) const {
  const bool vertical = direct == Direct::Up || direct == Direct::Down;
  const int sign = direct == Direct::Up || direct == Direct::Left ? -1 : 1;
  // For Left, target (10, 10) and i = 1 the start is (10, 11), and the cells looked at are (9, 11)
  // to (5, 11).
  const MapPos start = targetPos + (vertical ? MapPos{i, 0} : MapPos{0, i});
  if (!MapManager::CheckMapBorder(start) || wallOn(start)) return false;
  for (int j = 1; j <= SEARCH_DEPTH; ++j) {
    const Ref<Wall> wall = wallOn(start + (vertical ? MapPos{0, sign * j} : MapPos{sign * j, 0}));
    if (!wall) continue;
    target = wall;
    return true;
  }
  return false;
}

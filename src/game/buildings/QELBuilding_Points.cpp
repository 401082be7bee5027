// Cells beside a building: where attackers stand, where workers come and go, where pets patrol.
#include "base/scene/BuildSceneManager.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/TargetPoint.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPath.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/UIQelPet.h"

namespace {

using Points = std::vector<std::shared_ptr<TargetPoint>>;

constexpr int nowhere = -1;

// The first of the nearest points, or nowhere.
int nearest(const Points& ring, const MapPos& start, bool reachable) {
  const AStarPath& paths = *AStarPath::instance();
  int best = nowhere, bestDistance = std::numeric_limits<int>::max();
  for (int i = 0; i < static_cast<int>(ring.size()); ++i) {
    const int distance = QELUtility::Distance(ring[i]->pos, start);
    // Of equally near points the first stays: distances 5, 3, 3 give place 1. Reach is tested
    // last, only for a point that would win.
    if (distance >= bestDistance) continue;
    if (reachable && !paths.CanBeArrive(ring[i]->pos)) continue;
    best = i;
    bestDistance = distance;
  }
  return best;
}

}  // namespace

// Goes once round the border from leftTop, so neighbours in the list are neighbours on the ground
// and the last point touches the first; AddCandidates relies on that. 3 by 3 cells give 8 points:
// 3 on top, 2 more down the right, 2 along the bottom, 1 up the left.
void QELBuilding::FindTargetPoint(std::vector<std::shared_ptr<TargetPoint>>& points,
                                  const MapPos& leftTop, int width, int height) {
  const auto add = [&](int x, int y) {
    points.push_back(std::make_shared<TargetPoint>(leftTop + MapPos{x, y}));
  };
  add(0, 0);
  for (int x = 1; x < width; ++x) add(x, 0);
  for (int y = 1; y < height; ++y) add(width - 1, y);
  for (int x = width - 2; x >= 0; --x) add(x, height - 1);
  for (int y = height - 2; y > 0; --y) add(0, y);
}

int QELBuilding::SortTargetPointNumCompare(const TargetPoint& a, const TargetPoint& b) {
  // num comes before weight: num 0 with weight 9 beats num 1 with weight 0.
  const auto key = [](const TargetPoint& point) { return std::pair(point.num, point.weight); };
  return key(a) < key(b) ? -1 : key(b) < key(a) ? 1 : 0;
}

void QELBuilding::FindRings() {
  // Built once, as the points keep num between calls. If mColliderRect changes, both lists must be
  // emptied first, since FindTargetPoint only appends.
  if (!mInnerTargetPointList.empty()) return;
  const MapRect& rect = mColliderRect;
  FindTargetPoint(mInnerTargetPointList, rect.leftTop, rect.width, rect.height);
  constexpr int cells = QELUtility::SubTileCount;
  if (rect.width < cells * mWidth && rect.height < cells * mHeight) {
    // One cell further out on each side: 6 by 6 around 4 by 4.
    FindTargetPoint(mOuterTargetPointList, rect.leftTop - MapPos{1, 1}, rect.width + 2,
                    rect.height + 2);
  }
}

// The points of a ring around its centre become candidates: the farther, the heavier.
void QELBuilding::AddCandidates(const Points& ring, int centre, int weight, bool reachable) {
  const int count = static_cast<int>(ring.size());
  const AStarPath& paths = *AStarPath::instance();
  const auto add = [&](int place, int more) {
    // Wraps round the ring: of 8 points, place -1 is 7 and place 8 is 0.
    const auto& point = ring[(place + count) % count];
    if (reachable && !paths.CanBeArrive(point->pos)) return;
    point->weight = weight + more;
    mPotentialPointList.push_back(point);
  };
  if (centre != nowhere) add(centre, 0);
  // Sizes 6 and 6 give 3 steps each way, so up to 7 points, weighing from weight to weight + 3. If
  // no inner point can be reached, the steps fail the same test and add nothing.
  const int around = mColliderWidth + mColliderHeight;
  for (int k = 1; k <= (around >= 4 ? around / 4 : 0); ++k) {
    add(centre - k, k);
    add(centre + k, k);
  }
}

// Takes the least used candidate, and among those the lightest, so that attackers spread round the
// building. attacker is read only when start is null.
Vec3 QELBuilding::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  const bool counts = !start.IsNull();
  const MapPos from =
      counts ? start : QELUtility::WorldPosToMapPos(attacker->node().position(), OT_Avatar);
  FindRings();
  mPotentialPointList.clear();
  const int inner = nearest(mInnerTargetPointList, from, true);
  // The search goes on: the outer ring is taken untested and may still give a point.
  if (inner == nowhere) {
    ZVTools::ZVGdb::L(fmt::format("error: no closest point!!! objectID is {} uid is {}",
                                  enumText(objectID), uID));
  }
  AddCandidates(mInnerTargetPointList, inner, INNER_WEIGHT, true);
  if (!mOuterTargetPointList.empty()) {
    AddCandidates(mOuterTargetPointList, nearest(mOuterTargetPointList, from, false), OUTER_WEIGHT,
                  false);
  }
  if (mPotentialPointList.empty()) return node().position();
  TargetPoint& chosen = **std::ranges::min_element(
      mPotentialPointList,
      [](const auto& a, const auto& b) { return SortTargetPointNumCompare(*a, *b) < 0; });
  // The rings share this point, so the count lasts into later calls. Without a start the call only
  // asks and takes no place.
  if (counts) ++chosen.num;
  return QELUtility::MapPosToWorldPos(chosen.pos, OT_Avatar);
}

Vec3 QELBuilding::GetGuardedPosition(QELObject* attacker, const MapPos& start) {
  // The qualified name calls this class's own version, so an override of GetAttackPosition can use
  // this method without calling itself.
  if (!IsTargetNeedPatrol(attacker)) return QELBuilding::GetAttackPosition(attacker, start);
  return QELUtility::MapPosToWorldPos(GetPatrolPosition(), OT_Avatar);
}

MapPos QELBuilding::GetBuildPosition(int id) {
  const MapRect& rect = mOldColliderRect;
  // The column just right of the collider: for leftTop (10, 20) and 6 by 6 cells a farmer gets
  // (16, 23), a worker a random row there.
  MapPos door = rect.leftTop + MapPos{rect.width, 0};
  if (id == AID_Farmer) door.y += rect.height / 2;
  if (id == AID_Worker) door.y += Random::between(0, rect.height);
  return door;
}

MapRect QELBuilding::PatrolRect() const { return mOldColliderRect; }

void QELBuilding::UpdateMovePosList() {
  mMovePosList = std::make_shared<std::vector<MapPos>>();
  constexpr int cells = QELUtility::SubTileCount;
  const MapRect inside = PatrolRect();
  // mOldBuildingRect counts in tiles, the list in cells, hence the factor.
  const MapPos corner{cells * mOldBuildingRect.leftTop.x, cells * mOldBuildingRect.leftTop.y};
  for (int x = 0; x < cells * mWidth; ++x) {
    for (int y = 0; y < cells * mHeight; ++y) {
      const MapPos cell = corner + MapPos{x, y};
      if (!inside.Contain(cell)) mMovePosList->push_back(cell);
    }
  }
}

void QELBuilding::UpdatePatrolPositions() {
  if (!inBattleScene()) UpdateMovePosList();
}

MapPos QELBuilding::GetPatrolPosition() { return GetTempPatrolPosition(); }

MapPos QELBuilding::GetTempPatrolPosition() {
  // Null means not built yet; empty means PatrolRect covers the whole building, whose own position
  // then serves.
  if (!mMovePosList) UpdateMovePosList();
  if (mMovePosList->empty()) {
    return QELUtility::WorldPosToMapPos(node().position(), OT_Avatar);
  }
  // The upper bound has to be left out, as size() is no valid index.
  return (*mMovePosList)[Random::below(0, static_cast<int>(mMovePosList->size()))];
}

bool QELBuilding::IsTargetNeedPatrol(QELObject* target) const {
  const auto* pet = dynamic_cast<const QelPet::UIQelPet*>(target);
  return pet && !inBattleScene() && pet->IsDefensePet();
}

void QELBuilding::CreateDefensePetInVirtualScene() {
  using ZVTools::SimulatorManager;
  if (!SimulatorManager::IsCreated() || !SimulatorManager::Instance()->IsInVirtualScene()) return;
  const auto post = QelPet::PetManager::Instance()->GetDefensePetByBuildId(uID);
  if (!post) return;
  // mPatrolPet holds one pet and is overwritten here, so DeleteDefensePetInVirtualScene goes
  // before a second call.
  mPatrolPet = QELCamera::ActiveScene()->OnCreateDefensePet(this, *post, true);
}

void QELBuilding::DeleteDefensePetInVirtualScene() {
  if (!mPatrolPet) return;
  QELCamera::ActiveScene()->DestroyObject(mPatrolPet);
  mPatrolPet = nullptr;
}

bool QELBuilding::CheckOneTargetStealth(QELObject* target) const {
  if (!target || !CanBeAttack()) return false;
  // A target in one of these states is kept, stealthy or not.
  switch (target->State()) {
    case STATE_Destroy:
    case STATE_Idle:
    case STATE_SPRING:
    case STATE_SPRING_Update:
    case STATE_Stun:
    case STATE_Stun_Update:
    case STATE_ReplayDestroy:
      return false;
    default:
      return target->BufData() && target->BufData()->IsStealth();
  }
}

void QELBuilding::CheckTargetStealth() {
  if (!CheckOneTargetStealth(target())) return;
  // Dropped before the change of state, so that seeking starts without it.
  target(nullptr);
  State(STATE_Seek);
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, uID, uID, 0);
}

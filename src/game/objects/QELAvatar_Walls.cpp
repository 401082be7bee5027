// How a unit gets over walls: some jump over them, others step off when they have come to stand on
// one.
#include "base/walls_and_items/Wall.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/map/MapManager.h"
#include "game/objects/QELAvatar.h"
#include "game/objects/QELObjectID.h"

namespace {

bool isWall(Vec3 place) {
  const auto building =
      MapManager::instance()->GetBuilding(QELUtility::WorldPosToMapPos(place, OT_Building));
  return building && building->objectID == BID_Wall;
}

}  // namespace

void QELAvatar::JumpThroughWall(float moveStep) {
  // Only the body is lifted; the unit itself walks on along the ground. Past JUMP_DIS the height
  // is set to 0, because the curve goes below ground there: 1.6 would give about -0.43.
  if (mStartJump) {
    mJumpDis += moveStep;
    if (mJumpDis > JUMP_DIS) mStartJump = false;
    LiftBody(mStartJump ? JumpHeight(mJumpDis) : 0);
  } else if (mPathList && isWall(node().position() + mDir * JUMP_DECTECT_DIS) &&
             isWall((*mPathList)[mPathIndex])) {
    // Both the place just ahead and the next path point are walls, so merely brushing past one
    // starts no jump.
    mStartJump = true;
    mJumpDis = 0;
  }
}

void QELAvatar::StopJump() {
  // Without a running jump the body is left alone, so repeated calls do no harm.
  if (std::exchange(mStartJump, false)) LiftBody(0);
}

void QELAvatar::LiftBody(float height) {
  const Vec3 place = mRoot->position();
  mRoot->position({place.x, height, place.z});
}

// Up to 1.5 in the middle, and down again.
float QELAvatar::JumpHeight(float dis) { return 4 * dis - 2.666667f * dis * dis; }

QELAvatar::TakeoffConf* QELAvatar::sOffCnf() {
  static Static<std::shared_ptr<TakeoffConf>> conf;
  // Asked for again on later calls as long as there is none.
  if (!*conf) *conf = Conf::GameplayConfManager::Instance()->GetConfig<TakeoffConf>();
  return conf->get();
}

Vec3 QELAvatar::TakeoffWall() {
  Vec3 best = node().position();
  const TakeoffConf* conf = sOffCnf();
  if (!conf || conf->canTakeoffTheWall <= 0) return best;
  // Each find narrows the search. If the first direction crosses two wall cells and the second
  // one, limit goes from 3 to 2 to 1, and a later direction wins only with no wall at all. On a
  // tie the earlier one stays.
  int limit = 3;
  for (const MapPos direction : {MapPos{-1, 0}, MapPos{1, 0}, MapPos{0, -1}, MapPos{0, 1}}) {
    const TakeoffDef probe = GetTakeoffPos(direction, limit);
    if (!probe.bFound || probe.offWeight >= limit) continue;
    best = probe.offPos;
    limit = probe.offWeight;
  }
  return best;
}

QELAvatar::TakeoffDef QELAvatar::GetTakeoffPos(const MapPos& direction, int len) {
  TakeoffDef result;
  result.offPos = node().position();
  MapPos cell = QELUtility::WorldPosToMapPos(result.offPos, OT_Avatar);
  for (int i = 0; i < len; ++i) {
    cell = cell + direction;
    const Vec3 place = QELUtility::MapPosToWorldPos(cell, OT_Avatar);
    const MapPos buildingCell = QELUtility::WorldPosToMapPos(place, OT_Building);
    // Cells off the map add no weight and are no place to land, but use up a step of len.
    if (!MapManager::CheckMapBorder(buildingCell)) continue;
    if (!dynamic_cast<Wall*>(MapManager::instance()->GetBuilding(buildingCell).get())) {
      result.offPos = place;
      result.bFound = true;
      break;
    }
    ++result.offWeight;
  }
  return result;
}

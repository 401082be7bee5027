/*
 * Takes a walking unit from the request for a path to its arrival. TraceSeek asks the path finder;
 * StateMove later fetches the result by unique id, walks one step of it per call and ends in
 * ArriveAtDestination, which sends the unit a message to change its state. Init chooses the clock:
 * mNeedFixedUpdate decides whether onStep or onFrame sends the update message, and StepTime has to
 * agree with it. A new request drops mPathList, so the unit does not walk on along an old path.
 */
#include "game/objects/QELAvatar.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Angel.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/NPC.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/ObjectData.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace {

constexpr float traceAngle = 30;  // degrees that a moving target may turn off the way

}  // namespace

DESCRIBE(QELAvatar::QelConstraints) {
  FIELDS(Online, freezePosition, freezeRotation, freezeOffset);
}

// One axis nearer than its offset is enough. The comparison is strict, so an axis whose offset is
// 0 never triggers.
bool QELAvatar_QelConstraints::NeedFreeze(Vec3 current, Vec3 destination) const {
  const Vec3 way = destination - current;
  return std::fabs(way.x) < freezeOffset.x || std::fabs(way.y) < freezeOffset.y ||
         std::fabs(way.z) < freezeOffset.z;
}

// Gives factors for both points: a freezePosition of {0, 1, 0} yields {1, 0, 1}, which takes
// height out of the distance.
Vec3 QELAvatar_QelConstraints::ScalePosition(Vec3 current, Vec3 destination) const {
  return Online && NeedFreeze(current, destination) ? Vec3::one() - freezePosition : Vec3::one();
}

Vec3 QELAvatar_QelConstraints::ScaleRotation(Vec3 current, Vec3 destination) const {
  return ScalePosition(current, destination);
}

DESCRIBE(QELAvatar::TakeoffDef) { FIELDS(offPos, offWeight, bFound); }

DESCRIBE(QELAvatar::TakeoffConf) { FIELDS(canTakeoffTheWall); }

DESCRIBE(QELAvatar, QELObject) {
  PART(mShadow, "Shadow");
  PART(mRoot, "Root");
  PARTS(meshRender, levelMats, constraints, mReseekCauseWallDestory);
  HANDLERS(OnChangedDir);
}

void QELAvatar::onWake() {
  QELObject::onWake();
  mAnim = node().firstBelow<AnimControl>(true);
  mRoot = node().find("Root");
  mShadow = node().find("Shadow");
  if (mShadow) mShadow->localPosition({});
}

void QELAvatar::onDestroy() {
  QELObject::onDestroy();
  QelArmyMaterialsUtil::Instance()->FreeAvatarMaterial(objectID, mLevel);
}

void QELAvatar::Init(const std::shared_ptr<ObjectData>& data) {
  mFSMData = mObjData = data;
  uID = data->uniqueID;
  // Has to come before InitWithPredefinedData, which picks the row of the table by mLevel.
  mLevel = data->level;
  mValidPos = QELUtility::OneDimenToWorldPos(data->leftTopPos, OT_Avatar);
  node().position(mValidPos);
  InitWithPredefinedData();
  mNeedFixedUpdate = !QELCamera::ActiveScene<LowLimitSceneManager>();
}

void QELAvatar::InitWithPredefinedData() {
  const auto conf = Conf::AvatarConfManager::Instance()->GetConf(objectID);
  if (!conf || conf->upgradeData.empty()) {
    throw std::runtime_error(enumText(objectID) + " has no row in the table of units");
  }
  const auto& row = *conf->upgradeData.level(mLevel);
  mUIYOffset = conf->uiYOffset;
  mTotalHP = mCurHP = row.hitPoints;
  mMovementSpeed = row.movementSpeed;
  mArmyType = conf->armyType;
}

Vec3 QELAvatar::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  return node().position();
}

// To itself. In a replay villagers are found on a channel of their own.
void QELAvatar::Tell(QELMessageID message) {
  if (InRecordEventMode() && dynamic_cast<NPC*>(this)) {
    MessageRouter::instance()->SendNpcMessage(message, uID, uID, 0);
  } else {
    MessageRouter::instance()->SendMessage(message, uID, uID, 0);
  }
}

void QELAvatar::onFrame() {
  if (!mNeedFixedUpdate && !UseFSM()) Tell(MSG_RESERVED_Update);
}

void QELAvatar::onStep() {
  // Counts before the return below, so it also runs for units that are driven by frames.
  if (InRecordEventMode()) ++mTargetCounter;
  if (!mNeedFixedUpdate) return;
  UpdateSpring();
  // A thrown unit gets no further: while it flies, neither stun nor weakness advances and no
  // update message is sent.
  if (mCurState == STATE_SPRING_Update) return;
  UpdateStun();
  UpdateWeakMode();
  if (!UseFSM()) Tell(MSG_RESERVED_Update);
}

void QELAvatar::StateSeek() {
  mPathList = nullptr;
  Show(AnimationType::Idle);
  QELObject::StateSeek();
  // Comes after the base call, so that it faces whatever target that call leaves.
  if (mTarget) Face(mTarget->node().position() - node().position());
}

void QELAvatar::TraceSeek() {
  // A replay neither searches nor records here. StateMove then just tries to fetch a path again on
  // its next call.
  if (InRecordEventMode()) return;
  mCurState = STATE_Seek;
  AskForPath({mTarget});
  RecordReplayChangeTargetEvent(mTarget);
}

void QELAvatar::TraceSeek(QELObject* object) {
  target(object);
  TraceSeek();
}

void QELAvatar::AskForPath(const std::vector<Ref<QELObject>>& targets, bool immediately) {
  mPathList = nullptr;
  mSearchPos = node().position();
  AStarPath::instance()->FindPath(this, targets, immediately);
}

void QELAvatar::StateMove() {
  // These states have to survive a late call, which would otherwise set a dead or frozen unit
  // walking again.
  if (mCurState == STATE_Destroy || mCurState == STATE_ReplayDestroy || mCurState == STATE_FROZE) {
    return;
  }
  mCurState = STATE_Move;
  if ((!mPathList || mPathList->empty()) && !FetchPath()) return;
  const int last = static_cast<int>(mPathList->size()) - 1;
  // An index outside the path becomes its last point, so the access below stays in range.
  if (mPathIndex < 0 || mPathIndex > last) mPathIndex = last;

  const Vec3 current = node().position();
  const Vec3 point = (*mPathList)[mPathIndex];
  // Keeps the unit's own height; the path steers only x and z.
  const Vec3 destination{point.x, current.y, point.z};
  const Vec3 scale = constraints.ScalePosition(current, destination);
  const Vec3 from = Vec3::scaled(current, scale), to = Vec3::scaled(destination, scale);
  const float step = mMovementSpeed * StepTime();
  // At speed 2 and a step time of 0.02 a step is 0.04. From 0.04 away or more the unit walks, so
  // it cannot overshoot. Nearer than that, it turns to the next point without moving, or is set
  // down on the last one.
  if (Vec3::distance(from, to) >= step) {
    Walk((destination - current).unit(), (to - from).unit() * step, step);
  } else if (++mPathIndex > last) {
    node().position(to);
    ArriveAtDestination();
  } else {
    // Lets Walk check whether the target has moved off the way.
    mNeedTrace = true;
  }
}

float QELAvatar::StepTime() const {
  // Frame time in a fixed step would make the speed depend on the frame rate.
  return mNeedFixedUpdate ? Clock::stepTime() : Clock::frameTime();
}

// False when there is nowhere to walk.
bool QELAvatar::FetchPath() {
  mPathIndex = 0;
  mPathList = AStarPath::instance()->GetPath(uID);
  if (!mPathList) {
    if (mTarget) TraceSeek();
    return false;
  }
  AdjustReplayedPath();
  // Walking begins at point 1, so a shorter path leads nowhere and counts as arrival.
  if (mPathList->size() < 2) {
    ArriveAtDestination();
    return false;
  }
  mPathIndex = 1;
  // Only a new first point calls for a look at the target. Otherwise a detour that leads more than
  // 30 degrees away from it would cause a new search after every step.
  if ((*mPathList)[1] != mNextPos) {
    mNextPos = (*mPathList)[1];
    mNeedTrace = true;
  }
  return true;
}

// A replayed unit that stands elsewhere than the recorded one did first goes to where that stood.
void QELAvatar::AdjustReplayedPath() {
  if (!InRecordEventMode() || mPathList->size() < 2) return;
  auto* gameplay = Conf::GameplayConfManager::Instance();
  if (!gameplay->AutoAdjustSearchPosInReplay()) return;
  const float away = (node().position() - mSearchPos).lengthSquared();
  // Compares squares: a setting of 0.25 allows a distance of 0.5. The extra point goes in at 1,
  // where FetchPath starts walking.
  if (away > gameplay->MiniDiffDistanceInReplay()) {
    mPathList->insert(mPathList->begin() + 1, mSearchPos);
  }
}

void QELAvatar::Walk(Vec3 direction, Vec3 way, float length) {
  Face(direction);
  Show(AnimationType::Walk);
  node().position(node().position() + way);
  if (mArmyType == AT_Ground && mThroughWall && !mCanUnderGrd) JumpThroughWall(length);
  // Only a target that is itself a unit is traced. With mDir {1, 0, 0} and the target towards {1,
  // 0, 1} the angle is 45, so a new path is asked for. Up to 30 the flag stays set and the next
  // step checks again.
  if (mNeedTrace && fastCast<QELAvatar>(mTarget.get())) {
    const Vec3 wanted = mTarget->node().position() - node().position();
    if (Vec3::angle(mDir, wanted) > traceAngle) {
      TraceSeek();
      mNeedTrace = false;
    }
  }
  OnChangedDir(mDir);
}

void QELAvatar::OnChangedDir(Vec3 /*dir*/) {}

void QELAvatar::Face(Vec3 direction) {
  // Kept even without an animation, since Walk and JumpThroughWall measure by it.
  mDir = direction;
  if (mAnim) mAnim->DirectChange(direction.x, direction.y, direction.z);
}

void QELAvatar::Show(AnimationType action) {
  if (mAnim) mAnim->ActionChange(action, false);
}

void QELAvatar::ArriveAtDestination() {
  // The path may end in the middle of a jump, which would leave the body in the air.
  StopJump();
  const bool stroller =
      mAnim && mAnim->Control3D && dynamic_cast<ArmyStateMachine_BuildMode*>(mStateMachine.get());
  if (mTarget && !stroller) Face(mTarget->node().position() - node().position());
  Tell(MSG_ChangeState);
}

Vec3 QELAvatar::LastValidPos() const {
  return dynamic_cast<const Angel*>(this) ? mValidPos : node().position();
}

bool QELAvatar::StandInBuilding(Vec3 pos) const {
  const auto building =
      MapManager::instance()->GetBuilding(QELUtility::WorldPosToMapPos(pos, OT_Building));
  return building && building->State() != STATE_Destroy;
}

void QELAvatar::AsyncHideAvatar() { HideAvatar(); }

void QELAvatar::HideAvatar() { node().active(false); }

bool QELAvatar::ShowDeadEffect() const { return true; }

void QELAvatar::StateDestory(int senderID) {
  // In a replay the unit dies through StateReplayDestroy instead.
  if (InRecordEventMode()) return;
  QELObject::StateDestory(senderID);
  AsyncHideAvatar();
  PlayDeadEffect();
}

void QELAvatar::StateReplayDestroy(QELMessage* message) {
  QELObject::StateReplayDestroy(message);
  HideAvatar();
  PlayDeadEffect();
}

void QELAvatar::PlayDeadEffect() {
  // StopSpring does not reset the count, which is 21 when it orders the destruction, so the throw
  // can still be told here.
  const bool thrownOut = mSpringCnt > 0;  // and no longer in sight
  const auto effects = !thrownOut && ShowDeadEffect() ? EffectManager::instance() : nullptr;
  if (effects) effects->EffectDead(node().position());
}

void QELAvatar::UpdateLevelMaterial() {
  if (meshRender && !levelMats.empty()) {
    // Levels beyond the list share its last material: with three of them, level 5 takes number 2.
    const int last = static_cast<int>(levelMats.size()) - 1;
    meshRender->sharedMaterial(levelMats[num::clamp(mLevel, 0, last)]);
  }
  ClearMaterials();
}

void QELAvatar::ClearMaterials() {
  if (mAnim) mAnim->ClearMaterials();
}

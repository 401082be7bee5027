/*
 * Moves flying troops without a path search: their path is a straight line from where they are to
 * the target's attack position. FindTarget or a recorded message sets the target, then the unit
 * either attacks at once or FlyOn asks for a state change so that StateMove can carry it there.
 * Dragons also borrow a material for their level and must give it back.
 */
#include "battle/units/AirForce.h"

#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/replay/ReplayChangedTargetMsg.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(AirForce, Army) {}

void AirForce::InitWithPredefinedData() {
  Army::InitWithPredefinedData();
  mFlightHeight = Conf::AvatarConfManager::Instance()->GetConf(objectID)->flightHeight;
}

void AirForce::Init(const std::shared_ptr<ObjectData>& data) {
  Army::Init(data);
  const Vec3 place = node().localPosition();
  // The height is set, not added, and mFlightHeight must already be loaded. The shadow is then
  // lowered by the same amount to make up for the lift.
  node().localPosition({place.x, mFlightHeight, place.z});
  if (mShadow) mShadow->localPosition(mShadow->localPosition() - Vec3(0, mFlightHeight, 0));
}

void AirForce::StateMove() {
  if (!mPathList && mTarget) {
    mPathList = std::make_shared<std::vector<Vec3>>(
        std::vector{node().position(), mTarget->GetAttackPosition(this, MapPos::Null())});
    // Point 0 is where the unit already is, so it heads for point 1.
    mPathIndex = 1;
  }
  Army::StateMove();
  // Dropping the path makes the next StateMove aim at the target's new position. For targets that
  // are not avatars the line is kept.
  if (dynamic_cast<QELAvatar*>(mTarget.get())) mPathList = nullptr;  // it goes on moving
}

void AirForce::FindTarget() {
  const auto scene = QELCamera::ActiveScene();
  if (dynamic_cast<ArmyStateMachine_BuildMode*>(mStateMachine.get())) {
    // In build mode the unit flies to its camp and looks for no enemy.
    target(scene->GetObjectFromID(mCampID, false));
    return FlyOn();
  }
  const auto candidates = scene->GetPotentialTargetList(this);
  if (!candidates.empty()) {
    target(candidates.front());
    // Recorded before the range check, so that a target attacked at once is in the record too.
    RecordReplayChangeTargetEvent(mTarget);
    if (Reaches(*mTarget)) return TellState(STATE_Attack);
  }
  FlyOn();
}

void AirForce::SetReplayTarget(ReplayChangedTargetMsg* message) {
  const int uid = message->targetUid;
  const auto object = QELCamera::ActiveScene()->GetObjectFromID(uid, false);
  if (!object) {
    Log::error("SetReplayTarget={}", uid);  // it is not there
    return;
  }
  target(object);
  // The old line leads to the previous target; StateMove builds a new one only when there is none.
  mPathList = nullptr;
  if (Reaches(*object)) return TellState(STATE_Attack);
  FlyOn();
}

void AirForce::FlyOn() {
  // Without a target, or with a destroyed one, no message goes out and the unit stays in its
  // state.
  if (mTarget && mTarget->State() != STATE_Destroy) Tell(MSG_ChangeState);
}

DESCRIBE(Dragon, AirForce) { PARTS(extraRenderers); }

void Dragon::Init(const std::shared_ptr<ObjectData>& data) {
  AirForce::Init(data);
  InitAttack(AttackComponent::AttackType::Shoot);
}

void Dragon::UpdateLevelMaterial() {
  // Must come before mMaterialLevel changes, because the old material is freed under the level it
  // was taken for.
  GiveBackMaterial();
  mMaterialLevel = mLevel;
  mMaterial = QelArmyMaterialsUtil::Instance()->GetAvatarMaterial(objectID, mLevel);
  if (!mMaterial) return;
  if (meshRender) meshRender->sharedMaterial(mMaterial);
  for (const Ref<Renderer>& part : extraRenderers) part->sharedMaterial(mMaterial);
}

void Dragon::StateDestory(int senderID) {
  AirForce::StateDestory(senderID);
  GiveBackMaterial();
}

void Dragon::GiveBackMaterial() {
  // Emptying the pointer first means each material is freed once, however often this runs.
  if (!std::exchange(mMaterial, nullptr)) return;
  QelArmyMaterialsUtil::Instance()->FreeAvatarMaterial(objectID, mMaterialLevel);
}

DESCRIBE(Griffin, AirForce) {}

void Griffin::Init(const std::shared_ptr<ObjectData>& data) {
  AirForce::Init(data);
  InitAttack(AttackComponent::AttackType::Shoot);
}

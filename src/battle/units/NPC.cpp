/*
 * Leads villagers around the base by messages that they send to themselves. FindTarget chooses a
 * building and asks for a path, ArriveAtDestination turns them towards it and sends them on, and
 * StateWork plays the work and delays the next message. Once a battle has begun, both kinds head
 * for the town centre at double speed and hide on arrival.
 */
#include "battle/units/NPC.h"

#include "base/buildings/Hut.h"
#include "base/buildings/TownCenter.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(NPC, QELAvatar) {}

void NPC::Init(const std::shared_ptr<ObjectData>& data) {
  QELAvatar::Init(data);
  mThroughWall = true;
  // Kept after the base class has set the speed. GoTo multiplies this value, so repeated hurrying
  // doesn't add up.
  mOrginMovementSpeed = mMovementSpeed;
}

void NPC::StateWork() {
  mCurState = STATE_Idle;
  Show(AnimationType::Attack);
  const int pause = Random::below(mWorkTimeMin, mWorkTimeMax);
  MessageRouter::instance()->SendNpcMessage(MSG_ChangeState, uID, uID, static_cast<float>(pause));
}

// Villagers' ways are planned at once, so the target is known before.
void NPC::GoTo(QELBuilding* destination, float speedFactor) {
  mMovementSpeed = mOrginMovementSpeed * speedFactor;
  target(destination);
  AskForPath({destination});
}

void NPC::GoOn() { MessageRouter::instance()->SendNpcMessage(MSG_ChangeState, uID, uID, 0); }

DESCRIBE(Worker, NPC) {}

void Worker::hut(Hut* hut) { mHut = hut; }

void Worker::FindTarget() {
  if (mInBattle) {
    return GoTo(QELCamera::ActiveScene()->townCenter(), SPEEDUP_FACTOR);
  }
  node().active(true);
  if (mHut->isIdle()) {
    // Waiting at the hut arms the flag again, so the next job starts with a run to the site.
    mFirstTimeSeek = true;
    GoTo(mHut, 1);
  } else {
    GoTo(mHut->upgradeBuilding(), mFirstTimeSeek ? SPEEDUP_FACTOR : 1);
  }
}

void Worker::ArriveAtDestination() {
  StopJump();
  if (mInBattle || mHut->isIdle()) return HideAvatar();
  const auto building = mHut->upgradeBuilding();
  Face(QELUtility::MapPosToWorldPos(building->OldBuildingCenter(), OT_Building) -
       node().position());
  // The run ends with the first arrival, and later ways around the site are walked.
  if (std::exchange(mFirstTimeSeek, false)) mMovementSpeed = mOrginMovementSpeed;
  GoOn();
}

DESCRIBE(Farmer, NPC) {}

void Farmer::FindTarget() {
  const auto scene = QELCamera::ActiveScene();
  const Ref<TownCenter> home = scene->townCenter();
  if (mInBattle) return GoTo(home, SPEEDUP_FACTOR);
  if (mFirstTimeSeek) {
    if (!node().active()) {
      // Only a hidden farmer is put at the town centre; a visible one starts from where it stands.
      node().position(QELUtility::MapPosToWorldPos(home->GetBuildPosition(objectID), OT_Avatar));
    }
    mTargetCount = Random::between(TARGET_COUNT_MIN, TARGET_COUNT_MAX);
    node().active(true);
  }
  const Ref<QELBuilding> next = mTargetCount > 0 ? scene->GetFarmerTarget() : nullptr;
  // With 2 drawn, two calls may choose buildings and the third goes home and leaves -1, by which
  // the arrival knows that the tour is over.
  --mTargetCount;
  GoTo(next ? next.get() : home.get(), 1);
}

void Farmer::ArriveAtDestination() {
  StopJump();
  if (mInBattle) return HideAvatar();
  if (mTargetCount < 0) {
    HideAvatar();
    mFirstTimeSeek = true;
    const int pause = Random::below(STAYIN_TIME_MIN, STAYIN_TIME_MAX);
    MessageRouter::instance()->SendNpcSetStateMessage(STATE_Seek, uID, uID,
                                                      static_cast<float>(pause));
    return;
  }
  if (mTarget) Face(mTarget->node().position() - node().position());
  mFirstTimeSeek = false;
  GoOn();
}

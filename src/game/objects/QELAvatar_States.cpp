// What traps, spells and heroes do to a unit for some time: they throw it off the field, stun it,
// weaken its hits or freeze it. All of it counts fixed steps.
#include "battle/magic/SkillHits.h"
#include "battle/magic/Stonebowler.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hercules.h"
#include "config/units/SkillConf.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/animation/AnimControl.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace {

constexpr float flightHeight = 5;
constexpr int flightTurn = 10, flightEnd = 20;  // steps up, and until it is over

Hercules* stoneThrower(int uid) {
  const auto scene = QELCamera::ActiveScene();
  return dynamic_cast<Hercules*>(scene->GetObjectFromID(uid, false).get());
}

}  // namespace

void QELAvatar::StartSpring(int senderID) {
  MessageRouter::instance()->SendSetStateMessage(STATE_SPRING, uID, senderID, 0);
}

void QELAvatar::StateSpring(int senderID) {
  Show(AnimationType::Idle);
  if (!QELCamera::ActiveScene()->GetObjectFromID(senderID, false)) return;
  target(nullptr);
  mSpringCnt = 0;
  mSpringDir = {};
  mCurState = STATE_SPRING_Update;
  if (!InRecordEventMode()) RecordReplayCustomState(senderID, STATE_SPRING);
}

// Only its picture flies: whoever chases the unit goes by its place, and the way of the picture
// depends on chance and on the camera.
void QELAvatar::UpdateSpring() {
  if (mCurState != STATE_SPRING_Update) return;
  ++mSpringCnt;
  const float part = static_cast<float>(mSpringCnt) / flightTurn;
  if (mSpringCnt < flightTurn) {
    mRoot->localPosition({0, num::lerp(0, flightHeight, part), 0});
  } else {
    mRoot->localPosition({0, num::lerp(flightHeight, 0, part - 1), 0});
    node().localScale(Vec3::one() * num::lerp(1, 3, part - 1));
  }
  if (mSpringCnt == flightTurn) FlyToViewer();
  const auto turned = static_cast<float>(std::max(mSpringCnt - flightTurn, 0));
  mRoot->position(mRoot->position() + mSpringDir * turned);
  if (mSpringCnt > flightEnd) StopSpring();
}

// The rest of the flight goes out of the screen's lower edge.
void QELAvatar::FlyToViewer() {
  const auto camera = QELCamera::instance()->camera();
  if (!camera) return;
  const Vec3 shown = camera->toScreen(node().position());
  const Vec3 end = camera->toWorld({shown.x + Random::between(-20.0f, 20.0f), -10, 0});
  mSpringDir = (end - node().position()) / flightTurn;
}

void QELAvatar::StopSpring() {
  mCurHP = 0;
  MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, uID, uID, 0);
}

void QELAvatar::StartStun(int senderID) { StateStun(senderID); }

void QELAvatar::StateStun(int senderID) {
  Show(AnimationType::Idle);
  mElapseTime = 0;
  mCurState = STATE_Stun_Update;
  if (!InRecordEventMode()) RecordReplayCustomState(senderID, STATE_Stun);
  if (const Hercules* hero = stoneThrower(senderID)) {
    mDuration = hero->StonebowlerDuration();
    skill::hit(*hero, *this, hero->StoneAttackVal(), "Stonebowler");
  }
}

void QELAvatar::UpdateStun() {
  if (mCurState != STATE_Stun_Update) return;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mDuration) return;
  mElapseTime = 0;
  mCurState = STATE_Seek;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, uID, uID, 0);
}

void QELAvatar::StonebowlerDamage(int senderID) {
  const Hercules* hero = stoneThrower(senderID);
  if (!hero) return;
  mDuration = hero->StonebowlerDuration();
  skill::hit(*hero, *this, hero->GetStoneAttackVal(objectID), "Stonebowler");
}

void QELAvatar::StateWeakMode(int senderID) {
  mElapseTime = 0;
  mInWeakMode = true;
  if (!std::exchange(mInitCached, true)) mCachedAtkVal = mAttackComponent->damage();
  const Hercules* hero = stoneThrower(senderID);
  const auto conf = hero && hero->Skill() ? hero->Skill()->UpgradeConf() : nullptr;
  if (conf) {
    const float percent = static_cast<float>(conf->attackTimes);
    mAttackComponent->damage(num::toInt(static_cast<float>(mCachedAtkVal) * percent / 100));
  }
  if (!InRecordEventMode()) RecordReplayCustomState(senderID, STATE_Weak);
}

// Shares its clock with being stunned: whichever ends first starts it anew.
void QELAvatar::UpdateWeakMode() {
  if (!mInWeakMode) return;
  mElapseTime += Clock::stepTime();
  if (mElapseTime < mDuration) return;
  mAttackComponent->damage(mCachedAtkVal);
  mInWeakMode = false;
  mElapseTime = 0;
}

void QELAvatar::StateFroze() {
  Show(AnimationType::Idle);
  target(nullptr);
  mCurState = STATE_FROZE;
}

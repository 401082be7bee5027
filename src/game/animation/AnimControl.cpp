/*
 * Animates a figure either as a solid model through a StateAnimator or as a flat sprite with clips
 * named by direction. Control3D picks the way, and onWake must run first to find the animators.
 * ActionChange stores the action and DirectChange the heading. For sprites both lead to
 * CalculateDirectEx, which picks clip and mirroring from a table cached by action and level.
 * onStep then runs the attack timers, fires the delegates for the blow and the end, and turns the
 * figure.
 */
#include "game/animation/AnimControl.h"

#include "battle/units/AttackAnim.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/anim/StateAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/WeaponTrail.h"
#include "game/scenes/QELCamera.h"

DESCRIBE_ENUM(AnimationType) {
  MEMBERS(Idle, Walk, Attack, StandBy, Dead, SAttack, Fall, ClimbUp, SecKill);
}

DESCRIBE_ENUM(AnimationControlType) { MEMBERS(Normal, RandomRound); }

DESCRIBE(AnimationStat) {
  FIELDS(Idle, IdleFrameRate, Walk, WalkFrameRate, Attack1, Attack1FrameRate, Attack2,
         Attack2FrameRate, StandBy, StandByFrameRate);
}

DESCRIBE(AnimDirect) { FIELDS(Up, RightUp, Right, RightDown, Down); }

DESCRIBE(AnimDirect16) {
  FIELDS(Up, RightUp01, RightUp02, RightUp03, Right, RightDown01, RightDown02, RightDown03, Down);
}

DESCRIBE(AnimControl, Component) {
  PARTS(Control3D, AttackPoint, OrgPoint, RandomIdleTime, animStatus, NeedAddDirect, IsDirect16,
        hasUpDown, attackAnim, UpgradeLevel, animControlType, AttackDelayTime,
        AttackActionCompleteTime, AttackSDelayTime, AttackSHeroActionCompleteTime);
}

namespace {

constexpr float gap8 = 22.5f;      // half width of a direction
constexpr float firstAngle = 315;  // "up" on the screen, which looks across the map
constexpr const char* actionType = "ActionType";
constexpr const char* attackFlag = "AttackFlag";

// Degrees from the world's forward axis, clockwise: 0 to below 360.
float headingOf(float x, float z) {
  const float angle = Vec3::angle(Vec3::forward(), {x, 0, z});
  // The angle between two vectors has no sign, so headings with negative x take the rest of the
  // circle: x = -1, z = 0 gives 90, then 270.
  return x < 0 ? 360 - angle : angle;
}

}  // namespace

void AnimControl::onWake() {
  if (Control3D) {
    animControl = node().firstBelow<StateAnimator>(true);
    weaponTrail = node().firstBelow<WeaponTrail>(true);
  } else {
    animSprite = get<SpriteAnimator>();
    sprite = get<Sprite2D>();
    // Has to come before Act or Act16 is read, as it fills them; it also sets the clip's frame
    // rate.
    GetAnimNames();
    PlayAnimation(IsDirect16 ? Act16.RightUp02 : Act.RightUp);
    RotateAttackPoint(270);
    if (const auto camera = QELCamera::instance()) node().forward(camera->node().forward());
    // Replaces whatever was set before, so RandomRound lasts only when it is set after waking.
    animControlType = AnimationControlType::Normal;
    moveFrame = Random::between(IsDirect16 ? 3 : 2, IsDirect16 ? 5 : 3);
  }
  if (weaponTrail) weaponTrail->clear();
  nAttackTime = sAttackTime = 0;
  ActionChange(AnimationType::Idle, false);
}

void AnimControl::ActionChange(AnimationType actType, bool needReset) {
  // A sprite ignores a repeated action, so its clip isn't restarted. A model goes on, and
  // SetAction3D makes its own check for Attack.
  if (!Control3D && actType == mActType && !needReset) return;
  mActType = actType;
  if (needReset) mCachedCnfs.clear();       // the clips' names may have changed
  if (actType == AnimationType::SAttack) {  // each special attack has its own blow
    bOnceAttack = false;
    sAttackTime = sDelayTime = 0;
  }
  if (Control3D) return SetAction3D();
  // A cached table skips ClipOfAction, so without this call the rate and looping of the previous
  // action would stay.
  ClipOfAction();  // for its rate
  DirectChange(Direct.x, Direct.y, Direct.z);
}

// Levels count from 1, UpgradeLevel from 0. The reset gets past the early return when the figure
// is already idle.
void AnimControl::LevelChange(int level) {
  UpgradeLevel = level - 1;
  ActionChange(AnimationType::Idle, true);
}

// The clip's name without its direction. Its rate and whether it loops go with it.
std::string AnimControl::ClipOfAction() {
  if (animStatus.empty()) return "";
  // Levels outside the list use its nearest entry: with 3 entries, UpgradeLevel 5 reads index 2
  // and -1 reads 0.
  const AnimationStat& clips = animStatus[num::clamp(UpgradeLevel, 0, animStatus.size() - 1)];
  const auto use = [this](const std::string& clip, int rate, bool once) {
    frameRate = rate;
    NeedOnceForCompleteEvent = once;
    return clip;
  };
  switch (mActType) {
    case AnimationType::Idle:
      return use(clips.Idle, clips.IdleFrameRate, false);
    case AnimationType::Walk:
      return use(clips.Walk, clips.WalkFrameRate, false);
    case AnimationType::Attack:
      return use(clips.Attack1, clips.Attack1FrameRate, true);
    case AnimationType::StandBy:
      return use(clips.StandBy, clips.StandByFrameRate, true);
    // Other actions have no sprite clip here, and the rate and looping set before stay.
    default:
      return "";
  }
}

void AnimControl::GetAnimNames() {
  if (IsDirect16) {
    GetAnimName16();
  } else {
    GetAnimName();
  }
}

void AnimControl::GetAnimName() {
  const std::string clip = ClipOfAction();
  // StandBy has one clip for all directions, so its name gets no suffix.
  const bool directed = NeedAddDirect && mActType != AnimationType::StandBy;
  const auto named = [&](const char* direction) { return directed ? clip + direction : clip; };
  Act = {named("U"), named("RU"), named("R"), named("RD"), named("D")};
  // Places 1 and 7, 2 and 6, 3 and 5 share a clip; the later of each pair is shown mirrored.
  FillClock({Act.Up, Act.RightUp, Act.Right, Act.RightDown, Act.Down, Act.RightDown, Act.Right,
             Act.RightUp});
}

void AnimControl::GetAnimName16() {
  if (hasUpDown && actNamePlus.empty()) actNamePlus = "_up";
  const std::string clip = ClipOfAction();
  const auto named = [&](const char* direction) {
    return mActType == AnimationType::StandBy ? clip : clip + direction + actNamePlus;
  };
  Act16 = {named("U"),   named("RU1"), named("RU2"), named("RU3"), named("R"),
           named("RD1"), named("RD2"), named("RD3"), named("D")};
  const AnimDirect16& a = Act16;
  // Pairs up like the clock of 8: place 3, at 22.5 degrees, and place 13, at 247.5, both use
  // RightUp01.
  FillClock({a.Up, a.RightUp03, a.RightUp02, a.RightUp01, a.Right, a.RightDown03, a.RightDown02,
             a.RightDown01, a.Down, a.RightDown01, a.RightDown02, a.RightDown03, a.Right,
             a.RightUp01, a.RightUp02, a.RightUp03});
}

void AnimControl::FillClock(const std::vector<std::string>& clips) {
  const float step = 360.0f / static_cast<float>(clips.size());
  for (int i = 0; i < static_cast<int>(clips.size()); ++i) {
    actClockName[i] = clips[i];
    // With 8 clips the places lie at 315, 360, 45, 90 and so on. 360 is kept and not turned into
    // 0, which CalculateDirectEx relies on.
    const float angle = firstAngle + step * static_cast<float>(i);
    actClockAngle[i] = angle > 360 ? angle - 360 : angle;
  }
}

// One table for each action and level, in the order of the clock; made once.
const AnimControl::AngleCachedRef& AnimControl::InitAngleCnfs() {
  for (const AngleCachedRef& table : mCachedCnfs) {
    if (table.actType == mActType && table.level == UpgradeLevel) return table;
  }
  // The clock arrays hold one action at a time, so they are refilled before the table is copied
  // from them.
  GetAnimNames();
  AngleCachedRef& made = mCachedCnfs.emplace_back();
  made.actType = mActType;
  made.level = UpgradeLevel;
  const int count = IsDirect16 ? 16 : 8;
  for (int i = 0; i < count; ++i) {
    // Flip is 1 past the halfway place: with 8, that is places 5 to 7, at 180, 225 and 270
    // degrees.
    made.cnfs.push_back({actClockAngle[i], actClockName[i], i > count / 2 ? 1 : -1});
  }
  // The reference leads into mCachedCnfs, which a reset clears, so it must not be kept.
  return made;
}

void AnimControl::DirectChange(float x, float y, float z) {
  if (Control3D) {
    Direct = {x, y, z};
    mTargetAngle = headingOf(x, z);
    // Takes one step at once; onStep does the rest of the turn.
    return StepTurn(Clock::stepTime());
  }
  if (!animSprite) return;
  Direct = {x, y, z};
  CalculateDirectEx(headingOf(x, z), InitAngleCnfs(), IsDirect16 ? AngleGap16 : gap8);
}

void AnimControl::CalculateDirectEx(float angle, const AngleCachedRef& directions, float gap) {
  // The table has 360 but no 0: with a gap of 22.5, a heading of 10 becomes 370 and falls in the
  // place from 337.5 to 382.5.
  if (angle < gap) angle += 360;
  const auto found = std::ranges::find_if(directions.cnfs, [&](const AngleRef& one) {
    return one.angle - gap < angle && angle <= one.angle + gap;
  });
  if (found == directions.cnfs.end()) return;
  // Comparing with the default clip keeps repeated calls with the same heading from restarting it.
  if (animSprite->defaultClip != found->anim && animSprite->has(found->anim)) {
    animSprite->defaultClip = found->anim;
    SetAnimation(found->anim);
  }
  if (sprite) sprite->mirrored(found->flip == 1);
  RotateAttackPoint(found->angle);
}

void AnimControl::SetAnimation(const std::string& name) {
  mCurrentActName = name;
  // A turn during an attack waits for StepAttack, which swings with the new name once no blow is
  // pending.
  if (mActType == AnimationType::Attack) {
    needUpdataAnima = true;
  } else {
    PlayAnimation(name);
  }
}

void AnimControl::PlayAnimation(const std::string& name) {
  mCurrentActName = name;
  if (!animSprite || !animSprite->play(name)) return;
  const bool attacks = mActType == AnimationType::Attack && AttackActionCompleteTime > 0;
  // Fits the whole clip into the attack time: 12 frames over 0.8 seconds play at 15 a second.
  animSprite->rate = attacks
                         ? static_cast<float>(animSprite->frameCount()) / AttackActionCompleteTime
                         : static_cast<float>(frameRate);
  animSprite->wrap = NeedOnceForCompleteEvent ? Wrap::Once : Wrap::Loop;
}

void AnimControl::PlayAttacked() {
  if (!animControl) return;
  animControl->rebind();
  animControl->trigger("IsHitted");
}

void AnimControl::RotateAttackPoint(float angle) {
  // exchange stores the new angle and gives back the old, so the same angle twice moves nothing.
  // Where AttackPoint is set, OrgPoint must be too.
  if (!AttackPoint || std::exchange(mAttackAngle, angle) == angle) return;
  AttackPoint->rotateAround(OrgPoint->position(), Vec3::up(), angle - AttackPoint->localAngles().y);
  AttackPoint->localAngles({0, angle, 0});
}

// Drops a blow still in its delay and puts the timer at its end, so the next attack step starts a
// new swing.
void AnimControl::SetPetCompleteAttack() {
  isInAttackDelay = false;
  nAttackTime = AttackActionCompleteTime;
}

// With hasFirstAttacked off, the next swing doesn't wait for the attack time; a pending blow
// starts its delay again.
void AnimControl::ResetPetSkillAttackDelay() {
  delayTime = 0;
  hasFirstAttacked = false;
}

void AnimControl::ClearMaterials() {
  if (sprite && sprite->collection) sprite->collection->unloadTextures();
}

bool AnimControl::IsAnimName(const std::string& name) const {
  if (!Control3D) return name == mCurrentActName;
  const AnimationState* state = animControl ? animControl->state() : nullptr;
  return state && state->name == name;
}

float AnimControl::GetAnimLength(const std::string& name) const {
  const Ref<Clip> clip = animControl ? animControl->clip(name) : nullptr;
  return clip ? clip->length() : 0;
}

// A swing of either kind; the same one again when there is no other.
std::string AnimControl::GetRandomAttackActionName() {
  const bool first = Random::share() > 0.5f;
  const std::string other =
      text::replace(mCurrentActName, first ? "Attack2" : "Attack1", first ? "Attack1" : "Attack2");
  if (animSprite && animSprite->has(other)) mCurrentActName = other;
  return mCurrentActName;
}

void AnimControl::SetAction3D() {
  if (!animControl || !animControl->node().activeInScene()) return;
  switch (mActType) {
    case AnimationType::Attack:
      // Already attacking: a repeated call must not begin another swing in the middle of this one.
      if (animControl->parameter(actionType) == 2) return;
      animControl->parameter(actionType, 2);
      return SetNormalAttack();
    case AnimationType::SAttack:
      animControl->rebind();
      animControl->parameter(actionType, static_cast<float>(SAttackIntVal()));
      SetSuperAttack();
      return;
    case AnimationType::SecKill:
      return;
    default:
      // The enum's own number goes to the animator, so renumbering AnimationType would change what
      // it is told.
      animControl->parameter(actionType, static_cast<float>(mActType));
  }
}

void AnimControl::SetNormalAttack() {
  if (!animControl) return;
  // A negative mAtkRnd asks for a random share; zero or more is used as it stands, except that 0.5
  // is passed on as 0.6.
  const float value = mAtkRnd >= 0 ? mAtkRnd : Random::share();
  animControl->parameter("AttackRndValue", value == 0.5f ? 0.6f : value);
  animControl->parameter(attackFlag, 1);
  SetSuperAttack();
}

void AnimControl::SetSuperAttack() {
  if (weaponTrail) weaponTrail->timing(0.5f, 0.3f, 1);
}

void AnimControl::onStep() {
  const float seconds = Clock::stepTime();
  if (mActType == AnimationType::SAttack) StepSpecialAttack(seconds);
  if (mActType == AnimationType::Attack) StepAttack(seconds);
  if (Control3D) {
    StepSwing(seconds);
    // StepTurn covers only a part of what is left each time, so without this limit it would creep
    // on.
    if (std::fabs(node().localAngles().y - mTargetAngle) > sMinTurnAngle) StepTurn(seconds);
  } else if (animControlType == AnimationControlType::RandomRound &&
             mActType == AnimationType::Idle) {
    PlayIdleManualAnimation();
  }
}

void AnimControl::StepSpecialAttack(float seconds) {
  // The blow lands once for each special attack; ActionChange clears the flag for the next.
  if (!bOnceAttack) {
    sDelayTime += seconds;
    if (sDelayTime > AttackSDelayTime) {
      bOnceAttack = true;
      s_attackActionDelegate();
    }
  }
  sAttackTime += seconds;
  if (sAttackTime <= AttackSHeroActionCompleteTime) return;
  // Keeps the excess: with a time of 2 seconds, 2.05 leaves 0.05, and the end is told again about
  // every 2 seconds while the action lasts.
  sAttackTime -= AttackSHeroActionCompleteTime;
  s_attackAllCompleteDelegate();
}

// A swing is over, the next one begins, and its blow lands after the delay.
void AnimControl::StepAttack(float seconds) {
  nAttackTime += seconds;
  if (isInAttackDelay) {
    delayTime += seconds;
    if (delayTime <= AttackDelayTime) return;
    delayTime -= AttackDelayTime;
    // Cleared before the delegate runs, so a handler that changes the attack state isn't
    // overwritten.
    isInAttackDelay = false;
    attackActionDelegate();  // may be its own end
    if (attackAnim && attackAnim->node().activeInScene()) attackAnim->Attack();
    return;
  }
  if (std::exchange(needUpdataAnima, false)) Swing();
  // The first swing doesn't wait for the timer, so attackCompleteDelegate also fires before any
  // blow has landed.
  if (nAttackTime <= AttackActionCompleteTime && hasFirstAttacked) return;
  hasFirstAttacked = true;
  attackCompleteDelegate();
  // With a time of 1 second, 1.02 leaves 0.02 and the rhythm holds; a first swing at 0.02 would go
  // below zero without the floor.
  nAttackTime = std::max(0.0f, nAttackTime - AttackActionCompleteTime);
  Swing();
  isInAttackDelay = true;
  delayTime = 0;
}

void AnimControl::Swing() {
  if (Control3D) {
    SetNormalAttack();
  } else {
    PlayAnimation(GetRandomAttackActionName());
  }
}

// Solid models: ends the swing once its clip has been played.
void AnimControl::StepSwing(float seconds) {
  if (!animControl) return;
  const AnimationState* state = animControl->state();
  const bool special = mActType == AnimationType::SAttack;
  if (!special && mActType != AnimationType::Attack) {
    animControl->parameter(attackFlag, 0);
    return;
  }
  // Until the animator reaches a state with the swing's tag the parameter must stay, or the swing
  // could be called off before it starts.
  if (!state || state->tag != (special ? SAttakTagName() : "Attack")) return;
  if (animControl->share() < 1) {
    if (weaponTrail) weaponTrail->advance(Clock::now(), seconds);
    return;
  }
  if (weaponTrail) weaponTrail->clear();
  animControl->parameter(special ? actionType : attackFlag, 0);
}

void AnimControl::StepTurn(float seconds) {
  // Covers a share of the remaining angle: a step of 0.02 seconds takes 4 percent, so 90 degrees
  // shrink by 3.6.
  node().localAngles({0, lerpAngle(node().localAngles().y, mTargetAngle, 2 * seconds), 0});
}

// Turns by some directions one way, rests, and turns again.
void AnimControl::PlayIdleManualAnimation() {
  // Counts seconds in spite of its name.
  waitFrame += Clock::stepTime();
  const int count = IsDirect16 ? 16 : 8;
  if (inWait) {
    if (waitFrame <= waitTime) return;
    inWait = false;
    waitFrame = 0;
    waitTime = static_cast<float>(Random::between(2, 4));
    moveFrame = Random::between(IsDirect16 ? 3 : 2, IsDirect16 ? 5 : 3);
    return;
  }
  if (waitFrame <= RandomIdleTime) return;
  waitFrame = 0;
  if (actAnimFrameCount == 0) isSClock = Random::share() > 0.5f;
  // Adding count - 1 goes one place back without falling below zero: from place 0 of 8, (0 + 7) %
  // 8 is 7.
  actClockIndex = (actClockIndex + (isSClock ? 1 : count - 1)) % count;
  const AngleRef& next = InitAngleCnfs().cnfs[actClockIndex];
  PlayAnimation(next.anim);
  RotateAttackPoint(next.angle);
  if (sprite) sprite->mirrored(actClockIndex > count / 2);
  // After moveFrame turns the count is 0 again, which begins the rest and lets the next run draw a
  // new side. moveFrame must not be 0; onWake sets it for sprites.
  actAnimFrameCount = (actAnimFrameCount + 1) % moveFrame;
  inWait = actAnimFrameCount == 0;
}

DESCRIBE(AnimControl::AngleRef) { FIELDS(angle, anim, flip); }

DESCRIBE(AnimControl::AngleCachedRef) { FIELDS(actType, level, cnfs); }

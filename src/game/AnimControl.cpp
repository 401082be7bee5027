/*
 * Describes the data of an animation component: its enums, the clip names per action and per
 * direction, and the angle tables. The component's methods cover changes of action, direction and
 * level, attacks and the steps that take seconds. Each has NOT_BUILT() as its whole body, so the
 * field lists are what takes effect here.
 */
#include "game/AnimControl.h"

DESCRIBE_ENUM(AnimationType) {
  MEMBERS(Idle, Walk, Attack, StandBy, Dead, SAttack, Fall, ClimbUp, SecKill);
}

DESCRIBE_ENUM(AnimationControlType) { MEMBERS(Normal, RandomRound); }

// Five clips, each followed by its own frame rate. The actions from Dead to SecKill in
// AnimationType have no entry here.
DESCRIBE(AnimationStat) {
  FIELDS(Idle, IdleFrameRate, Walk, WalkFrameRate, Attack1, Attack1FrameRate, Attack2,
         Attack2FrameRate, StandBy, StandByFrameRate);
}

// Only Up, Down and the right side have names: five entries, which make eight directions once the
// three between are mirrored.
DESCRIBE(AnimDirect) { FIELDS(Up, RightUp, Right, RightDown, Down); }

// The same half circle in finer steps: nine entries, of which seven can be mirrored, make 16
// directions.
DESCRIBE(AnimDirect16) {
  FIELDS(Up, RightUp01, RightUp02, RightUp03, Right, RightDown01, RightDown02, RightDown03, Down);
}

DESCRIBE(AnimControl, Component) {
  PARTS(Control3D, AttackPoint, OrgPoint, RandomIdleTime, animStatus, NeedAddDirect, IsDirect16,
        hasUpDown, attackAnim, UpgradeLevel, animControlType, AttackDelayTime,
        AttackActionCompleteTime, AttackSDelayTime, AttackSHeroActionCompleteTime);
}

void AnimControl::onWake() { NOT_BUILT(); }

void AnimControl::onStep() { NOT_BUILT(); }

void AnimControl::ActionChange(AnimationType /*actType*/, bool /*needReset*/) { NOT_BUILT(); }

void AnimControl::DirectChange(float /*x*/, float /*y*/, float /*z*/) { NOT_BUILT(); }

void AnimControl::LevelChange(int /*level*/) { NOT_BUILT(); }

void AnimControl::SetAnimation(const std::string& /*name*/) { NOT_BUILT(); }

void AnimControl::PlayAnimation(const std::string& /*name*/) { NOT_BUILT(); }

void AnimControl::PlayAttacked() { NOT_BUILT(); }

void AnimControl::RotateAttackPoint(float /*angle*/) { NOT_BUILT(); }

void AnimControl::SetPetCompleteAttack() { NOT_BUILT(); }

void AnimControl::ResetPetSkillAttackDelay() { NOT_BUILT(); }

void AnimControl::ClearMaterials() { NOT_BUILT(); }

bool AnimControl::IsAnimName(const std::string& /*name*/) const { NOT_BUILT(); }

float AnimControl::GetAnimLength(const std::string& /*name*/) const { NOT_BUILT(); }

void AnimControl::SetAction3D() { NOT_BUILT(); }

void AnimControl::SetNormalAttack() { NOT_BUILT(); }

void AnimControl::SetSuperAttack() { NOT_BUILT(); }

// Returns nothing in spite of its name, as does GetAnimName16(), so a caller can't take a name
// from the call itself.
void AnimControl::GetAnimName() { NOT_BUILT(); }

void AnimControl::GetAnimName16() { NOT_BUILT(); }

// Handed out by reference, so the table must outlive the call; a local one would leave the caller
// with a dangling reference. The same holds for InitAngle16Cnfs().
const AnimControl::AngleCachedRef& AnimControl::InitAngle8Cnfs() { NOT_BUILT(); }

const AnimControl::AngleCachedRef& AnimControl::InitAngle16Cnfs() { NOT_BUILT(); }

// Takes the type that both Init methods return, so one routine can serve either table.
void AnimControl::CalculateDirectEx(float /*angle*/, const AngleCachedRef& /*directions*/,
                                    float /*gap*/) {
  NOT_BUILT();
}

std::string AnimControl::GetRandomAttackActionName() { NOT_BUILT(); }

void AnimControl::PlayIdleManualAnimation() { NOT_BUILT(); }

void AnimControl::StepAttack(float /*seconds*/) { NOT_BUILT(); }

void AnimControl::StepSpecialAttack(float /*seconds*/) { NOT_BUILT(); }

void AnimControl::StepTurn(float /*seconds*/) { NOT_BUILT(); }

DESCRIBE(AnimControl::AngleRef) { FIELDS(angle, anim, flip); }

DESCRIBE(AnimControl::AngleCachedRef) { FIELDS(actType, level, cnfs); }

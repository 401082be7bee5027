// Shows what a unit does and where it faces, and times its attacks: it calls the owner when a blow
// lands and when a swing is over. Drawn models have a clip for each action, level and direction, of
// which the left ones are the right ones mirrored. Solid models have a state animator, and turn.
//
// Attack times come from the settings alone, so that battles go on alike without any picture.
#pragma once

#include "engine/object/Component.h"

class AttackAnim;
class Node;
class Sprite2D;
class SpriteAnimator;
class StateAnimator;
class WeaponTrail;

enum class AnimationType : int {
  Idle = 0,
  Walk = 1,
  Attack = 2,
  StandBy = 3,
  Dead = 4,
  SAttack = 5,  // a special attack or a skill
  Fall = 6,
  ClimbUp = 7,
  SecKill = 8
};

enum class AnimationControlType : int {
  Normal = 0,
  RandomRound = 1  // while it is idle it looks around
};

struct AnimationStat {  // clips of one level, without their direction, and frames a second
  std::string Idle;
  int IdleFrameRate = 8;
  std::string Walk;
  int WalkFrameRate = 8;
  std::string Attack1;
  int Attack1FrameRate = 8;
  std::string Attack2;
  int Attack2FrameRate = 8;
  std::string StandBy;
  int StandByFrameRate = 8;
  DESCRIBED(AnimationStat)
};

struct AnimDirect {  // clips of one action
  std::string Up, RightUp, Right, RightDown, Down;
  DESCRIBED(AnimDirect)
};

struct AnimDirect16 {
  std::string Up, RightUp01, RightUp02, RightUp03, Right, RightDown01, RightDown02, RightDown03,
      Down;
  DESCRIBED(AnimDirect16)
};

class AnimControl : public Component {
 public:
  struct AngleRef {   // a direction
    float angle = 0;  // degrees
    std::string anim;
    int flip = -1;  // 1: mirrored
    DESCRIBED(AngleRef)
  };
  struct AngleCachedRef {  // all directions of an action
    AnimationType actType = AnimationType::Idle;
    int level = 0;
    std::vector<AngleRef> cnfs;
    DESCRIBED(AngleCachedRef)
  };

  static constexpr float sMinTurnAngle = 5;  // solid models do not turn for less
  static constexpr float AngleGap16 = 11.25f;

  // Of the model.
  bool Control3D = false;           // it is a solid one
  Ref<Node> AttackPoint, OrgPoint;  // where attacks begin, and what that turns around
  float RandomIdleTime = 0;         // seconds between two looks around
  Array<AnimationStat> animStatus;  // by level
  bool NeedAddDirect = true;        // clips are named by direction
  bool IsDirect16 = false;          // of which there are 16, not 8
  bool hasUpDown = false;           // and there is a set of clips for the air
  Ref<AttackAnim> attackAnim;       // may be none
  int UpgradeLevel = 0;             // from 0

  AnimationControlType animControlType = AnimationControlType::Normal;
  // Seconds: from the start of a swing to its blow, and to its end.
  float AttackDelayTime = 0.5f, AttackActionCompleteTime = 1;
  float AttackSDelayTime = 0, AttackSHeroActionCompleteTime = 1.5f;  // of special attacks
  Action attackActionDelegate, attackCompleteDelegate;
  Action s_attackActionDelegate, s_attackAllCompleteDelegate;

  void onWake() override;
  void onStep() override;

  void ActionChange(AnimationType actType, bool needReset);
  void DirectChange(float x, float y, float z);  // where to face
  void LevelChange(int level);                   // from 1
  void SetAnimation(const std::string& name);
  void PlayAnimation(const std::string& name);
  void PlayAttacked();
  void RotateAttackPoint(float angle);
  void SetactNamePlus(const std::string& suffix) { actNamePlus = suffix; }
  void SetFirstAttack(bool attacked) { hasFirstAttacked = attacked; }
  void SetAttackRnd(float value) { mAtkRnd = value; }
  void SetSecKill(bool on) { mIsSecKill = on; }
  void SetPetCompleteAttack();  // the swing is over
  void ResetPetSkillAttackDelay();
  void ClearMaterials();

  AnimationType ActType() const { return mActType; }
  const std::string& CurrentActName() const { return mCurrentActName; }
  bool IsAnimName(const std::string& name) const;
  float GetAnimLength(const std::string& name) const;  // of the first clip with that in its name
  Ref<StateAnimator> CharacterAnim() const { return animControl; }
  std::string SAttakTagName() const { return mIsSecKill ? "SecKill" : "SAttack"; }
  int SAttackIntVal() const { return mIsSecKill ? 8 : 5; }

 private:
  void SetAction3D();
  void SetNormalAttack();
  void SetSuperAttack();
  std::string ClipOfAction();
  void GetAnimNames();
  void GetAnimName();
  void GetAnimName16();
  void FillClock(const std::vector<std::string>& clips);
  const AngleCachedRef& InitAngleCnfs();
  void CalculateDirectEx(float angle, const AngleCachedRef& directions, float gap);
  std::string GetRandomAttackActionName();
  void PlayIdleManualAnimation();
  void Swing();
  void StepAttack(float seconds);
  void StepSwing(float seconds);
  void StepSpecialAttack(float seconds);
  void StepTurn(float seconds);

  AnimationType mActType = AnimationType::Idle;
  std::string mCurrentActName;
  int frameRate = 8;
  Vec3 Direct;                            // where it was last told to face
  bool NeedOnceForCompleteEvent = false;  // the clip does not loop
  Ref<SpriteAnimator> animSprite;
  Ref<Sprite2D> sprite;
  AnimDirect Act;
  AnimDirect16 Act16;
  std::string actNamePlus;  // at the end of names, with hasUpDown
  std::vector<AngleCachedRef> mCachedCnfs;

  // The swing under way.
  bool hasFirstAttacked = false;
  float nAttackTime = 0;
  bool isInAttackDelay = false;  // before its blow
  float delayTime = 0;
  bool needUpdataAnima = false;  // the next one faces another way
  float sAttackTime = 0, sDelayTime = 0;
  bool bOnceAttack = false;
  bool mIsSecKill = false;

  // Looking around: the directions clockwise, and the one it has reached.
  Array<std::string> actClockName = Array<std::string>(16);
  Array<float> actClockAngle = Array<float>(16);
  int actClockIndex = 0;
  bool isSClock = false;  // which way round
  int actAnimFrameCount = 0, moveFrame = 0;
  bool inWait = false;
  float waitFrame = 0, waitTime = 2;

  std::optional<float> mAttackAngle;  // to which the attack point is turned

  // Solid models.
  Ref<StateAnimator> animControl;
  Ref<WeaponTrail> weaponTrail;  // may be none
  float mTargetAngle = 0;
  float mAtkRnd = -1;  // chooses among the swings; below 0 by chance
  DESCRIBED(AnimControl)
};

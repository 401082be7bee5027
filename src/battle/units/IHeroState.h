// The two lives of a hero in a dungeon: wandering around its place, and fighting once somebody is
// near. The hero makes and switches them.
#pragma once

class AnimationEvents;
class Hero;

namespace Gof {

class IHeroState {
 public:
  explicit IHeroState(Hero* hero);
  virtual ~IHeroState() = default;
  virtual void Enter() = 0;
  virtual void Update() = 0;
  virtual void Exit() = 0;
  virtual void HandleEvent(int action) = 0;

 protected:
  Ref<Hero> mHero;
  DESCRIBED(IHeroState)
};

}  // namespace Gof

namespace ZVTools {

class BattleHeroState : public Gof::IHeroState {
 public:
  using IHeroState::IHeroState;
  void Enter() override;
  void Update() override;
  void Exit() override;
  void HandleEvent(int /*action*/) override {}
  DESCRIBED(BattleHeroState)
};

class IdleHeroState : public Gof::IHeroState {
 public:
  enum class IdleSk : int { None = 0, Standanby = 1, Move = 2 };

  explicit IdleHeroState(Hero* hero);
  void Enter() override;
  void Update() override;
  void Exit() override;
  void HandleEvent(int /*action*/) override {}

 private:
  void UpdateStandby();
  void UpdateMove();
  void NextAction();

  Vec3 mBirthPos;
  bool mInMoving = false;
  Vec3 mStartPos, mDesPos, mMoveDir;
  float mIdleElapseTime = 0;
  Ref<AnimationEvents> mAnimEvt;
  IdleSk mState = IdleSk::None;
  DESCRIBED(IdleHeroState)
};

}  // namespace ZVTools

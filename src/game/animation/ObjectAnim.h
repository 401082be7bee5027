// The looks of a building: sprites that are shown and hidden by its state and level, and the
// effects that play on it. The building says what it is; kinds that show more derive from this.
#pragma once

#include "engine/object/Component.h"

class Sprite2D;
class SpriteAnimator;

struct CachedAnimator {
  Ref<Sprite2D> sprite;
  Ref<SpriteAnimator> animator;
  DESCRIBED(CachedAnimator)
};

enum class ObjectAnim_AnimSk : int {
  None = 0,
  NeedLevel = 1,
  IdleEffect = 2,
  IdleAnim = 3,
  DestroyAnim = 4,
  InBuildAnim = 5,
  InUpgradeAnim = 6,
  Done = 7
};

struct StateAnims {  // a group of sprites
  ObjectAnim_AnimSk state = ObjectAnim_AnimSk::None;
  Array<Ref<Sprite2D>> anims;
  DESCRIBED(StateAnims)
};

class ObjectAnim : public Component {
 public:
  using AnimSk = ObjectAnim_AnimSk;
  enum class BuildStatus : int { Idle = 0, Update = 1, Destory = 2 };
  using Sprites = std::vector<Ref<Sprite2D>>;

  bool useCorvu2D = false;  // only the groups of nativeAnimList count
  Sprites NeedLevelList;    // with a frame for each level
  Sprites IdleEffectList;
  Sprites IdleAnimList;
  Sprites DestoryAnimList;     // the ruin
  Sprites InbuildingAnimList;  // before the first level
  Sprites InUpdateAnimList;    // upgrades
  Array<StateAnims> nativeAnimList;

  void onWake() override;
  virtual void SetLevel(int level);
  virtual void SetIdle();
  virtual void SetDestory();
  virtual void SetInUpdate();
  void SetAnimsBySk(const std::vector<AnimSk>& groups);  // shows these alone
  BuildStatus currentStatus() const { return mCurrentStatus; }
  Ref<SpriteAnimator> GetAnimatorBySprite(Sprite2D* sprite);
  void FindParticles();  // reports sprites without pictures

  // The scale is the building's width in cells.
  void EffectSelectFood(int buildID);
  void EffectSelectGold(int buildID);
  void EffectPutDown(int scale);
  void EffectDestory(int scale);
  void EffectCompleteUpgrade(int scale);

 protected:
  void SetNativeLevel();
  void SetNativeIdleAnims();
  static void Show(const Sprites& sprites, bool show);

  int Level = 0;
  BuildStatus mCurrentStatus = BuildStatus::Idle;
  std::vector<CachedAnimator> mCachedAnims;
  DESCRIBED(ObjectAnim)
};

// Shows one of several pictures of rubble.
class RandomSprite : public Component {
 public:
  Array<std::string> randomSprite = {"brokenbuild", "brokenbuild02", "brokenbuild03"};

  void onStart() override;
  DESCRIBED(RandomSprite)
};

/*
 * Declares ObjectAnim and RandomSprite as components, with two plain structs for the records that
 * go with them.
 */
#pragma once

#include "engine/object/Component.h"

struct CachedAnimator {
  DESCRIBED(CachedAnimator)
};

class ObjectAnim : public Component {
 public:
  /* The explicit numbers keep each state's value fixed when another name is inserted between them. */
  enum class AnimSk : int {
    None = 0,
    NeedLevel = 1,
    IdleEffect = 2,
    IdleAnim = 3,
    DestroyAnim = 4,
    InBuildAnim = 5,
    InUpgradeAnim = 6,
    Done = 7
  };
  enum class BuildStatus : int {};
  DESCRIBED(ObjectAnim)
};

class RandomSprite : public Component {
 public:
  DESCRIBED(RandomSprite)
};

struct StateAnims {
  DESCRIBED(StateAnims)
};

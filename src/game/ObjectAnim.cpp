#include "game/ObjectAnim.h"

DESCRIBE(CachedAnimator) {}

DESCRIBE(ObjectAnim, Component) {}

DESCRIBE_ENUM(ObjectAnim::AnimSk) {
  MEMBERS(None, NeedLevel, IdleEffect, IdleAnim, DestroyAnim, InBuildAnim, InUpgradeAnim, Done);
}

DESCRIBE_ENUM(ObjectAnim::BuildStatus) { MEMBERS(); }

DESCRIBE(RandomSprite, Component) {}

DESCRIBE(StateAnims) {}

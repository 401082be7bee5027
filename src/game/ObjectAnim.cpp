/*
 * Describes the animation component of map objects and its helper types. ObjectAnim keeps a
 * separate list for each situation, such as level, idle, destruction, building and upgrading.
 * CachedAnimator pairs a sprite with its animator, and StateAnims pairs a state with its
 * animations. RandomSprite is an independent component with a single part.
 */
#include "game/ObjectAnim.h"

DESCRIBE(CachedAnimator) { FIELDS(sprite, animator); }

// The names follow the numbers in the header, None = 0 to Done = 7. A state added to the enum does
// not appear here by itself.
DESCRIBE_ENUM(ObjectAnim_AnimSk) {
  MEMBERS(None, NeedLevel, IdleEffect, IdleAnim, DestroyAnim, InBuildAnim, InUpgradeAnim, Done);
}

DESCRIBE(StateAnims) { FIELDS(state, anims); }

// These names are the component's members, so their spelling counts: the part is DestoryAnimList,
// although the matching AnimSk value is DestroyAnim.
DESCRIBE(ObjectAnim, Component) {
  PARTS(useCorvu2D, NeedLevelList, IdleEffectList, IdleAnimList, DestoryAnimList,
        InbuildingAnimList, InUpdateAnimList, nativeAnimList);
}

void ObjectAnim::onWake() { NOT_BUILT(); }

void ObjectAnim::SetLevel(int /*level*/) { NOT_BUILT(); }

void ObjectAnim::SetIdle() { NOT_BUILT(); }

void ObjectAnim::SetDestory() { NOT_BUILT(); }

void ObjectAnim::SetInUpdate() { NOT_BUILT(); }

void ObjectAnim::SetAnimsBySk(const std::vector<AnimSk>& /*groups*/) { NOT_BUILT(); }

Ref<SpriteAnimator> ObjectAnim::GetAnimatorBySprite(Sprite2D* /*sprite*/) { NOT_BUILT(); }

void ObjectAnim::FindParticles() { NOT_BUILT(); }

void ObjectAnim::EffectSelectFood(int /*buildID*/) { NOT_BUILT(); }

void ObjectAnim::EffectSelectGold(int /*buildID*/) { NOT_BUILT(); }

void ObjectAnim::EffectPutDown(int /*scale*/) { NOT_BUILT(); }

void ObjectAnim::EffectDestory(int /*scale*/) { NOT_BUILT(); }

void ObjectAnim::EffectCompleteUpgrade(int /*scale*/) { NOT_BUILT(); }

void ObjectAnim::SetNativeLevel() { NOT_BUILT(); }

void ObjectAnim::SetNativeIdleAnims() { NOT_BUILT(); }

void ObjectAnim::Show(const Sprites& /*sprites*/, bool /*show*/) { NOT_BUILT(); }

DESCRIBE_ENUM(ObjectAnim::BuildStatus) { MEMBERS(Idle, Update, Destory); }

DESCRIBE(RandomSprite, Component) { PARTS(randomSprite); }

void RandomSprite::onStart() { NOT_BUILT(); }

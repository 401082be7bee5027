/*
 * Shows and hides groups of sprites to match the state and level of a building. Each state setter
 * records the state, then passes whole lists to Show, which skips empty references. SetLevel picks
 * a frame in the level sprites, or hands level 0 on to SetInUpdate. With useCorvu2D set, levels
 * and idling go through the groups of nativeAnimList instead. Animators are looked up once for
 * each sprite and kept.
 */
#include "game/animation/ObjectAnim.h"

#include "battle/effects/EffectManager.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(CachedAnimator) { FIELDS(sprite, animator); }

DESCRIBE_ENUM(ObjectAnim_AnimSk) {
  MEMBERS(None, NeedLevel, IdleEffect, IdleAnim, DestroyAnim, InBuildAnim, InUpgradeAnim, Done);
}

DESCRIBE(StateAnims) { FIELDS(state, anims); }

DESCRIBE(ObjectAnim, Component) {
  PARTS(useCorvu2D, NeedLevelList, IdleEffectList, IdleAnimList, DestoryAnimList,
        InbuildingAnimList, InUpdateAnimList, nativeAnimList);
}

// The sprites stand upright for the camera.
void ObjectAnim::onWake() {
  if (const auto camera = QELCamera::instance()) node().forward(camera->node().forward());
  SetIdle();
  for (const Ref<Sprite2D>& sprite : NeedLevelList) {
    // The frames here stand for levels, so playing on activation would run through them.
    if (const auto animator = GetAnimatorBySprite(sprite)) animator->playsOnActivation = false;
  }
}

void ObjectAnim::SetLevel(int level) {
  if (useCorvu2D) return SetNativeLevel();
  // Stored before the test below, since SetInUpdate reads it to tell a first build from an
  // upgrade.
  Level = level;
  if (level == 0) return SetInUpdate();
  for (const Ref<Sprite2D>& sprite : NeedLevelList) {
    // Frames count from 0 and levels from 1, so level 3 shows frame 2.
    if (const auto animator = GetAnimatorBySprite(sprite)) animator->frame(level - 1);
  }
}

void ObjectAnim::SetIdle() {
  mCurrentStatus = BuildStatus::Idle;
  if (useCorvu2D) return SetNativeIdleAnims();
  // Hiding comes before showing, so a sprite that is also in an idle list ends up visible.
  for (const Sprites* hidden : {&DestoryAnimList, &InbuildingAnimList, &InUpdateAnimList}) {
    Show(*hidden, false);
  }
  Show(IdleAnimList, true);
  Show(IdleEffectList, true);
}

void ObjectAnim::SetDestory() {
  mCurrentStatus = BuildStatus::Destory;
  for (const Sprites* hidden :
       {&IdleAnimList, &InbuildingAnimList, &InUpdateAnimList, &IdleEffectList}) {
    Show(*hidden, false);
  }
  Show(DestoryAnimList, true);
}

void ObjectAnim::SetInUpdate() {
  mCurrentStatus = BuildStatus::Update;
  // An upgrade from level 2 keeps the idle sprites and adds those of the upgrade. At level 0 there
  // is no building to show yet, so only the first build's sprites appear.
  const bool stands = Level > 0;
  Show(DestoryAnimList, false);
  Show(IdleEffectList, false);
  Show(InbuildingAnimList, !stands);
  Show(InUpdateAnimList, stands);
  Show(IdleAnimList, stands);
}

void ObjectAnim::Show(const Sprites& sprites, bool show) {
  for (const Ref<Sprite2D>& sprite : sprites) {
    if (sprite) sprite->node().active(show);
  }
}

void ObjectAnim::SetAnimsBySk(const std::vector<AnimSk>& groups) {
  // The first pass hides the unwanted groups and the second shows the wanted ones. A sprite that
  // belongs to both kinds therefore ends up shown, whatever the order of the groups.
  for (const bool show : {false, true}) {
    for (const StateAnims& group : nativeAnimList) {
      const bool wanted = std::find(groups.begin(), groups.end(), group.state) != groups.end();
      if (wanted == show) Show({group.anims.begin(), group.anims.end()}, show);
    }
  }
}

void ObjectAnim::SetNativeLevel() { SetAnimsBySk({AnimSk::NeedLevel}); }

void ObjectAnim::SetNativeIdleAnims() { SetAnimsBySk({AnimSk::IdleAnim}); }

Ref<SpriteAnimator> ObjectAnim::GetAnimatorBySprite(Sprite2D* sprite) {
  if (!sprite) return nullptr;
  for (const CachedAnimator& known : mCachedAnims) {
    if (known.sprite == sprite) return known.animator;
  }
  // A missing animator is stored too, so a sprite without one is not searched again. An animator
  // added to the sprite later would not be noticed.
  mCachedAnims.push_back({sprite, sprite->get<SpriteAnimator>()});
  return mCachedAnims.back().animator;
}

void ObjectAnim::FindParticles() {
  for (const Sprites* list : {&NeedLevelList, &IdleEffectList, &IdleAnimList, &DestoryAnimList,
                              &InbuildingAnimList, &InUpdateAnimList}) {
    for (const Ref<Sprite2D>& sprite : *list) {
      if (!sprite->collection) Log::error("Invalid sprite {}", sprite->node().name);
    }
  }
}

void ObjectAnim::EffectSelectFood(int buildID) {
  EffectManager::instance()->EffectSelectFood(node().position(), buildID);
}

void ObjectAnim::EffectSelectGold(int buildID) {
  EffectManager::instance()->EffectSelectGold(node().position(), buildID);
}

void ObjectAnim::EffectPutDown(int scale) {
  EffectManager::instance()->EffectPutDown(node().position(), scale);
}

void ObjectAnim::EffectDestory(int scale) {
  EffectManager::instance()->EffectDestory(node().position(), scale);
}

void ObjectAnim::EffectCompleteUpgrade(int scale) {
  // Unlike the other effects, this one plays at the parent's position, so the node must have a
  // parent.
  EffectManager::instance()->EffectCompleteUpgrade(node().parent()->position(), scale);
}

DESCRIBE_ENUM(ObjectAnim::BuildStatus) { MEMBERS(Idle, Update, Destory); }

DESCRIBE(RandomSprite, Component) { PARTS(randomSprite); }

void RandomSprite::onStart() {
  // An empty list leaves the sprite with the picture it already has.
  if (!randomSprite.empty()) {
    get<Sprite2D>()->picture = randomSprite[Random::below(0, randomSprite.size())];
  }
}

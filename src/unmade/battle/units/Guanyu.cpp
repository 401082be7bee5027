/*
 * Sets up two heroes who fight hand to hand, and keeps the name shown for them in step with their
 * life. Each Init lets Hero do its part, narrows the skill to the type this hero needs and shows
 * the owner's name; Clear and both ways of being destroyed remove it. Liubei also controls when
 * mUseSkill is set and starts his summons in StateSkill.
 */
#include "unmade/battle/units/Guanyu.h"

#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "engine/object/Node.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/BriefInfo.h"
#include "unmade/battle/magic/Summon_01.h"
#include "unmade/battle/magic/Whirlwind_02.h"

// In replays and on visits the player looks at somebody else's heroes, at home and in the editor of
// layouts at his own.
static std::string ownerOf(const Hero& hero) {
  const bool elsewhere =
      QELCamera::ActiveScene<ReplaySceneManager>() || QELCamera::ActiveScene<FriendSceneManager>();
  const auto players = PlayerManager::instance();
  // In a battle of his own, a friendly hero gives true != false and carries the player's name. In
  // a replay, it gives true != true and carries the opponent's, while the other side gets the
  // player's. In the player's own scenes the second test settles it.
  const bool own = hero.friend_() != elsewhere || QELCamera::instance()->IsPlayerScene();
  return (own ? players->Player : players->Opponent)->GetNickName();
}

DESCRIBE(Guanyu, Hero) {}

void Guanyu::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  // Null if the hero has a skill of another type. Read after Hero::Init, which comes first in each
  // of these classes.
  mHeroSkill = dynamic_cast<Whirlwind_02*>(mSkill.get());
  mHeroName = ShowName(ownerOf(*this));
}

void Guanyu::Clear() {
  Hero::Clear();
  if (mHeroName) mHeroName->Clear();
}

void Guanyu::StateDestory(int senderID) {
  // While events are recorded, hero and name both stay; a replay takes the hero away through
  // StateReplayDestroy instead.
  if (InRecordEventMode()) return;
  Hero::StateDestory(senderID);
  if (mHeroName) mHeroName->Clear();
}

void Guanyu::StateReplayDestroy(QELMessage* message) {
  Hero::StateReplayDestroy(message);
  if (mHeroName) mHeroName->Clear();
}

void Guanyu::StateAttack() {
  Hero::StateAttack();
  EffectManager::instance()->HeroHitEffect(node().position(), objectID);
}

DESCRIBE(Liubei, Hero) {}

void Liubei::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mHeroSkill = dynamic_cast<Summon_01*>(mSkill.get());
  mHeroName = ShowName(ownerOf(*this));
  // A friendly Liubei has the flag from the start, one on the other side only from his first
  // attack on, see StateAttack.
  if (mFriend) mUseSkill = true;
}

void Liubei::Clear() {
  Hero::Clear();
  if (mHeroName) mHeroName->Clear();
}

void Liubei::StateDestory(int senderID) {
  if (InRecordEventMode()) return;
  Hero::StateDestory(senderID);
  if (mHeroName) mHeroName->Clear();
}

void Liubei::StateReplayDestroy(QELMessage* message) {
  Hero::StateReplayDestroy(message);
  if (mHeroName) mHeroName->Clear();
}

void Liubei::StateAttack() {
  Hero::StateAttack();
  if (!mFriend) mUseSkill = true;
  EffectManager::instance()->HeroHitEffect(node().position(), objectID);
}

void Liubei::StateSkill() {
  Hero::StateSkill();
  // The state may be entered repeatedly: CallRandomArmy ignores all calls after the first.
  if (mHeroSkill) mHeroSkill->CallRandomArmy();
}

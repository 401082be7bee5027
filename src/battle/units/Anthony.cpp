/*
 * Runs two heroes whose attack brings supporting troops. Init finds the SupportCall among their
 * skills, and each StateAttack offers it a chance to call before the hit effect is shown. The
 * mercenary also shows its owner's name, which is cleared on each way it can leave the battle.
 */
#include "battle/units/Anthony.h"

#include "battle/effects/EffectManager.h"
#include "battle/magic/SupportCall.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "engine/object/Node.h"
#include "game/objects/ObjectData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "ui/above_objects/BriefInfo.h"

namespace {

// A defender calls troops as soon as it fights; in a hero dungeon only once.
void callSupport(Hero& hero, SupportCall* call) {
  // Attackers are left out because SupportCall::Init makes their call. This runs on each attack,
  // but SupportCall's own flag stops further troops.
  if (hero.friend_() || !call || !call->Availbale()) return;
  hero.useSkill(true);
  call->CallRandomArmy();
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  // Once unavailable, the skill fails the check above, so later attacks do not reach useSkill
  // either.
  if (battle && battle->InHeroDungeon()) call->SetAvailable(false);
}

}  // namespace

DESCRIBE(Anthony, Hero) {}

void Anthony::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  // Null if the hero carries another skill, which callSupport accepts.
  mSupportCall = dynamic_cast<SupportCall*>(mSkill.get());
}

void Anthony::StateAttack() {
  Hero::StateAttack();
  callSupport(*this, mSupportCall);
  EffectManager::instance()->HeroHitEffect(node().position(), objectID);
}

DESCRIBE(Mercenary, Hero) {}

void Mercenary::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mSupportCall = dynamic_cast<SupportCall*>(mSkill.get());
  const auto players = PlayerManager::instance();
  const bool replay = QELCamera::ActiveScene<ReplaySceneManager>();  // of an attack on the player
  // Live, an attacker belongs to Player and a defender to Opponent. In a replay it is the reverse,
  // so a replayed attacker takes the opponent's name.
  const auto& owner = data->IsAttacker() != replay ? players->Player : players->Opponent;
  mHeroName = ShowName(InRecordEventMode() ? "" : owner->GetNickName());
}

void Mercenary::Clear() {
  Hero::Clear();
  if (mHeroName) mHeroName->Clear();
}

void Mercenary::StateDestory(int senderID) {
  // With recorded events even the base handling is skipped; StateReplayDestroy then ends the hero
  // and clears the name.
  if (InRecordEventMode()) return;
  Hero::StateDestory(senderID);
  if (mHeroName) mHeroName->Clear();
}

void Mercenary::StateReplayDestroy(QELMessage* message) {
  Hero::StateReplayDestroy(message);
  if (mHeroName) mHeroName->Clear();
}

void Mercenary::StateAttack() {
  Hero::StateAttack();
  callSupport(*this, mSupportCall);
  EffectManager::instance()->HeroHitEffect(node().position(), objectID);
}

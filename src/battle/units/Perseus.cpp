/*
 * Gives a hero a sword swing and keeps its skill switched off. Init chooses the Fight attack and,
 * inside a HighLimitSceneManger scene, starts loading the swing. From then on the animation events
 * of the model reach OnAttackEventReceived, which plays it.
 */
#include "battle/units/Perseus.h"

#include "battle/effects/ZVAnimationEventHelper.h"
#include "battle/magic/QELSkill.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "game/animation/AnimControl.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"

namespace Pvp {

DESCRIBE(Perseus, Hero) {
  PARTS(goAtkCfx, goBullet, goHitCfx);
  HANDLERS(OnAttackEventReceived);
}

void Perseus::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  if (QELCamera::ActiveScene<HighLimitSceneManger>()) LoadAttackCfx();
  if (mSkill) mSkill->SetAvailable(false);
}

void Perseus::StateDestory(int senderID) {
  Hero::StateDestory(senderID);
  if (const auto hud = QuvGameManager::instance()->battleUI) hud->NotifyMagicCards();
}

void Perseus::LoadAttackCfx() {
  if (auto* events = node().firstBelow<QuvUI::ZVAnimationEventHelper>(true)) {
    events->SetEventDelegate({this, &Perseus::OnAttackEventReceived});
  }
  // A second Init sets the delegate again but loads nothing once goBullet is there.
  if (goBullet) return;
  KnifeSwing::Load(*this, {this, [this](Bundle& bundle) {
                             goBullet = bundle.load<Node>("OctavianAtkEffect01");
                             goHitCfx = bundle.load<Node>("OctavianRockFallHit");
                             mGoCfxAtk = bundle.load<Node>("Octavian_effect_Atk_normal01knife");
                             // Attached in the callback, since mGoCfxAtk has its template only
                             // when the bundle has come.
                             mSwing.Attach(*this, mGoCfxAtk);
                           }});
}

// The name of the event is dropped; what counts is whether the animation is Attack1 at this
// moment.
void Perseus::OnAttackEventReceived(const std::string& /*aname*/) { PlayAttackAnim(); }

void Perseus::PlayAttackAnim() { mSwing.Play(mAnim->IsAnimName("Attack1")); }

}  // namespace Pvp

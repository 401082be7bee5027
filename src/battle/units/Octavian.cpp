/*
 * Gives this hero falling rocks as a skill and streaks for his blades. An order from the player or
 * from a replay only sets mUseSkill and where to aim; StateSkill later throws either one rock at
 * the chosen place or a series around a target. Each rock reports its landing to BulletDamage,
 * which deals the damage and allows the next order. Scattered places come from the hero's own
 * chance, so the number and order of draws must stay the same.
 */
#include "battle/units/Octavian.h"

#include "battle/effects/EffectManager.h"
#include "battle/effects/QELParabolaShoot.h"
#include "battle/effects/ZVAnimationEventHelper.h"
#include "battle/magic/SkillHits.h"
#include "battle/magic/ZVRockFall.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "engine/store/Bundle.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroDataDecorator.h"

namespace Pvp {

DESCRIBE(Octavian, Hero) {
  PARTS(goAtkCfx, goBullet, goHitCfx);
  HANDLERS(OnAttackEventReceived);
  CLASS_MARK(FramesOnSteps{});  // his rocks fall on the same steps on every machine
}

namespace {

void refreshCards() {
  if (const auto hud = QuvGameManager::instance()->battleUI) hud->NotifyMagicCards();
}

// A place on a circle, by the hero's own chance.
Vec3 onCircle(int uid, float radius) {
  QELRandom& random = RandomManager::instance()->Get(uid);
  // The first draw gives x and the circle gives z, with its sign by a second draw. For radius 5, a
  // draw of 1600 gives x = 3 and z = 4 or -4. The point lies on the rim, not inside.
  const float x = radius * (static_cast<float>(random.Rand(2001)) / 1000 - 1);
  // Near the rim rounding can push the difference below zero, and the root of that would be no
  // number.
  const float z = std::sqrt(std::max(radius * radius - x * x, 0.0f));
  return {x, 0, random.Rand(2) == 0 ? z : -z};
}

}  // namespace

void Octavian::InitWithPredefinedData() {
  Hero::InitWithPredefinedData();
  if (!mHeroData) return;
  if (const auto& known = mHeroData->DecoratorData()) {
    // The decorator belongs to the record and outlives this hero object, so an existing one is
    // taken over. If it is of another kind, mDctData stays null and RockRow finds nothing.
    mDctData = std::dynamic_pointer_cast<QuvData::OctavianDecorator>(known);
    known->InitConfs();
    return;
  }
  mDctData = std::make_shared<QuvData::OctavianDecorator>();
  mDctData->SetHero(mHeroData);
  mHeroData->DecoratorData(mDctData);
}

void Octavian::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  // Null when the hero has no skill or a different one; the skill's methods then do nothing.
  mRock = dynamic_cast<QuvUI::ZVRockFall*>(mSkill.get());
  if (mRock && (InRecordEventMode() || !mFriend)) mRock->SetAvailable(false);
  if (!QELCamera::ActiveScene<HighLimitSceneManger>()) return;
  LoadAttackCfx();
  if (mRock && mFriend) mRock->TriggerCheck();
}

void Octavian::StateDestory(int senderID) {
  Hero::StateDestory(senderID);
  refreshCards();
}

int Octavian::MagicTimes() const { return mRock ? mRock->LeftTimes() : 0; }

std::shared_ptr<Conf::RockFallUpConf> Octavian::RockRow() const {
  return mDctData ? mDctData->RockUpCnf() : nullptr;
}

// An order is dropped while a rock is on its way or the cooldown runs.
void Octavian::PlayMagic(Vec3 position) {
  if (!CanBeAttack() || mInMagic || serverNow() < mMagCd) return;
  // The replay gets the place that was asked for, not the scattered one, because CastAt draws the
  // scatter anew from the same chance.
  ReplayManager::instance()->AddHeroOrder(uID, position);
  CastAt(position);
}

// The cast itself comes with his next attack or step.
void Octavian::CastAt(Vec3 position) {
  const auto row = RockRow();
  if (!row) return;
  mUseSkill = true;
  mMagHitPos = position + onCircle(uID, row->rndRadius);
}

// The recorded cells are kept for FindHitCells, which hands them out in place of new draws.
void Octavian::SetReplaySkill(int targetUid, const std::vector<int>& hits) {
  if (!mRock) return;
  mRock->SetReplayTarget(QELCamera::ActiveScene()->GetObjectFromID(targetUid, false));
  mRpSkHits = hits;
  mUseSkill = true;
}

void Octavian::StateSkill() {
  Hero::StateSkill();
  if (!mRock) return;
  if (mDctData && mDctData->RockCnf()) {
    mMagCd = serverNow() + mDctData->RockCnf()->interval;
  }
  // In a replay even a cast by hand goes through ThrowRocks. It was recorded with a single cell,
  // so a single rock falls there too.
  const bool byHand = mHeroData && mHeroData->IsManualSkill();
  if (byHand && !InRecordEventMode()) {
    Record({QELUtility::WorldPosToOneDimen(mMagHitPos, OT_Avatar)});
    ThrowRock(mMagHitPos);
  } else {
    ThrowRocks();
  }
  refreshCards();
}

void Octavian::Record(const std::vector<int>& cells) {
  const Ref<QELObject> hit = mRock->HitTarget();
  // -1 stands for no target.
  ReplayManager::instance()->AddHeroSkillRecord(uID, hit ? hit->uID : -1, cells);
}

void Octavian::ThrowRocks() {
  constexpr float between = 0.2f;  // seconds
  // All places are chosen and recorded before the first rock flies, so a target that moves
  // meanwhile doesn't change them.
  const std::vector<int> cells = FindHitCells();
  const Ref<QELObject> aim = mRock->HitTarget() ? mRock->HitTarget() : mTarget;
  Record(cells);
  for (int i = 0; i < static_cast<int>(cells.size()); ++i) {
    // The rocks start at 0, 0.2, 0.4 seconds and so on.
    run(LaterThrowRock(QELUtility::OneDimenToWorldPos(cells[i], OT_Avatar),
                       static_cast<float>(i) * between));
  }
  if (!aim) return;
  guarded("showing where rocks will fall", [&] {
    bool returnsByItself = true;
    EffectManager::instance()->PlayResSpawnEffect(EffectManager::CCfxAttackRange, nullptr,
                                                  aim->node().position(), returnsByItself);
  });
}

std::vector<int> Octavian::FindHitCells() {
  if (InRecordEventMode()) return mRpSkHits;
  const Ref<QELObject> aim = mRock->HitTarget() ? mRock->HitTarget() : mTarget;
  const auto row = RockRow();
  std::vector<int> cells;
  if (!aim || !row) return cells;
  // The row's probability serves as the number of rocks: 3 gives three cells, and 0 gives none.
  for (int i = num::toInt(row->probability); i > 0; --i) {
    cells.push_back(QELUtility::WorldPosToOneDimen(
        aim->node().position() + onCircle(uID, row->rndRadius), OT_Avatar));
  }
  return cells;
}

Routine Octavian::LaterThrowRock(Vec3 p, float delay) {
  if (delay > 0) co_await seconds(delay);
  ThrowRock(p);
}

void Octavian::ThrowRock(Vec3 p) {
  const Ref<Node> original = goBullet ? goBullet : mRock->pfbShoot;
  if (!original) return;
  // Rocks come from outside, along the line from the centre of the world through the target. For a
  // target at (30, 0, 40) and a rockRange of 100, the direction is (0.6, 0, 0.8) and the start
  // (60, 0, 80). Within a distance of 1 from the centre the direction would be unreliable, so a
  // fixed diagonal is used.
  const Vec3 direction = (p.lengthSquared() > 1 ? p : Vec3(1, 0, 1)).unit();
  const Vec3 start = direction * mRock->rockRange;
  Node* rock = ObjectPool::take(original, start, Quat::look(direction));
  rock->parent(nullptr);
  rock->localRotation({});
  rock->position(start);
  auto* shot = rock->get<QuvUI::QELParabolaShoot>();
  shot->SetDamageDelegate({this, &Octavian::BulletDamage});
  if (goHitCfx) shot->SetHitEffect(goHitCfx);
  mInMagic = true;  // until a rock has landed
  shot->Shoot(this, start, p);
}

// The damage goes to the skill's target and depends on its kind; where the rock landed doesn't
// matter. The camera shakes even if nobody is hit.
void Octavian::BulletDamage(Vec3 /*hitPos*/) {
  mInMagic = false;
  const auto row = RockRow();
  if (const Ref<QELObject> hit = mRock->HitTarget(); hit && row) {
    skill::hit(*this, *hit, row->GetFavoriteAtk(hit->objectID), "ZVRockFall");
  }
  QELCamera::instance()->Shake(-1);
}

void Octavian::LoadAttackCfx() {
  // Hooked up before the early return, so the streaks get their events even when the bullet is
  // already there.
  if (auto* events = node().firstBelow<QuvUI::ZVAnimationEventHelper>(true)) {
    events->SetEventDelegate({this, &Octavian::OnAttackEventReceived});
  }
  if (goBullet) return;
  KnifeSwing::Load(*this, {this, [this](Bundle& bundle) {
                             goBullet = bundle.load<Node>("OctavianAtkEffect01");
                             goHitCfx = bundle.load<Node>("OctavianRockFallHit");
                             // Needs both originals from the bundle, since it fills the pools with
                             // their copies.
                             PrepareRocks();
                             mGoCfxAtk = bundle.load<Node>("Octavian_effect_Atk_normal01knife");
                             mSwing.Attach(*this, mGoCfxAtk);
                           }});
}

void Octavian::PrepareRocks() {
  const auto row = RockRow();
  if (!row) return;
  // As many copies as one series throws are made ahead, which spares creating them in the middle
  // of a fight.
  for (const Ref<Node>& original : {goBullet, goHitCfx}) {
    if (original) ObjectPool::prepare(original, num::toInt(row->probability));
  }
}

void Octavian::OnAttackEventReceived(const std::string& /*aname*/) { PlayAttackAnim(); }

// Attack1 gets the vertical streak, and every other animation the horizontal one.
void Octavian::PlayAttackAnim() { mSwing.Play(mAnim->IsAnimName("Attack1")); }

}  // namespace Pvp

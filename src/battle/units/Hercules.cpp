/*
 * Lets a hero guard a post in two modes, striking troops close by and throwing stones from the
 * post at those farther off. FindTarget clears the target, tries to strike and then to throw;
 * TakeTarget settles mode, target and state and records them for replays. With no enemy, StateSeek
 * walks him to the post, which then is his mTarget, so several methods have to tell a post from an
 * enemy. Without a post most steps are left to Hero. SetAttackMode and StateSeek both write the
 * attack range, so the last one to run decides it.
 */
#include "battle/units/Hercules.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/effects/QELShootEffectBase.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/magic/Stonebowler.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/object/Node.h"
#include "engine/object/ObjectPool.h"
#include "engine/store/Bundle.h"
#include "engine/time/Routine.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/map/AStarPath.h"
#include "game/map/MapPos.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "scripting/AssetbundleManager.h"

DESCRIBE(Hercules, Hero) {}

DESCRIBE_ENUM(Hercules::AtkMode) { MEMBERS(Attack, Stoneblower); }

void Hercules::Init(const std::shared_ptr<ObjectData>& data) {
  Hero::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  mCfg = Conf::HeroConfManager::Instance()->GetConf(objectID);
  mStonebowler = dynamic_cast<Stonebowler*>(mSkill.get());
  if (mStonebowler) mStonebowler->SetAvailable(false);  // he throws as his post lets him
}

void Hercules::onDestroy() {
  Hero::onDestroy();
  // A loaded prefab means that he still holds the bundle. A load that finishes after he is gone is
  // freed by its own callback.
  if (mStoneCfxPfb) ZVTools::AssetbundleManager::Instance()->FreeAssetBundle(cCfxAbName);
}

bool Hercules::InHome() const { return QELCamera::ActiveScene<BuildSceneManager>(); }

void Hercules::SetDefensePost(DefensePost* post) {
  mPost = post;
  if (!QELCamera::ActiveScene<HighLimitSceneManger>()) return;
  LoadStoneHitCfx();
  // A negative setting pins him to the spot, and CanAttackAtOnce then accepts only troops within
  // reach.
  if (Conf::GameplayConfManager::Instance()->GetConfField(cMoveKey) < 0) mMovementSpeed = 0;
}

void Hercules::LoadStoneHitCfx() {
  if (mStoneCfxPfb) return;
  auto* bundles = ZVTools::AssetbundleManager::Instance();
  // Loading may finish after the hero is gone, or after another load has already set the prefab,
  // since the check above cannot see loads still under way. In both cases the surplus bundle is
  // given back.
  const auto loaded = [self = Ref<Hercules>(this), bundles](const Ref<Bundle>& bundle,
                                                            const std::string& name) {
    if (!bundle) return;
    if (!self || self->mStoneCfxPfb) return bundles->FreeAssetBundle(cCfxAbName);
    self->mStoneCfxPfb = bundle->load<Node>(name);
    self->mGoCfxAtk = bundle->load<Node>("hero_Hercules_atk_effect01");
  };
  bundles->LoadAssetBundle(cCfxAbName, "StonebowlerHit", {Owner::always(), loaded});
}

bool Hercules::StandDefensePost() const {
  // Being within 0.5 of the post counts as standing on it.
  return mPost && QELUtility::InAttackRange(node().position(), mPost->node().position(), 0.5f);
}

void Hercules::SetAttackMode(int mode) {
  // Kept even when the configuration or the animator is missing and the rest is skipped.
  mMode = static_cast<AtkMode>(mode);
  if (!mCfg || !mAnim) return;
  if (mMode == AtkMode::Stoneblower) {
    mAnim->SetAttackRnd(0.1f);
    // Range and interval come from the skill while he throws, and from his configuration again
    // once he strikes; without the skill both are 1.
    mAttackComponent->range(mStonebowler ? mStonebowler->PatrolRange() : 1);
    mAttackComponent->interval(mStonebowler ? mStonebowler->Interval() : 1);
    if (mTarget) Face(mTarget->node().position() - node().position());
  } else if (mMode == AtkMode::Attack) {
    mAnim->SetAttackRnd(1);
    mAttackComponent->range(mCfg->attackRange);
    mAttackComponent->interval(mCfg->attackInterval);
  }
  if (uiArtifactRoot) uiArtifactRoot->active(mMode != AtkMode::Stoneblower);
}

// Near attackers he strikes; from his post he throws at those who are farther away.
void Hercules::FindTarget() {
  if (!mPost || !QELCamera::ActiveScene<HighLimitSceneManger>()) return Hero::FindTarget();
  if (InRecordEventMode()) return;
  target(nullptr);
  // Striking is tried first and is allowed on the way too; throwing needs him to stand at his post
  // and not be moving.
  if (TakeTarget(AtkMode::Attack) || mCurState == STATE_Move || !StandDefensePost()) return;
  TakeTarget(AtkMode::Stoneblower);
}

// False when nobody is there whom he can attack at once.
bool Hercules::TakeTarget(AtkMode mode) {
  const float outer = mStonebowler ? mStonebowler->PatrolRange() : 1;
  const auto army = FindArmyInRange(mode == AtkMode::Attack ? mCfg->areaAttackRange : outer);
  if (!army) return false;
  // The mode changes before the reach is tested, so it stays changed even if this troop is then
  // refused.
  SetAttackMode(static_cast<int>(mode));
  if (!CanAttackAtOnce(army)) return false;
  target(army);
  TellState(STATE_Attack);
  // The mode goes into the record ahead of the target it belongs to.
  RecordAttackMode();
  RecordReplayChangeTargetEvent(mTarget);
  return true;
}

// Returns the first match in the order of the dictionary, which need not be the nearest, and null
// if there is none.
Ref<Army> Hercules::FindArmyInRange(float range) const {
  const auto scene = QELCamera::ActiveScene();
  for (const auto& [uid, object] : scene->RealArmyDict()) {
    auto* army = dynamic_cast<Army*>(object.get());
    if (army && army->CanBeAttack() && mAttackComponent->CanReach(army->armyType()) &&
        QELUtility::InAttackRange(node().position(), army->node().position(), range)) {
      return army;
    }
  }
  return nullptr;
}

bool Hercules::CanAttackAtOnce(QELObject* army) {
  constexpr float standing = 0.001f;
  // A hero who can walk may take anyone found, since he can close the gap; one who stands still
  // has to reach the troop from where he is.
  return mMovementSpeed > standing || Reaches(*army);
}

void Hercules::RecordAttackMode() {
  ReplayManager* replay = ReplayManager::instance();
  // Only a live battle with event recording switched on writes the mode; a replay must not record
  // itself.
  if (!Conf::GameSettingsConfManager::Instance()->HasRecordEvent() || replay->isReplay) return;
  const auto event = std::make_shared<AttackModeEvent>();
  event->sender = event->recvier = uID;
  event->mode = static_cast<int>(mMode);
  replay->SetRecordEvent(event);
}

// With nobody to fight he goes to his post.
void Hercules::StateSeek() {
  Hero::StateSeek();
  // Checked after Hero::StateSeek, which may have found him a target.
  if (!mPost || mTarget || StandDefensePost()) return;
  // Shrunk before he sets off, so that he walks right up to the post instead of stopping at
  // fighting distance.
  mAttackComponent->range(sClosestDistance);
  WalkTo(mPost);
  if (!InRecordEventMode()) RecordReplayChangeTargetEvent(mTarget);
}

void Hercules::StateReplayTarget(QELMessage* message) {
  Hero::StateReplayTarget(message);
  // A replayed walk to the post needs the same short range as the one StateSeek starts.
  if (dynamic_cast<DefensePost*>(mTarget.get())) mAttackComponent->range(sClosestDistance);
}

void Hercules::StateMove() {
  const auto* post = dynamic_cast<DefensePost*>(mTarget.get());
  const auto path = !mPathList && post ? AStarPath::instance()->GetPath(uID) : nullptr;
  // Adds the exact place of the post as the last point before Hero::StateMove runs. This happens
  // only while he has no path list yet, so the point is not added again on later calls.
  if (path) path->push_back(post->node().position());
  Hero::StateMove();
}

void Hercules::ArriveAtDestination() {
  // Closes whatever gap is left, so that StandDefensePost holds once he has arrived.
  if (mPost && mTarget == mPost) node().position(mPost->node().position());
  Hero::ArriveAtDestination();
}

void Hercules::onStep() {
  Hero::onStep();
  // While he idles, each step asks for a new search, so troops that come near later are noticed.
  if (mPost && mCurState == STATE_Seek && !mTarget) needReseek(true);
}

void Hercules::StateAttack() {
  // The post is a place to walk to and not an enemy, so an attack on it turns back into seeking.
  if (mPost && mTarget == mPost) {
    mCurState = STATE_Seek;
    return TellState(STATE_Seek);
  }
  if (mPost && mAnim) {
    const bool throws = mMode == AtkMode::Stoneblower;
    if (throws && mTarget) Face(mTarget->node().position() - node().position());
    mAnim->SetAttackRnd(throws ? 0.1f : 1);
  }
  Hero::StateAttack();
}

void Hercules::AttackDelegate() {
  if (mTarget) Face(mTarget->node().position() - node().position());
  if (mPost && mMode == AtkMode::Stoneblower) return ThrowStone();
  // Nothing is struck when the swing falls while the post is his target.
  if (mPost && mTarget == mPost) return;
  Hero::AttackDelegate();
}

void Hercules::ThrowStone() {
  const Ref<Node> own = mGoCfxAtk;
  // The effect loaded from the bundle wins over the skill's own projectile; with neither, no stone
  // is thrown.
  const Ref<Node> original = own || !mStonebowler ? own : mStonebowler->pfbShoot;
  if (!mTarget || !original) return;
  Node* stone = ObjectPool::take(original, mAnim->AttackPoint->position());
  stone->parent(&node());
  auto* shot = stone->get<QELShootEffectBase>();
  if (own) {
    // Set after parenting, since a local scale is relative to the parent.
    stone->localScale(Vec3::one());
    shot->IsArtifactCfx(true);
  }
  shot->Shoot(this);
}

void Hercules::AttackCompleteDelegate() {
  if (!mPost) return Hero::AttackCompleteDelegate();
  if (!mTarget || mTarget->State() == STATE_Destroy || mTarget->State() == STATE_ReplayDestroy) {
    return TellState(STATE_Seek);
  }
  // He keeps attacking the same target while it is in reach and no new search has been asked for.
  if (!mNeedReseek && Reaches(*mTarget)) return;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

// All troops near the stone are hurt; some of those that stand it are weakened.
void Hercules::ShootAttackHit(Node* shot) {
  const Vec3 place = shot->position();
  const float radius = mStonebowler ? mStonebowler->AttackRange() : 1;
  // Gathered first and hurt afterwards, so the dictionary is not being walked while troops take
  // damage and may leave it. Unlike the target search, this does not ask CanReach, so only the
  // distance and CanBeAttack decide.
  std::vector<Ref<Army>> hit;
  const auto scene = QELCamera::ActiveScene();
  for (const auto& [uid, object] : scene->RealArmyDict()) {
    auto* army = dynamic_cast<Army*>(object.get());
    if (army && army->CanBeAttack() &&
        QELUtility::InAttackRange(place, army->node().position(), radius)) {
      hit.emplace_back(army);
    }
  }
  for (const Ref<Army>& army : hit) army->StonebowlerDamage(uID);
  if (!InRecordEventMode()) WeakenTroops(hit);
  ShowStoneHit(*shot);
  // Someone may have come close while the stone flew, and striking goes before the next throw.
  if (!InRecordEventMode()) TakeTarget(AtkMode::Attack);
}

// At least the first who has survived; those who fell count too.
void Hercules::WeakenTroops(const std::vector<Ref<Army>>& hit) {
  const auto conf = mStonebowler ? mStonebowler->SkillConf() : nullptr;
  // The skill's intervalTime serves here as a number of troops, not as a time.
  const int limit = conf ? conf->intervalTime : 1;
  int count = 0;
  for (const Ref<Army>& army : hit) {
    if (!army || dynamic_cast<Hero*>(army.get())) continue;
    // Heroes are passed over uncounted. With a limit of 2, a fallen troop followed by two living
    // ones weakens only the first living one; two fallen and then a living one brings the count to
    // 3, yet that one is still weakened before the loop ends.
    ++count;
    if (army->State() == STATE_Destroy) continue;
    army->StateWeakMode(uID);
    if (count >= limit) return;
  }
}

void Hercules::ShowStoneHit(Node& shot) {
  if (!mStoneCfxPfb) return;
  // One instance is made at the first hit and moved for later ones. The local position can be
  // copied because ThrowStone puts the stones under his node, which is the parent of the instance
  // too.
  if (!mStoneCfxInst) {
    mStoneCfxInst = Node::instantiate(mStoneCfxPfb, shot.parent());
    mStoneCfxInst->localScale(Vec3::one());
  }
  mStoneCfxInst->localPosition(shot.localPosition());
  mStoneCfxInst->active(true);
  run(HideStoneHit());
}

Routine Hercules::HideStoneHit() {
  co_await seconds(2);
  if (mStoneCfxInst) mStoneCfxInst->active(false);
}

float Hercules::StonebowlerDuration() const { return mStonebowler ? mStonebowler->Duration() : 1; }

int Hercules::StoneAttackVal() const { return mStonebowler ? mStonebowler->AttackVal() : 1; }

std::shared_ptr<Conf::StonebowlerUpgradeConf> Hercules::StoneRow() const {
  return mStonebowler ? mStonebowler->UpgradeConf() : nullptr;
}

int Hercules::GetStoneAttackVal(int objectId) const {
  const auto row = StoneRow();
  // With a base of 40 and a bonus of 10 for this kind the result is 50; without an upgrade row it
  // is the base alone.
  return StoneAttackVal() + (row ? row->GetFavoriteAtk(QELObjectID(objectId)) : 0);
}

int Hercules::GetStoneBlessHpPercent(int objectId) const {
  const auto row = StoneRow();
  // 100 percent stands for no change when there is no upgrade row.
  return row ? row->GetBlessHpPercent(QELObjectID(objectId)) : 100;
}

int Hercules::GetStoneBlessAtkPercent(int objectId) const {
  const auto row = StoneRow();
  return row ? row->GetBlessAtkPercent(QELObjectID(objectId)) : 100;
}

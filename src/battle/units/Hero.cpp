/*
 * Runs a hero's behaviour in battle on top of what Army does: the state methods choose a target,
 * walk, strike, cast and die, and pass from one to the next by messages or by telling a new state.
 * A cast is requested through mUseSkill, which is picked up either on the next move or when an
 * attack completes; afterwards the hero goes back to his last state or seeks anew. Hit points lost
 * are written to the hero's record, which also gets the time of his recovery. Followers and the
 * pet hear of new targets and of his end from here.
 */
#include "battle/units/Hero.h"

#include "base/buildings/Arch.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/magic/QELSkill.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle/units/HeroSlave.h"
#include "battle/units/IHeroState.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/StageConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/map/MapPos.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELStateMachine.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroRecoverRangeAssets.h"
#include "modes/championship/ChampionshipManager.h"
#include "net/session/QELFileLog.h"
#include "net/session/SnsGameManager.h"
#include "pets/fighting/UIQelPet.h"

DESCRIBE(Hero::ISlave) {}

DESCRIBE(Hero, Army, Gof::IQelObserver) {
  PARTS(uiArtifactRoot, UiSkinsRoot, heroMatRef);
  HANDLERS(OnArtifactChanged);
  PART(mAvatarRoot, "Root/Avatar");
}

DESCRIBE_ENUM(Hero::NewStateSk) { MEMBERS(None, Idle, Battle); }

void Hero::onWake() {
  Army::onWake();
  mAvatarRoot = mRoot ? mRoot->find("Avatar") : nullptr;
}

// Traces of two runs of a battle are compared.
void Hero::Trace(const char* event) const {
  if (const auto log = QELFileLog::instance()) log->Log(fmt::format("{} {}", uID, event));
}

std::shared_ptr<HeroData> Hero::Data() const {
  if (mHeroData) return mHeroData;
  const auto players = PlayerManager::instance();
  const auto& owner = mFriend || mInUI ? players->Player : players->Opponent;
  return owner->heroDict.get(objectID);
}

// The record must not be null. ClearHeroData is the counterpart that signs off again.
void Hero::SetHeroData(const std::shared_ptr<HeroData>& data) {
  mHeroData = data;
  mHeroData->AddObserver(this);
}

// The field is emptied before signing off, so a second call finds nothing and does nothing.
void Hero::ClearHeroData() {
  if (const auto data = std::exchange(mHeroData, nullptr)) data->RemoveObserver(this);
}

// A drawn model always looks at the camera; what counts is where it was told to face.
Vec3 Hero::forward() const {
  if (mAnim && !mAnim->Control3D) return mDir.unit();
  return mAvatarRoot ? mAvatarRoot->forward() : Vec3();
}

bool Hero::InDungeon() const { return mHeroData && mHeroData->InHeroDungeon(); }

bool Hero::IsSkinChallenge() const {
  const auto& challenge = SnsGameManager::instance()->nChallengeCfg;
  return challenge && challenge->category == Conf::DungeonSK::Skin;
}

void Hero::SetReplayHero(bool show) {
  node().active(show);
  if (mUiPet) mUiPet->node().active(show);
  if (mHeroData && mHeroData->defencePos > 0) {
    node().position(QELUtility::OneDimenToWorldPos(mHeroData->defencePos, OT_Building));
  }
}

// No hit does less than this share of the attack.
int Hero::GetMinDamaged(int attack) {
  // With minDamaged 0.25 an attack of 200 does at least 50. Without a config row the share is 0
  // and the floor of 1 remains.
  if (!preHeroDt) preHeroDt = Conf::HeroConfManager::Instance()->GetConf(objectID);
  const float share = preHeroDt ? preHeroDt->minDamaged : 0;
  return std::max(num::toInt(share * static_cast<float>(attack)), 1);
}

void Hero::StateAttacked(AttackMsg* message) {
  Army::StateAttacked(message);
  if (!mHeroData || QELCamera::ActiveScene<ReplaySceneManager>()) return;
  if (!BattleKind::now().woundsHeroes) return;
  // The record takes the new hit points at once, while the old ones are kept for SetRecovery,
  // which must see whether they fell.
  const int saved = std::exchange(mHeroData->hp, mCurHP);
  const auto* season = Championship::ChampionshipManager::Current();
  if (BattleKind::now().hasSeason && season && !season->ConsumeArmy()) return;
  SetRecovery(saved);
  mHeroData->IsDirty(true);
}

// After a great loss it takes its time to recover at home.
void Hero::SetRecovery(int savedHp) {
  // Example: 1000 in total with 400 left is a loss of 0.6. If lostHpPercent is 0.5 and
  // recoverPercent 0.01, he regains 10 a second and is well 60 seconds from now. A smaller loss
  // sets the end to now, and only if hit points fell below the saved ones.
  const auto rules = Conf::GameplayConfManager::Instance()->GetConfig<HeroRecoverConf>();
  const auto row = Conf::HeroConfManager::Instance()->GetConf(objectID);
  const auto total = static_cast<float>(mTotalHP), lost = static_cast<float>(mTotalHP - mCurHP);
  const int now = serverNow();
  if (rules && row && total > 0 && lost / total >= rules->lostHpPercent) {
    const float perSecond = row->recoverPercent * total;
    // A rate of zero would divide by zero, so recovery then ends at once.
    mHeroData->recoverEndTime = now + (perSecond > 0 ? num::round(lost / perSecond) : 0);
  } else if (mCurHP < savedHp) {
    mHeroData->recoverEndTime = now;
  }
}

void Hero::FixedDungeonHeroHp() {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  // Needs a record. In a hero dungeon he starts with his basic hit points, whatever wounds the
  // record holds.
  mCurHP = battle && battle->InHeroDungeon() ? mHeroData->BasicHp() : mHeroData->hp;
}

void Hero::StateSeek() {
  if (InRecordEventMode() && mFriend) return Army::StateSeek();
  mPathList = nullptr;
  Show(AnimationType::Idle);
  mCurState = STATE_Seek;
  FindTarget();
  if (mTarget) Face(mTarget->node().position() - node().position());
  Trace("StateSeek");
}

void Hero::FindTarget() {
  // Cleared first, so that a target left from before cannot pass for a new find in the check
  // below.
  target(nullptr);
  Army::FindTarget();
  if (!mTarget) return;
  mNeedCopyPath = mUiPet;
  NotifySlaves();
}

void Hero::RelocateTarget(QELObject* object) {
  Army::RelocateTarget(object);
  NotifySlaves();
}

void Hero::SetReplayTarget(QELObject* object) {
  Army::SetReplayTarget(object);
  if (mUiPet && mTarget) mNeedCopyPath = true;
}

// A defender comes back to its rally point and stays there.
void Hero::StateIdle() {
  constexpr float pause = 3, nearby = 3;  // seconds; squared distance
  mCurState = STATE_Idle;
  Show(AnimationType::Idle);
  // Only a defender whose target is a rally point guards it. The distance is measured before he is
  // put there: 1 away gives 1 squared and he stays without a message, 2 away gives 4, above 3, and
  // the message below is sent.
  const bool guards = !mFriend && QELCamera::ActiveScene<HighLimitSceneManger>() &&
                      dynamic_cast<RallyPoint*>(mTarget.get());
  if (guards) {
    const Vec3 post = mTarget->node().position();
    const bool away = QELUtility::Distance(node().position(), post) > nearby;
    if (!std::exchange(hasSetDefPos, true)) node().position(post);
    if (!away) return;
  }
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, pause);
}

void Hero::StateMove() {
  // A waiting cast goes before the step, and taking the flag down here makes it happen once.
  if (std::exchange(mUseSkill, false)) {
    TellState(STATE_Skill);
  } else {
    Army::StateMove();
  }
  // The flag stays up until the pet has accepted a path, so a failed copy is tried again on the
  // next move.
  if (mNeedCopyPath && mUiPet && mPathList && mUiPet->CopyHeroPath(*mPathList)) {
    mNeedCopyPath = false;
  }
}

void Hero::onStep() {
  Army::onStep();
  // The local copy keeps the state alive even if its Update puts another in its place.
  if (const auto state = mNewState) state->Update();
}

// The check comes first, so a cast it asks for can start right now. If a new search is due, Army
// finishes the attack and the request stays for StateMove.
void Hero::AttackCompleteDelegate() {
  if (mSkill) mSkill->TriggerCheck();
  if (!mUseSkill || mNeedReseek) return Army::AttackCompleteDelegate();
  TellState(STATE_Skill);
  mUseSkill = false;
}

void Hero::StateSkill() {
  Trace("StateSkill");
  mCurState = STATE_Skill;
  if (!mAnim) return;
  mAnim->ActionChange(AnimationType::SAttack, false);
  if (mSkill) mAnim->AttackSDelayTime = mSkill->triggerTime();
  // Handlers are set only where none is present, so repeated casts do not replace them.
  if (!mAnim->s_attackActionDelegate) mAnim->s_attackActionDelegate = {this, &Hero::SkillDelegate};
  if (!mAnim->s_attackAllCompleteDelegate) {
    mAnim->s_attackAllCompleteDelegate = {this, &Hero::SkillCompleteDelegate};
  }
  QuvMusicManager::instance()->PlaySkillSE(objectID);
}

void Hero::SkillDelegate() {
  Trace("SkillDelegate");
  if (mSkill) mSkill->Trigger();
}

// A due search wins over all else. Otherwise he resumes his last state, except that an attack
// turns into a search when the target is out of reach. Without a target no state is told, but the
// skill is still reset.
void Hero::SkillCompleteDelegate() {
  if (std::exchange(mNeedReseek, false)) {
    TellState(STATE_Seek);
  } else if (mTarget) {
    TellState(mLastState == STATE_Attack && !Reaches(*mTarget) ? STATE_Seek : mLastState);
  }
  if (mSkill) mSkill->Reset();
}

void Hero::StateDestory(int senderID) {
  Army::StateDestory(senderID);
  LeaveCompanions();
}

void Hero::StateReplayDestroy(QELMessage* message) {
  Army::StateReplayDestroy(message);
  LeaveCompanions();
}

void Hero::LeaveCompanions() {
  ClearSlaves();
  if (mUiPet) {
    MessageRouter::instance()->SendSetStateMessage(STATE_Destroy, mUiPet->uID, uID, 0);
  }
}

// Both states are made on first use and kept for later changes; None changes nothing.
void Hero::SetNewState(NewStateSk state) {
  if (state == NewStateSk::Idle) {
    if (!mIdleSk) mIdleSk = std::make_shared<ZVTools::IdleHeroState>(this);
    SetNewState(mIdleSk);
  } else if (state == NewStateSk::Battle) {
    if (!mBattleSk) mBattleSk = std::make_shared<ZVTools::BattleHeroState>(this);
    SetNewState(mBattleSk);
  }
}

void Hero::SetNewState(const std::shared_ptr<Gof::IHeroState>& state) {
  // The new state is already in place when the old one exits, and the local pointer keeps the old
  // one alive until then. A null state just leaves the current one.
  if (const auto old = std::exchange(mNewState, state)) old->Exit();
  if (mNewState) mNewState->Enter();
}

void Hero::ClearOldState() {
  if (auto* machine = get<QELStateMachine>()) machine->destroyNow();
}

// A wall counts only once it is destroyed; a standing one is passed over. The range is measured to
// the point from which this hero would attack, and an empty list gives false.
bool Hero::FindSurroundTarget() {
  const auto targets = QELCamera::ActiveScene()->GetPotentialTargetList(this);
  return std::ranges::any_of(targets, [this](const Ref<QELObject>& one) {
    const bool standingWall = one->objectID == BID_Wall && one->State() != STATE_Destroy;
    return !standingWall &&
           QELUtility::InAttackRange(node().position(),
                                     one->GetAttackPosition(this, MapPos::Null()), mPatrolRange);
  });
}

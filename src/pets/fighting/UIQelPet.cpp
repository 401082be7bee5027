/*
 * Makes an Army unit out of a pet: it reads its values from the pet's tables, picks its targets
 * and walks, fights, guards or follows a hero. Init ties it to its PetData, which must be there
 * before the other methods run. A state machine calls the State methods; these lead to FindTarget,
 * which chooses by scene and role, and the walk ends in ArriveAtDestination. Many methods set
 * mCurState and then tell the machine that it has been entered, in this order. During a replay the
 * targets come from the SetReplay methods instead.
 */
#include "pets/fighting/UIQelPet.h"

#include "base/scene/BuildSceneManager.h"
#include "base/walls_and_items/Wall.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/Hero.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetMoshenConf.h"
#include "config/pets/PetRepressConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/draw/Material.h"
#include "engine/draw/Renderer.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/map/AStarPath.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/collection/UpgradeItemConf.h"
#include "pets/effects/DummySurvivalTimeBar.h"
#include "pets/effects/EffectUtils.h"
#include "pets/effects/UIQelEffectRef.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetLook.h"
#include "pets/fighting/PetStateMachine_BattleMode.h"
#include "pets/skills/PetSkillConf.h"
#include "scripting/LuaBugDefine.h"

namespace QelPet {

DESCRIBE(UIQelPet::MatRenderRef) { FIELDS(sharedMat, renders, efMat); }

DESCRIBE(UIQelPet, Army, Gof::IQelObserver, Gof::IObserver) {
  PARTS(bossScale, distanceOfHero, SePut, SeAttack, SeHit, SeDead, matRenders, uiPetModel,
        uiPetIcon, srcScale, iconShadowScale);
  HANDLERS(Select, UnSelect);
}

static bool atHome() { return QELCamera::ActiveScene<LowLimitSceneManager>() != nullptr; }

// The icon stays hidden until SetTargetHero shows it. Facing the way the camera looks keeps the
// flat picture undistorted.
void UIQelPet::onWake() {
  Army::onWake();
  if (!uiPetIcon) return;
  uiPetIcon->active(false);
  if (const auto camera = QELCamera::instance()) uiPetIcon->forward(camera->node().forward());
}

void UIQelPet::Init(const std::shared_ptr<ObjectData>& data) {
  // Set and checked before Army::Init, because the overrides in this class read mData. A record of
  // another type throws.
  mData = std::dynamic_pointer_cast<PetData>(data);
  if (!mData) throw std::invalid_argument("the record is not that of a pet");
  Army::Init(data);
  InitAttack(AttackComponent::AttackType::Fight);
  if (mData->ShowPetLevel()) mData->Observer()->AddObserver(this);
  mEfCtrl = node().firstBelow<UIQelEffectRef>(true);
  if (!mEfCtrl) Log::error("Do not config the effect, please check it!");
  // Only in such a scene does the unit play its sound on being put down and listen to the skill's
  // status.
  if (QELCamera::ActiveScene<HighLimitSceneManger>()) {
    PlaySE(SEType::Put);
    mData->BindableStatus().Subscribe({this, &UIQelPet::OnSkillStatusChanged});
  }
  if (IsDefensePet() && QELCamera::ActiveScene<BuildSceneManager>()) AddPressed(node());
  if (mAnim) mAnim->AttackDelayTime = mData->BattleCnf()->AttackDelayTime;
  SetAttackExtras();
  InitDummyUis();
  mAttackComponent->SetDamageDelegate({this, &UIQelPet::OnAttackTriggered});
}

void UIQelPet::InitWithPredefinedData() {
  const auto conf = mData->BattleCnf();
  if (!conf || conf->upgrade_cfgs.empty()) {
    throw std::invalid_argument("pet " + mData->item->pet_id + " has no levels in its table");
  }
  const auto& levels = conf->upgrade_cfgs;
  const int last = static_cast<int>(levels.size()) - 1;
  // Keeps the level within the table: level 0 takes the first row, and level 12 of 10 rows takes
  // the last. The test above makes sure that there is a row at all.
  const Conf::PetUpgradeConf& row = *levels[num::clamp(mLevel - 1, 0, last)];
  mUIYOffset = conf->uiYOffset;
  mTotalHP = mCurHP = mData->DungeonHitPoints();
  mMovementSpeed = conf->move_speed;
  mArmyType = conf->armyType;
  InitBaseProperties(*conf);
  mArmorValue = row.armorValue;
  mAttackComponent->damage(row.attackValue + MoshenAttack());
  // The maximum is the attack of the last level, whatever level the pet has.
  mAttackComponent->damageMax(levels[last]->attackValue);
  if (!mData->IsDummy()) return;
  // A decoy keeps the other values but strikes with the skill's attack, at the pace of the skill's
  // row.
  mAttackComponent->damage(mData->RealDummyAtk());
  mAttackComponent->damageMax(mData->RealDummyAtk());
  if (const auto skill = mData->BattleSkillCnf()) mAttackComponent->interval(skill->skill_interval);
}

int UIQelPet::MoshenAttack() const {
  const auto row = mData->item->IsMoshen() ? mData->item->MoshenUpCnf() : nullptr;
  const auto stars = row ? mData->item->MoshenStarUpCf() : nullptr;
  // A percentage in whole numbers, rounded down: 55 at 15 gives 825 / 100 = 8. A missing row on
  // either side gives no bonus.
  return stars ? row->attackValue * stars->prop_times / 100 : 0;
}

void UIQelPet::SetNormalPvpProperties() {
  const auto conf = mData->BattleCnf();
  mArmyType = conf->NormalPvpArmyType;
  // Guards keep the value they had, and decoys pass through walls whatever the table says.
  if (!IsDefensePet()) mThroughWall = conf->NormalPvpThroughWall > 0;
  if (mData->IsDummy()) mThroughWall = true;
  SetHeroPetProperties();
}

// Only for a pet with a hero; without a row the interval stays as it was.
void UIQelPet::SetHeroPetProperties() {
  if (!mData->Master()) return;
  const auto extras =
      Conf::PetRepressConfManager::Instance()->GetAttackExtraConf(mData->item->pet_id);
  const auto row = extras ? extras->GetUpConf(-1) : nullptr;
  if (row) mAttackComponent->interval(row->hero_attack_interval);
}

bool UIQelPet::IsDefensePet() const { return mData && mData->IsDefensePet(); }

// The order of the tests is the order of precedence: replays choose nothing, an ordered walk comes
// before any fight, and home comes before battle. After that it depends on whether the pet is a
// decoy, fights a boss or stands guard.
void UIQelPet::FindTarget() {
  ClearRepressEffect();
  auto* const log = PetReplayManager::Instance();
  if (InRecordEventMode() || log->InReplaying()) return;
  // Used up at once, so that one order makes one walk and the next search looks for a target
  // again.
  if (std::exchange(bMoveToTgt, false)) {
    WalkToPoint();
    log->AddMoveToRecord(this, mMoveToPos);
    return;
  }
  if (atHome()) return FindTargetInBuildMode();
  mShowRepress = true;
  if (mData->IsDummy() && mData->DummyData()->IsFirstAttack()) {
    // Cleared before the choice, so only a decoy's first search is random, even if it finds
    // nobody. Later ones go to Army::FindTarget.
    mData->DummyData()->IsFirstAttack(false);
    return FindRandomTarget();
  }
  if (!mData->IsDummy() && QELCamera::ActiveScene()->InPetBossMode()) {
    FindTargetInBossMode();
  } else if (!mData->IsDummy() && IsDefensePet()) {
    return FindTargetInDefense();
  } else {
    target(nullptr);
    Army::FindTarget();
  }
  // The branches that return earlier do not come here; FindRandomTarget writes this record itself.
  log->AddChangeTargetRecord(this, mTarget);
}

void UIQelPet::WalkToPoint() {
  // The old path is dropped and the starting point noted before the new path is asked for.
  mPathList = nullptr;
  mSearchPos = node().position();
  AStarPath::instance()->FindPath(this, mMoveToPos, true);
}

// Any of those it could attack, by its own chance.
void UIQelPet::FindRandomTarget() {
  const auto candidates = QELCamera::ActiveScene()->GetPotentialTargetList(this);
  // Returns before the draw, so an empty list uses up no random number of this pet.
  if (candidates.empty()) return;
  QELRandom& chance = RandomManager::instance()->Get(uID);
  target(candidates[chance.Rand(static_cast<int>(candidates.size()))]);
  MoveToOrAttackTarget({mTarget}, false);
  RecordReplayChangeTargetEvent(mTarget);
  PetReplayManager::Instance()->AddChangeTargetRecord(this, mTarget);
  for (const Ref<QELObject>& one : candidates) EffectUtils::PlayTgtDirCfx(one);
}

void UIQelPet::FindTargetInBossMode() {
  target(nullptr);
  const auto candidates = QELCamera::ActiveScene()->GetTargetPetsInBossMode(this);
  if (candidates.empty()) return;
  // Takes the first of the list, so the order given by the scene decides.
  target(candidates.front());
  MoveToOrAttackTarget({mTarget}, false);
  RecordReplayChangeTargetEvent(mTarget);
}

void UIQelPet::FindTargetInBuildMode() {
  if (!dynamic_cast<ArmyStateMachine_BuildMode*>(mStateMachine.get())) return;
  // Looks for the building that this pet guards; without a post it keeps its present path.
  const auto post = PetManager::Instance()->GetDefensePetByPet(mData->item->pet_id, mFriend);
  if (!post) return;
  mPathList = nullptr;
  mSearchPos = node().position();
  WalkTo(QELCamera::ActiveScene()->GetObjectFromID(post->build_id, false));
}

// Measured from the centre of the patrol, not from the pet, so a chase does not widen the guarded
// area. The first one in range is taken, not the nearest.
Ref<QELObject> UIQelPet::Intruder() {
  const float range = PetManager::Instance()->PetPatrolRange();
  for (const Ref<QELObject>& one : QELCamera::ActiveScene()->GetPotentialTargetList(this)) {
    if (QELUtility::InAttackRange(one->node().position(), mPatrolPos, range)) return one;
  }
  return nullptr;
}

void UIQelPet::FindTargetInDefense() {
  if (InRecordEventMode()) return;
  target(Intruder());
  if (mTarget) {
    MoveToOrAttackTarget({mTarget}, false);
    RecordReplayChangeTargetEvent(mTarget);
    return;
  }
  Show(AnimationType::Idle);
  // With nobody in range the guard goes back to where its patrol began. This sets bMoveToTgt and
  // enters the search, where FindTarget turns it into a walk.
  MoveToPosition(mPatrolStartPos);
  ReplayManager::instance()->SetMoveToPosRecordEvent(
      uID, QELUtility::WorldPosToOneDimen(mPatrolStartPos, OT_Avatar));
}

std::vector<Ref<QELObject>> UIQelPet::GetAreaTargets(float range) const {
  return QELCamera::ActiveScene()->GetAreaAttackTargetList(const_cast<UIQelPet*>(this),
                                                           node().position(), range);
}

void UIQelPet::StateSeek() {
  Army::StateSeek();
  // The flag is set when there is no target or it is still out of reach. SetReplayTarget sets it
  // by the same test, so that a replay behaves alike.
  mNeedCompleteAttack = !mTarget || !Reaches(*mTarget);
}

// Against whom its hero fights.
static void fightAlong(UIQelPet& pet, QELObject& enemy) {
  // Compared before the target changes. CheckStateSeek runs at each update of the search, and
  // without this test the same enemy would be recorded again and again.
  const bool isNew = pet.target() != &enemy;
  pet.target(&enemy);
  pet.MoveToOrAttackTarget({&enemy}, false);
  if (isNew) pet.RecordReplayChangeTargetEvent(&enemy);
}

void UIQelPet::CheckStateSeek() {
  if (PetReplayManager::Instance()->InReplaying() || InRecordEventMode()) return;
  // A pet with a hero takes its aim from him alone; if he has none that can be attacked, nothing
  // changes. The search in boss mode is for pets without a hero.
  if (const Ref<Hero> master = mData->Master()) {
    const Ref<QELObject> aim = master->target();
    if (aim && aim->CanBeAttack()) fightAlong(*this, *aim);
  } else if (QELCamera::ActiveScene()->InPetBossMode() && (!mTarget || !mTarget->CanBeAttack())) {
    mTarget = nullptr;
    needReseek(true);
  }
}

// The direct way to the hero's new enemy, without waiting for CheckStateSeek. Decoys and pets on
// standby stay out of it through CanBeAttack.
void UIQelPet::OnMasterChanged(bool canBeAttack, QELObject* tgt) {
  if (canBeAttack && tgt && CanBeAttack()) fightAlong(*this, *tgt);
}

bool UIQelPet::needReseek() const { return mNeedReseek; }

// Unlike a troop, it keeps its target until it has another, and does not end its swing first.
void UIQelPet::needReseek(bool need) {
  // With the switch on, a pet that may not search ignores the call altogether, and the flag keeps
  // its value.
  if (QuvLua::LuaBugDefine::FixedStandbyPetBug >= 1 && !CanSearchTgt()) return;
  mNeedReseek = need;
  // During a skill the wish stays noted in mNeedReseek. Otherwise the search starts at once and
  // the flag is cleared after it.
  if (!need || mCurState == STATE_Skill) return;
  TellState(STATE_Seek);
  mNeedReseek = false;
}

// Decoys and pets on standby cannot be chosen as targets; for the rest Army's own rule decides,
// also when there is no record.
bool UIQelPet::CanBeAttack() const {
  return !(mData && (mData->IsStandby() || mData->IsDummy())) && Army::CanBeAttack();
}

bool UIQelPet::CanSearchTgt() const {
  return !(mData && (mData->IsStandby() || mData->HasBlockAttack())) && Army::CanSearchTgt();
}

bool UIQelPet::CanAttackTgt() const { return !BufData() || !BufData()->HasBlockAttack(); }

int UIQelPet::ArmyIdleTime() const {
  return dynamic_cast<PetStateMachine_FollowMode*>(mStateMachine.get()) ? 0 : Army::ArmyIdleTime();
}

void UIQelPet::SetConsumeArmy() {
  // SetTargetHero sets mIsSample, so a pet that only walks behind a hero is not used up.
  if (!mIsSample) Army::SetConsumeArmy();
}

void UIQelPet::MoveToPosition(Vec3 point) {
  if (IsMoveLimited()) return;
  mMoveToPos = point;
  mMoveToWall = false;
  bMoveToTgt = true;
  target(nullptr);
  // The point and bMoveToTgt must be set before the state is entered, because the search that
  // follows reads both.
  mCurState = STATE_Seek;
  Tell(MSG_RESERVED_Enter);
}

// Finds the path at once instead of through the search. So it leaves bMoveToTgt alone, does not
// ask IsMoveLimited and adds no record of the move.
void UIQelPet::RelayMoveToPosition(Vec3 point) {
  target(nullptr);
  mCurState = STATE_Seek;
  mMoveToPos = point;
  WalkToPoint();
}

void UIQelPet::RelocateTarget(QELObject* object) {
  Army::RelocateTarget(object);
  // True only for a wall; the battle machine then holds back the attack on the first arrival.
  mMoveToWall = dynamic_cast<Wall*>(object);
}

void UIQelPet::ClearRelocateFlag() { mMoveToWall = false; }

// At home or behind a hero the pet just becomes idle. In battle a guard without a target goes on
// patrol, and another pet without one searches again, unless a replay decides for it.
void UIQelPet::ArriveAtDestination() {
  if (atHome() || mTgtHero) {
    StopJump();
    mCurState = STATE_Idle;
    Tell(MSG_RESERVED_Enter);
    return;
  }
  Army::ArriveAtDestination();
  const bool replayed = mData->InReplay();
  if (!mTarget && IsDefensePet()) {
    Show(AnimationType::Idle);
    mCurState = State_Patrol;
  } else if (!mTarget && !replayed) {
    mCurState = STATE_Seek;
    Tell(MSG_RESERVED_Enter);
  }
  if (!mData->IsStandby()) return;
  // The first arrival ends the standby, and from then on the pet can be attacked and can search.
  mData->IsStandby(false);
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  if (battle && !replayed) battle->UpdateSameLineAI(this);
}

void UIQelPet::StateMove() {
  Army::StateMove();
  CheckNearHero();
}

void UIQelPet::TraceSeek() {
  if (!dynamic_cast<PetStateMachine_FollowMode*>(mStateMachine.get())) Army::TraceSeek();
}

void UIQelPet::OnChangedDir(Vec3 dir) {
  if (!uiPetIcon) return;
  if (!mSpr2dPet) mSpr2dPet = uiPetIcon->firstBelow<Sprite2D>(true);
  // Mirrored when it walks towards negative z. The sprite is looked up once and kept.
  if (mSpr2dPet) mSpr2dPet->mirrored(dir.z < 0);
}

void UIQelPet::SetTargetHero(Hero* h) {
  mTgtHero = h;
  if (auto* const machine = get<QELStateMachine>()) {
    // Removed at once, so that the old machine is no longer on the node when the new one is added.
    machine->destroyNow();
    target(nullptr);
  }
  SetStateMachine(add<PetStateMachine_FollowMode>());
  if (uiPetIcon) {
    uiPetIcon->active(true);
    if (uiPetModel) uiPetModel->active(false);
    auto* const shadow = mShadow ? mShadow->get<Sprite2D>() : nullptr;
    // The present scale is multiplied, not replaced: 0.5 makes the shadow half as large.
    if (shadow) shadow->scale *= iconShadowScale;
  }
  MoveSpeed(h->MoveSpeed());
  mIsSample = true;
  mCurState = STATE_Idle;
  Tell(MSG_RESERVED_Enter);
}

bool UIQelPet::CopyHeroPath(const std::vector<Vec3>& path) {
  if (path.empty()) return false;
  // A copy of its own, so later changes to the hero's path do not reach the pet. It stays idle
  // until CheckFollowing lets it go.
  mPathList = std::make_shared<std::vector<Vec3>>(path);
  mPathIndex = 0;
  mCurState = STATE_Idle;
  bFollowing = true;
  return true;
}

// It waits until the hero is ahead, then takes the same way.
void UIQelPet::CheckFollowing() {
  if (!bFollowing) return;
  if (mTgtHero) {
    const Vec3 gap = node().position() - mTgtHero->node().position();
    // Compares squares and so needs no root: with a distance of 2, the pet waits while the squared
    // gap is below 4.
    if (gap.lengthSquared() < distanceOfHero * distanceOfHero) return;
    if (InRecordEventMode() && mTarget) target(nullptr);
    mCurState = STATE_Move;
  }
  // Cleared before the state is entered, so the start happens once for each copied path. Without a
  // hero the waiting simply ends.
  bFollowing = false;
  if (mTgtHero) Tell(MSG_RESERVED_Enter);
}

void UIQelPet::CheckNearHero() {
  if (!mTgtHero || !mPathList || mPathList->empty()) return;
  // While the hero walks, the end of the copied path counts; once he stands, his own place does.
  // So the pet stops near him instead of walking into him.
  const Vec3 goal =
      mTgtHero->State() == STATE_Move ? mPathList->back() : mTgtHero->node().position();
  const Vec3 gap = node().position() - goal;
  if (gap.lengthSquared() <= distanceOfHero * distanceOfHero) ArriveAtDestination();
}

void UIQelPet::SetPatrolCenter(Vec3 center) {
  mPatrolPos = center;
  // The place where the pet stands now is the one it returns to after a chase; the centre serves
  // to measure intruders.
  mPatrolStartPos = node().position();
  if (!InRecordEventMode()) mCurState = State_Patrol;
}

void UIQelPet::StatePatrolling() {
  // The intruder is only a reason to leave the patrol here; FindTargetInDefense looks again and
  // sets the target.
  if (!IsDefensePet() || !Intruder()) return;
  mCurState = STATE_Seek;
  Tell(MSG_RESERVED_Enter);
}

void UIQelPet::SetReplayTarget(ReplayChangedTargetMsg* message) {
  Army::SetReplayTarget(message);
  mNeedCompleteAttack = !mTarget || !Reaches(*mTarget);  // as after a search
  mShowRepress = true;
}

void UIQelPet::SetReplayMoveTo(const RCmdMoveTo& cmd) {
  mCurState = STATE_Seek;
  mTarget = nullptr;
  mPathList = nullptr;
  // The record holds only x and z, so the height is that of the last search.
  mMoveToPos = {cmd.WorldX(), mSearchPos.y, cmd.WorldZ()};
  AStarPath::instance()->FindPath(this, mMoveToPos, true);
}

void UIQelPet::SetReplayStandbyToBattle(const RCmdStandbyToBattle& cmd) {
  mData->eMode = PetItem::EmbattleMode(cmd.eMode);
  mData->btMode = PetData::BattleMode::Battle;
  node().active(true);
}

// Starts the machine anew to suit the mode: standby makes the pet idle, and battle enters
// STATE_Gobal, from where it searches. A pet in its skill is left alone.
void UIQelPet::UpdateAI() {
  if (!IsAlive() || mCurState == STATE_Upgrade) return;
  if (mData->btMode == PetData::BattleMode::Standby) {
    mCurState = STATE_Idle;
    TellState(STATE_Idle);
  } else if (mData->btMode == PetData::BattleMode::Battle) {
    mCurState = STATE_Gobal;
    Tell(MSG_RESERVED_Enter);
  }
}

void UIQelPet::onFrame() {
  Army::onFrame();
  // Either onFrame or onStep runs the following and the daze, as mNeedFixedUpdate says, so that
  // time is not counted twice.
  if (mNeedFixedUpdate) return;
  CheckFollowing();
  UpdateDazeTime(Clock::frameTime());
}

void UIQelPet::onStep() {
  Army::onStep();
  if (!mNeedFixedUpdate) return;
  CheckFollowing();
  UpdateDazeTime(Clock::stepTime());
}

void UIQelPet::Select() { ZVTools::ZVGdb::L("QelPet Select!"); }

void UIQelPet::UnSelect() { ZVTools::ZVGdb::L("QelPet UnSelect!"); }

}  // namespace QelPet

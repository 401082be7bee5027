/*
 * Drives ground troops from loading to fighting. Configuration fills the attack component, then
 * Init sets side, level look and blessings. In battle, FindTarget chooses a target, and
 * MoveToOrAttackTarget either attacks or asks for a path, which StateMove follows until the target
 * is in range. In a replay with events, recorded messages choose the targets instead, through
 * SetReplayTarget. mTarget, mPathList and mSearchPos are shared by these steps, so a new search
 * drops the old path first.
 */
#include "battle/units/Army.h"

#include "base/walls_and_items/Wall.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/effects/AEffect.h"
#include "battle/units/ArmyBattleMachine.h"
#include "battle/units/ArmyStateMachine_BattleMode.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/replay/ReplayChangedTargetMsg.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/AnimControl.h"
#include "game/buildings/QELBuilding.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "pets/buffs/RuntimeBufData.h"
#include "pets/fighting/PetStateMachine_BattleMode.h"
#include "ui/above_objects/HealthBar.h"

DESCRIBE_ENUM(Army_SEType) { MEMBERS(None, Put, Attack, Hit, Dead); }

DESCRIBE(Army, QELAvatar) { PARTS(SP_shadow); }

namespace {

// Covers both ways to fall: in live play and by a recorded event.
bool fallen(const QELObject& object) {
  return object.State() == STATE_Destroy || object.State() == STATE_ReplayDestroy;
}

}  // namespace

void Army::onWake() {
  QELAvatar::onWake();
  // The configuration methods use this pointer unchecked, so waking must come before them.
  mAttackComponent = get<AttackComponent>();
  if (QELCamera::ActiveScene<HighLimitSceneManger>()) PlaySE(SEType::Put);
  isNPCShine = false;
}

void Army::InitWithPredefinedData() {
  QELAvatar::InitWithPredefinedData();
  const auto conf = Conf::AvatarConfManager::Instance()->GetConf(objectID);
  InitBaseProperties(*conf);
  // The last row supplies only damageMax; damage and armor come from the unit's own level.
  InitUpgradeProperties(*conf->upgradeData.level(mLevel), *conf->upgradeData.back());
}

void Army::InitBaseProperties(const Conf::AvatarConf& conf) {
  mAttackComponent->favoriteTarget(conf.favoriteTarget);
  mAttackComponent->targets(conf.targets);
  mAttackComponent->damageType(conf.damageType);
  mAttackComponent->range(conf.attackRange);
  mAttackComponent->areaRange(conf.areaAttackRange);
  mAttackComponent->interval(conf.attackInterval);
  mAttackComponent->additionalEffect(conf.additionalEffect);
  mAttackComponent->shakeCamera(conf.shakeCamera > 0);
  mThroughWall = conf.throughWall > 0;
}

void Army::InitUpgradeProperties(const Conf::AvatarUpgradeConfig& cfg,
                                 const Conf::AvatarUpgradeConfig& maxCfg) {
  mAttackComponent->damage(cfg.attackValue);
  mAttackComponent->damageMax(maxCfg.attackValue);
  mArmorValue = cfg.armorValue;
}

void Army::Init(const std::shared_ptr<ObjectData>& data) {
  // The record's side is copied into the data before the base Init and friend_ read it. Other
  // kinds of data keep the side they came with.
  if (const auto* record = dynamic_cast<const AvatarData*>(data.get())) {
    data->IsAttacker(record->friend_);
    mIsSuccor = record->isSuccor;
    mTrainRes = record->trainRes;
  }
  QELAvatar::Init(data);
  friend_(data->IsAttacker());
  LevelChange(mLevel);
  AddBlessings();
}

void Army::InitAttack(AttackComponent_AttackType type) {
  // Without an animation there is no attack point, and null is passed.
  mAttackComponent->Init(this, type, mAnim ? mAnim->AttackPoint.get() : nullptr);
}

void Army::AddBlessings() {
  const bool recorded = QELCamera::ActiveScene<ReplaySceneManager>();
  // Blessings count only in battles and replays; elsewhere the configured values stand.
  if (!recorded && !QELCamera::ActiveScene<BattleSceneManager>()) return;
  const auto attack = [&](int value) {
    // A replay asks ReplayManager, not the live blessings, which may differ from those of the
    // recorded battle.
    return recorded ? ReplayManager::instance()->AddBlessingAttack(this, value)
                    : BlessingItemManager::Instance()->AddBlessingAttack(*this, value);
  };
  const auto hitPoints = [&](int value) {
    return recorded ? ReplayManager::instance()->AddBlessingHP(this, value)
                    : BlessingItemManager::Instance()->AddBlessingHP(*this, value);
  };
  // Each value is replaced by its blessed one, so a second run would start from already blessed
  // numbers.
  mAttackComponent->damage(attack(mAttackComponent->damage()));
  mAttackComponent->damageMax(attack(mAttackComponent->damageMax()));
  mCurHP = hitPoints(mCurHP);
  mTotalHP = hitPoints(mTotalHP);
}

void Army::friend_(bool attacker) {
  mFriend = attacker;
  // Attackers keep the configured mThroughWall except in low limit scenes. Everybody else outside
  // a virtual scene gets a health bar and may pass walls.
  if (attacker || inVirtualScene()) {
    if (QELCamera::ActiveScene<LowLimitSceneManager>()) mThroughWall = true;
    return;
  }
  InitHealthBar();
  mHealthBar->UpdateHP(mCurHP, mTotalHP + mExtraHp);
  mThroughWall = true;
}

void Army::LevelChange(int level) {
  // Both ends of the range count as troops. Other units look up no configuration here and so never
  // get the shining shadow.
  const bool troop = objectID >= AID_Farmer && objectID <= lastTroop;
  const auto conf = troop ? Conf::AvatarConfManager::Instance()->GetConf(objectID) : nullptr;
  if (conf && SP_shadow && level == conf->upgradeData.highest() &&
      Conf::GameSettingsConfManager::Instance()->NewSoldierEffect()) {
    SP_shadow->picture = "NPCShine";
    SP_shadow->scale *= 0.5f;
    isNPCShine = true;
  }
  if (mAnim) mAnim->LevelChange(level);
  UpdateLevelMaterial();
}

void Army::PlayStandByAnim() { mAnim->ActionChange(AnimationType::StandBy, true); }

bool Army::UseFSM() const { return mMachine != nullptr; }

void Army::onFrame() {
  QELAvatar::onFrame();
  // mNeedFixedUpdate decides whether frames or steps call Advance. Having both do it would run the
  // state machine twice as often.
  if (!mNeedFixedUpdate) Advance();
}

void Army::onStep() {
  QELAvatar::onStep();
  UpdateSlow();
  if (!mNeedFixedUpdate) return;
  Advance();
  FixedUpdateBattleBuffs();
}

void Army::Advance() {
  if (mMachine) mMachine->OnUpdate();
  if (!isNPCShine || !SP_shadow) return;
  constexpr float turn = 50;  // degrees a second
  Node& shadow = SP_shadow->node();
  // At 50 degrees a second, a step of 0.02 s turns the shadow by 1 degree.
  shadow.rotation(Quat::axis(Vec3::up(), turn * StepTime()) * shadow.rotation());
}

void Army::StateIdle() {
  mCurState = STATE_Idle;
  Show(AnimationType::Idle);
  // Who is held in a battle is let go by others. This would only end a later walk of his.
  if (dynamic_cast<ArmyStateMachine_BattleMode*>(mStateMachine.get()) ||
      dynamic_cast<PetStateMachine_BattleMode*>(mStateMachine.get()))
    return;
  // Sender and receiver are the same unit: it tells itself to move on after a random idle time.
  MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID,
                                         static_cast<float>(ArmyIdleTime()));
}

// This draw does not come from RandomManager's generators; in battle, StateIdle returns before
// asking for it.
int Army::ArmyIdleTime() const { return Random::below(mIdleTimeMin, mIdleTimeMax); }

// In a replay with events the record gives the targets.
void Army::StateSeek() {
  if (!InRecordEventMode()) return QELAvatar::StateSeek();
  mPathList = nullptr;
  if (mTarget && !fallen(*mTarget)) {
    // mReplayCounter holds recorded targets not yet followed by a seek. After two messages, the
    // next two seeks aim again at the target if it still stands; a third only drops the path.
    if (mReplayCounter > 0) SetReplayTarget(mTarget);
  } else if (mTarget) {
    Show(AnimationType::Idle);
  }
  if (mReplayCounter > 0) --mReplayCounter;
}

void Army::StateReseek() {
  if (!mTarget) FindTarget();
}

void Army::FindTarget() {
  const auto scene = QELCamera::ActiveScene();
  if (dynamic_cast<ArmyStateMachine_BuildMode*>(mStateMachine.get())) {
    WalkTo(scene->GetObjectFromID(mCampID, false));
    return;
  }
  const auto candidates = scene->GetPotentialTargetList(this);
  // With no candidates the present target and path stay as they are.
  if (candidates.empty()) return;
  ChooseTarget(candidates.front());
  MoveToOrAttackTarget(candidates, false);
  // Records mTarget and not the first candidate, because ChooseTarget may have kept a wall.
  RecordReplayChangeTargetEvent(mTarget);
}

void Army::WalkTo(QELObject* place) {
  target(place);
  AskForPath({mTarget});
}

// Who is breaking a wall goes on with it unless the new target is in reach. After a wall has fallen
// the way may be open, so then the new target counts.
void Army::ChooseTarget(QELObject* best) {
  // Reading the flag also clears it, so a fallen wall affects one choice only.
  const bool wallFell = std::exchange(mReseekCauseWallDestory, false);
  const Ref<QELObject> present = mTarget;
  const bool breaking =
      !wallFell && dynamic_cast<Wall*>(present.get()) && present->State() != STATE_Destroy;
  // A unit at a standing wall switches only to a target it can hit from where it is. Without a
  // wall, or once it is destroyed, the new target is taken.
  if (!breaking || Reaches(*best)) target(best);
}

bool Army::Reaches(QELObject& object) {
  return QELUtility::InAttackRange(
      node().position(), object.GetAttackPosition(this, MapPos::Null()), mAttackComponent->range());
}

void Army::MoveToOrAttackTarget(const std::vector<Ref<QELObject>>& potentialList, bool bSetToTop) {
  if (!mTarget) return;
  if (Reaches(*mTarget)) {
    TellState(STATE_Attack);
    return;
  }
  const Vec3 recorded = mSearchPos;
  const bool inWall = !mThroughWall && StandInWall(node().position());
  mPathList = nullptr;
  // The search starts off the wall if the unit stands in one, otherwise at the recorded place in a
  // replay with events, otherwise where the unit is.
  mSearchPos = inWall ? TakeoffWall() : InRecordEventMode() ? recorded : node().position();
  // The whole list goes along, not just mTarget. Starting from inside a wall cancels bSetToTop.
  AStarPath::instance()->FindPath(this, potentialList, bSetToTop && !inWall);
}

void Army::MoveToOrAttackTarget(bool bSetToTop) { MoveToOrAttackTarget({mTarget}, bSetToTop); }

bool Army::StandInWall(Vec3 pos) const {
  // Only attackers can be caught in a wall; for defenders the answer is false without a look at
  // the map.
  if (!mFriend) return false;
  const auto building =
      MapManager::instance()->GetBuilding(QELUtility::WorldPosToMapPos(pos, OT_Building));
  return building && building->objectID == BID_Wall && building->State() != STATE_Destroy;
}

void Army::StateMove() {
  QELAvatar::StateMove();
  // Keeps the last position outside a wall while a replay with events runs.
  if (InRecordEventMode() && !StandInWall(node().position())) mValidPos = node().position();
  // Checked after the base move, which may have ended the walk or dropped the target.
  if (mCurState != STATE_Move || !mTarget || !QELCamera::ActiveScene<HighLimitSceneManger>())
    return;
  auto* building = mFirstTimeSeek ? dynamic_cast<QELBuilding*>(mTarget.get()) : nullptr;
  // A building is told once that it is aimed at. While it is hidden the flag stays set, so it can
  // still be told when it appears.
  if (building && !building->IsHide()) {
    building->Aimed();
    mFirstTimeSeek = false;
  }
  const Vec3 own = node().position(), aim = mTarget->GetAttackPosition(this, MapPos::Null());
  const Vec3 scale = constraints.ScalePosition(own, aim);
  // Tested on each move, so the unit stops as soon as it is in range and not at the end of its
  // path. Both points are scaled alike before they are compared.
  if (QELUtility::InAttackRange(Vec3::scaled(own, scale), Vec3::scaled(aim, scale),
                                mAttackComponent->range())) {
    ArriveAtDestination();
  }
}

void Army::ArriveAtDestination() {
  QELAvatar::ArriveAtDestination();
  if (mAnim && !mAnim->Control3D && dynamic_cast<ArmyStateMachine_BuildMode*>(mStateMachine.get()))
    Face(Vec3::right());
}

void Army::RelocateTarget(QELObject* object) {
  // With recorded events the record alone moves the target, so other requests are ignored.
  if (InRecordEventMode()) return;
  target(object);
  if (object) RecordReplayChangeTargetEvent(object);
}

void Army::SetReplayTarget(ReplayChangedTargetMsg* message) {
  if (!message) return;
  const auto object = QELCamera::ActiveScene()->GetObjectFromID(message->targetUid, false);
  if (!object) return;
  // The message gives only x and z; the height stays as it was.
  mSearchPos = {message->x, mSearchPos.y, message->z};
  ++mReplayCounter;
  guarded("following a recorded target", [&] { SetReplayTarget(object); });
}

void Army::SetReplayTarget(QELObject* object) {
  // The counter restarts at 0 with each recorded target. A value below MaxTolerateFrame passes
  // true for bSetToTop.
  const int steps = std::exchange(mTargetCounter, 0);
  mPathList = nullptr;
  ChooseTarget(object);
  MoveToOrAttackTarget({object}, steps < ReplayManager::MaxTolerateFrame);
}

void Army::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) {
  // Without this setting the buff is dropped silently.
  if (Conf::GameplayConfManager::Instance()->HasHeroPetSkill()) {
    InstBufData()->AddBattleBuff(buff, uID);
  }
}

void Army::FixedUpdateBattleBuffs() {
  // mBufData may be null, as for a unit that received no buff.
  if (mBufData) mBufData->FixedUpdateBattleBuffs();
}

void Army::SetUnreachablyTarget(QELObject* tgt) { mUnreachablyTgts.emplace_back(tgt); }

void Army::SetUnreachablyTargets(const std::vector<Ref<QELObject>>& tgts) {
  mUnreachablyTgts.insert(mUnreachablyTgts.end(), tgts.begin(), tgts.end());
}

// Removes the remembered unreachable targets from the given list and leaves the memory itself
// unchanged. Null entries stay in the list.
void Army::ClearUnreachablyTargets(std::vector<Ref<QELObject>>& tgts) const {
  std::erase_if(tgts, [this](const Ref<QELObject>& one) {
    return one && std::find(mUnreachablyTgts.begin(), mUnreachablyTgts.end(), one) !=
                      mUnreachablyTgts.end();
  });
}

/*
 * Runs a tower's fight and its range ring. InitWithPredefinedData fills the attack component from
 * the table row and binds Shoot and AttackCompleteDelegate to the animation, which from then on
 * sets the moment of each shot. In battle the tower sends messages to its own uID to search, seek
 * and attack, and a finished cycle either goes on or leads back to STATE_Seek. A replay puts its
 * recorded target in through SetReplayTarget, which takes the same way to the attack.
 */
#include "battle/defences/Defence.h"

#include "base/scene/BuildSceneManager.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "battle/defences/AttackValues.h"
#include "battle/defences/IConsumer.h"
#include "battle/defences/TowerAnim.h"
#include "battle_session/replay/ReplayChangedTargetMsg.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/buildings/DefenceConf.h"
#include "core/logs/ZVGdb.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/session/QELFileLog.h"

DESCRIBE(Defence, QELBuilding) { PARTS(AttackPoint, OrgPoint, IsAnimRotate); }

// Some towers have a class of rows of their own.
static bool ReadsOwnRow(QELObjectID id) {
  return id == BID_HellTower || id == BID_GuardianEagle || id == BID_SlimeTower ||
         id == BID_PetTower || id == BID_PetTower2;
}

void Defence::onWake() {
  QELBuilding::onWake();
  attackRanageBG = node().find("AttackRangeRoot");
  mAttackComponent = get<AttackComponent>();
  mAttackComponent->Init(this, AttackComponent::AttackType::Shoot, AttackPoint);
}

void Defence::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto row = std::dynamic_pointer_cast<Conf::DefenceConf>(BuildConf());
  if (!row) {
    // For these kinds the failed cast is expected, so no error is logged; their range, ring and
    // delegates are not set here.
    if (ReadsOwnRow(objectID)) return;
    return Log::error("error: predefined data not found or not a defense conf by objectID {}",
                      enumText(objectID));
  }
  // The row goes in first, because ScaleRange reads the range and BindAttackDelegates the interval
  // from the attack component.
  readAttack(*mAttackComponent, *row, mLevel);
  ScaleRange();
  BindAttackDelegates();
}

bool Defence::OwnerLooks() {
  return QELCamera::ActiveScene<BuildSceneManager>() ||
         QELCamera::ActiveScene<CustomMapSceneManager>();
}

void Defence::LogShot() const {
  const Ref<QELFileLog> log = QELFileLog::instance();
  if (log) log->Log(fmt::format("{} AttackDelegate  objectID {}", uID, enumText(objectID)));
}

void Defence::ScaleRange() {
  // From radius to diameter: a range of 7 makes the ring 14 wide in x and z.
  const float width = 2 * mAttackComponent->range();
  if (attackRanageBG) attackRanageBG->localScale({width, 1, width});
}

void Defence::BindAttackDelegates() {
  CalculateAttackCoolDownTime();
  // The animation must be a TowerAnim, since a failed cast to a reference throws.
  auto& tower = dynamic_cast<TowerAnim&>(*mAnim);
  tower.attackActionDelegate = {this, &Defence::Shoot};
  tower.attackCompleteDelegate = {this, &Defence::AttackCompleteDelegate};
}

void Defence::CalculateAttackCoolDownTime() {
  if (auto* tower = dynamic_cast<TowerAnim*>(mAnim.get())) {
    tower->AttackCoolDownTime = mAttackComponent->interval();
  }
}

void Defence::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  ShowRange(false);
}

void Defence::Reset() {
  QELBuilding::Reset();
  ShowRange(false);
}

void Defence::Build(const MapPos& leftTop) {
  QELBuilding::Build(leftTop);
  ShowRange(true);
}

void Defence::Select() {
  QELBuilding::Select();
  ShowRange(true);
  PlayMarker(attackRanageBG, "AttackRangeAppear");
}

void Defence::UnSelect() {
  QELBuilding::UnSelect();
  // As in Select the ring is active, so that the clip can be seen as it plays.
  ShowRange(true);
  PlayMarker(attackRanageBG, "AttackRangeDisappear");
}

void Defence::ShowRange(bool show) {
  if (attackRanageBG) attackRanageBG->active(show);
}

void Defence::PlayMarker(const Ref<Node>& marker, const std::string& clip) {
  // The clip player sits on the marker's first child; without a marker or player nothing happens.
  const Node* shown = marker ? marker->child(0) : nullptr;
  if (auto* player = shown ? shown->get<ClipPlayer>() : nullptr) player->play(clip);
}

QELBuilding::OperateList Defence::OperateCodes() {
  InitBaseCode();
  // Away from a build scene only these basic operations are offered.
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  auto* blessings = BlessingItemManager::Instance();
  if (mLevel > 0 && blessings->IsOpen() && blessings->HasBlessing(objectID)) {
    AddOperateCode(OPERATE_BLESSING);
  }
  return mOps;
}

void Defence::FindTarget() {
  // The old target goes first, so a search that finds nobody leaves none, and only a find is
  // recorded.
  target(nullptr);
  const Ref<QELObject> found = QELCamera::ActiveScene()->GetTarget(this);
  if (!found) return;
  target(found);
  RecordReplayChangeTargetEvent(found);
}

void Defence::StateSeek() {
  QELBuilding::StateSeek();
  mAnim->SetIdle();
  if (target()) MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

bool Defence::HasShots() const {
  // The cast looks at the whole object, so it finds IConsumer in a derived class that also
  // implements it.
  const auto* counted = dynamic_cast<const IConsumer*>(this);
  return !counted || counted->ActiveTimesLeft() > 0;
}

bool Defence::Stands() const {
  return mCurState != STATE_Destroy && mCurState != STATE_Build && mCurState != STATE_Upgrade &&
         mCurState != STATE_ReplayDestroy;
}

void Defence::StateAttack() {
  if (!HasShots()) return;
  // The state is set even if the checks below then hold back the animation.
  State(STATE_Attack);
  if (InRecordEventMode()) {
    const Ref<QELObject> aim = target();
    // A target given by the replay is attacked even when it seems out of reach here, but only
    // once, as the flag is then cleared. Others must pass Reaches.
    if (!aim || aim->State() == STATE_Destroy || !(mInReplayFindTarget || Reaches(*aim))) return;
    mInReplayFindTarget = false;
  }
  dynamic_cast<TowerAnim&>(*mAnim).SetAttack();
}

bool Defence::Reaches(const QELObject& object) const {
  // True only between the two rings: with a range of 11 and a forbidden range of 4, a target at 8
  // is reached, one at 3 or 12 is not.
  return QELUtility::InAttackRange(object.node().position(), node().position(),
                                   RuntimeAttackRange()) &&
         !QELUtility::InAttackRange(object.node().position(), node().position(),
                                    mAttackComponent->forbidRange());
}

// Also who has a target still rests when the last shot is gone.
void Defence::Shoot() {
  if (HasShots()) {
    AttackDelegate();
  } else {
    mAnim->SetIdle();
  }
}

void Defence::AttackDelegate() {
  // Turned before the attack, so that the shot leaves from the side that faces the target.
  RotateAttackPoint();
  if (target() && target()->CanBeAttack()) mAttackComponent->Attack();
}

// A target that only walked away is answered with "go on", because the tower has looked for another
// one before this returns.
bool Defence::AttackCompleteDelegate() {
  const Ref<QELObject> aim = target();
  // Worked out before mNeedReseek is cleared below, so that a forced new search still ends this
  // cycle with true.
  const bool lost = !aim || mNeedReseek;
  if (!lost && Reaches(*aim)) return false;
  MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
  mNeedReseek = false;
  return lost;
}

float Defence::RuntimeAttackRange() const { return mAttackComponent->range(); }

void Defence::onStep() {
  if (!QELCamera::ActiveScene<HighLimitSceneManger>()) return;
  constexpr int stepsBetweenSearches = 4;
  // Steps one to three only count; the fourth sends the message and starts again from zero. Buffs
  // and stealth are looked after at every step.
  if (++updateCount >= stepsBetweenSearches) {
    MessageRouter::instance()->SendMessage(MSG_RESERVED_Update, uID, uID, 0);
    updateCount = 0;
  }
  FixedUpdateBattleBuffs();
  CheckTargetStealth();
}

void Defence::RotateAttackPoint() {
  if (!target() || IsAnimRotate) return;
  const Vec3 way = target()->node().position() - node().position();
  // The angle to forward is the same on both sides, so the left side is mirrored: a target
  // straight to the left measures 90 and becomes 270.
  int bearing = num::round(Vec3::angle(Vec3::forward(), {way.x, 0, way.z}));
  if (way.x < 0) bearing = 360 - bearing;
  if (!AttackPoint) return;
  // Turned by the difference alone, since the point keeps its last position: from 90 to 270 it
  // moves on by 180. oldAttackAngle must therefore match where the point really stands.
  AttackPoint->rotateAround(OrgPoint->position(), Vec3::up(),
                            static_cast<float>(bearing - oldAttackAngle));
  oldAttackAngle = bearing;
}

void Defence::SetReplayTarget(ReplayChangedTargetMsg* message) {
  QELBuilding::SetReplayTarget(message);
  // Set before the message goes out, because StateAttack reads it to let the recorded target pass.
  mInReplayFindTarget = true;
  if (target() && target()->State() != STATE_Destroy) {
    MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
  }
}

/*
 * Keeps a hero posted at a spot on the map and switches what drives it. Each step the point sends
 * itself an update message; StateSeek() then looks for a target and puts the hero under
 * HeroStateMachine when there is one, or under ArmyStateMachine_BuildMode when there is none. In
 * the virtual scene the point creates the hero itself and destroys it at the end; elsewhere it
 * borrows the hero from the shrine, and CompleteMove() writes the new place into that hero's
 * record.
 */
#include "battle/hero_posts/RallyPoint.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/hero_posts/DefensePost.h"
#include "battle/hero_posts/HeroPost.h"
#include "battle/hero_posts/RallyPointData.h"
#include "battle/units/ArmyStateMachine_BuildMode.h"
#include "battle/units/HeroStateMachine.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"

DESCRIBE(RallyPoint, QELBuilding) {}

// Goes through the rally points of the active scene and returns the first whose hero id matches,
// or null when none does.
Ref<RallyPoint> RallyPoint::OfHero(int hero) {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const Ref<QELObject>& one : scene->GetBuilding(BID_RallyPoint)) {
    auto* const post = dynamic_cast<RallyPoint*>(one.get());
    if (post && post->heroID() == hero) return post;
  }
  return nullptr;
}

// Its place is kept in the hero's record.
void RallyPoint::onWake() {
  QELBuilding::onWake();
  mSaveToServer = false;
  // The marker may be missing, so the code that scales or hides it tests it first.
  attackRanageBG = node().find("AttackRangeRoot");
}

void RallyPoint::onDestroy() {
  QELBuilding::onDestroy();
  // Only a hero made by CreateVirtualHero() goes down with the point. Elsewhere it belongs to the
  // shrine and has to outlive the point.
  if (inVirtualScene() && mHero) mHero->node().destroy();
}

void RallyPoint::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  if (const auto& row = Conf::BuildingConfManager::Instance()->rallyPoint) {
    mAttackRange = row->attackRange;
  }
  // The range is a radius and the marker is scaled by the diameter: a range of 5 gives 10 by 10.
  // Without a config row the range stays as it was, 0 at first.
  if (attackRanageBG) attackRanageBG->localScale({2 * mAttackRange, 1, 2 * mAttackRange});
}

void RallyPoint::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  if (attackRanageBG) attackRanageBG->active(false);
  const auto rally = std::dynamic_pointer_cast<RallyData>(data);
  // Sets the field directly, because heroID(id) would look in the shrine, while here the hero is
  // created later, in onStart(). Outside the virtual scene the record's hero is not read.
  if (rally && inVirtualScene()) mHeroID = QELObjectID(rally->heroId);
}

void RallyPoint::onStart() {
  QELBuilding::onStart();
  CreateVirtualHero();
}

void RallyPoint::CreateVirtualHero() {
  const auto rally = std::dynamic_pointer_cast<RallyData>(mObjData);
  const Ref<BuildSceneManager> home = QELCamera::instance()->buildSceneManager();
  // Without a rally record, the virtual scene, its manager or a shrine, no hero is made and mHero
  // stays empty.
  if (!rally || !inVirtualScene() || !home || !home->shrine()) return;
  const auto record = std::make_shared<HeroData>();
  record->objectID = rally->heroId;
  // Hero 7 gets the unique id 100007, which keeps it apart from ids below that base.
  record->uniqueID = rally->heroId + AVATAR_UID_MIN;
  SceneManager& scene = *QELCamera::ActiveScene();
  mHero = dynamic_cast<Hero*>(scene.OnCreate(record).get());
  if (mHero) mHero->node().localPosition(node().localPosition());
}

void RallyPoint::heroID(QELObjectID id) {
  mHeroID = id;
  // The former hero is dropped before the lookup, so without a shrine the point keeps the new id
  // but no hero. Select() then tries again.
  mHero = nullptr;
  const auto temple = QELCamera::ActiveScene()->shrine();
  if (temple) mHero = temple->heroDict().get(id);
}

void RallyPoint::onStep() {
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Update, uID, uID, 0);
}

// Only a new target is worth a record: the rest of the log would repeat it.
void RallyPoint::FindTarget() {
  // Has to be read before the next line overwrites the target, or no change would ever be noticed.
  const Ref<QELObject> before = target();
  // A point without a hero gets no target.
  target(mHero ? QELCamera::ActiveScene()->GetTarget(this, mHero).get() : nullptr);
  if (target() && target() != before) RecordReplayChangeTargetEvent(target());
}

// The hero changes over when somebody comes near, and when everybody has gone.
void RallyPoint::StateSeek() {
  mCurState = STATE_Seek;
  FindTarget();
  // A destroyed hero is left alone, or it would be given a new state machine and start to act
  // again.
  if (!mHero || mHero->State() == STATE_Destroy) return;
  if (!target()) {
    // A hero that already strolls here is not switched again, since this runs over and over while
    // no target is near.
    if (mHero->get<ArmyStateMachine_BuildMode>()) return;
    mHero->target(nullptr);
    mHero->rp(this);
    heroPost::follow<ArmyStateMachine_BuildMode>(*mHero, STATE_Idle);
  } else if (!mHero->get<HeroStateMachine>()) {
    // Target and point are set before the switch, so the new state machine can find both. A hero
    // already under HeroStateMachine does not get here and keeps the target it has.
    mHero->target(target());
    mHero->rp(this);
    heroPost::follow<HeroStateMachine>(*mHero, STATE_Gobal);
  }
}

void RallyPoint::StateAttack() {
  mCurState = STATE_Attack;
  // Sets neither target nor point: what StateSeek() gave the hero stays in force.
  if (mHero && mHero->get<QELStateMachine>()) {
    heroPost::follow<HeroStateMachine>(*mHero, STATE_Gobal);
  }
}

void RallyPoint::UpdateHeroPatrolPosList() {
  // A new list is made instead of changing the old one, so whoever still holds the old list can
  // finish with it.
  mMovePosList =
      std::make_shared<std::vector<MapPos>>(heroPost::cellsAround(mBuildingRect.leftTop));
}

MapPos RallyPoint::GetHeroPosition() {
  // Refreshed on every call, so that after a move the hero is not sent to cells around the former
  // place.
  UpdateHeroPatrolPosList();
  return heroPost::choose(*mMovePosList, mHero,
                          QELUtility::ConvertMacroCenterToMicro(mBuildingRect.leftTop).front());
}

Vec3 RallyPoint::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  // Both arguments are ignored: attackers are led to a cell of the hero, not to the building. That
  // cell lies on the grid for units, hence OT_Avatar here and OT_Building in CompleteMove().
  return QELUtility::MapPosToWorldPos(GetHeroPosition(), OT_Avatar);
}

void RallyPoint::Reset() {
  QELBuilding::Reset();
  if (attackRanageBG) attackRanageBG->active(false);
}

void RallyPoint::Build(const MapPos& leftTop) {
  QELBuilding::Build(leftTop);
  DefensePost::ShowMarker(attackRanageBG, nullptr);
}

void RallyPoint::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  // The delegate is emptied before it runs, so a new one set from inside the call is kept.
  std::exchange(confirmDefenceDel, nullptr)(this);
}

void RallyPoint::Select() {
  QELBuilding::Select();
  DefensePost::ShowMarker(attackRanageBG, "AttackRangeAppear");
  // The shrine may not have had the hero when the id was set, so it is asked again before the
  // point can be moved.
  if (!mHero) heroID(mHeroID);
  mCanMove = mHero || inVirtualScene();
}

void RallyPoint::UnSelect() {
  QELBuilding::UnSelect();
  DefensePost::ShowMarker(attackRanageBG, "AttackRangeDisappear");
}

void RallyPoint::CompleteMove() {
  QELBuilding::CompleteMove();
  if (!mHero) return;
  // In the virtual scene the hero just moves along; neither its record nor its state is touched.
  if (inVirtualScene()) {
    mHero->node().localPosition(node().localPosition());
    return;
  }
  HeroData& record = *mHero->heroData();
  // The record holds the cell as one number, counted on the building grid, and has to be marked
  // dirty after the change.
  record.defencePos = QELUtility::TwoDimenToOneDimen(mBuildingRect.leftTop, OT_Building);
  record.IsDirty(true);
  MessageRouter& router = *MessageRouter::instance();
  // Waiting messages go first, so that an order given for the old place cannot arrive after the
  // new seek.
  router.RemoveDelayedMessage(mHero->uID);
  router.SendSetStateMessage(STATE_Seek, mHero->uID, mHero->uID, 0);
}

QELBuilding::OperateList RallyPoint::OperateCodes() {
  InitCodes();
  // Without a build manager the list stays as InitCodes() left it, with no defence commands added.
  if (!BuildMgr()) return mOps;
  AddOperateCode(OPERATE_SetDefence);
  AddOperateCode(OPERATE_CancelDefence);
  return mOps;
}

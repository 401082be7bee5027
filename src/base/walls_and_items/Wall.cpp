/*
 * Runs a wall through building, moving, upgrading, battle and burning, on top of QELBuilding. Its
 * look depends on its neighbours, so whenever one is put down, moved or changes level, it and the
 * four walls around it work out their direction again from the map. The same step counts
 * neighbours, which decides where a torch may burn. The rune adds hit points in battle and strikes
 * back at attackers. All fires share one timer scheme: starting or clearing one stops the routines
 * still running.
 */
#include "base/walls_and_items/Wall.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/walls_and_items/WallRuneData.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/buildings/WallRuneConf.h"
#include "config/core/GameplayConfManager.h"
#include "engine/anim/Particles.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/animation/WallAnim.h"
#include "game/buildings/OperateType.h"
#include "game/map/BFSManager.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELAvatar.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"

DESCRIBE_ENUM(WallDirect) { MEMBERS(Center, DirR, DirRE, DirL, DirLE, DirRL); }

DESCRIBE(Wall::TrojansCnf) { FIELDS(FixedTrojansChangedTarget, DontChangeOtherTrojansTarget); }

DESCRIBE(Wall, QELBuilding) {
  PARTS(qk2dAnimBalefiles, cfxBalefire, balefireColors, orgPos, offsets);
}

namespace {

// Of putting down one wall after another.
struct Line {
  Direct direct = Direct::None;
  bool goesOn = false;
};
// Shared by all walls, since each piece of a row is a wall of its own and has to learn whether the
// row goes on.
Static<Line> line_;

MapPos beside(const MapPos& pos, Direct direct) {
  switch (direct) {
    case Direct::Up:
      return pos - MapPos{0, 1};
    case Direct::Down:
      return pos + MapPos{0, 1};
    case Direct::Left:
      return pos - MapPos{1, 0};
    case Direct::Right:
      return pos + MapPos{1, 0};
    default:
      return pos;
  }
}

Wall* wallAt(const MapPos& pos) {
  const MapManager& map = *MapManager::instance();
  // The border is checked before the map is asked. Null means outside the map, an empty cell or
  // some other building.
  return map.CheckBuildingBorder(pos) ? dynamic_cast<Wall*>(map.GetBuilding(pos).get()) : nullptr;
}

void play(Particles& fire) {
  fire.node().active(true);
  fire.play();
}

}  // namespace

void Wall::onWake() {
  QELBuilding::onWake();
  // Null if the animation is of another kind, hence the checks before each use.
  mWallAnim = dynamic_cast<WallAnim*>(mAnim.get());
}

void Wall::Clear() {
  QELBuilding::Clear();
  stopRoutines();
}

void Wall::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  UpdateCurWallDirect();
  SetBaleFireMaterials();
  const bool own = QELCamera::instance()->IsPlayerScene();
  RuneData(QuvData::WallRuneManager::Instance()->GetWallRune(uID, own));
  const auto rune = mRuneData ? mRuneData->RuneConf() : nullptr;
  // The bonus goes to both values, so the damage already taken stays the same: 300 of 500 with a
  // rune of 100 becomes 400 of 600. Outside battle the plain values are kept.
  if (rune && inBattleScene()) {
    mCurHP += rune->hitPoints;
    mTotalHP += rune->hitPoints;
  }
  // Comes last, because it hides the rune and the fire that the steps above have set up.
  SetObstacleAppearance();
}

void Wall::StateAttacked(AttackMsg* message) {
  if (mIsObstacle) return;
  // Read before the base class handles the message, so the answer below does not depend on what
  // becomes of it there.
  const int attacker = message->sender;
  QELBuilding::StateAttacked(message);
  const auto rune = mRuneData ? mRuneData->RuneConf() : nullptr;
  if (!rune) return;
  if (mWallAnim) mWallAnim->SetAttackedState();
  MessageRouter::instance()->SendAttackMessage(
      {.damage = rune->antiInjury, .receiver = attacker, .sender = uID});
}

// Those that were after walls look for new targets, as the base class tells all attackers.
void Wall::TakeAttackers(const std::function<bool(const QELAvatar&)>& counts) {
  mAttackerList.clear();
  for (const Ref<QELAvatar>& troop : QELCamera::ActiveScene()->GetArmyList()) {
    if (!troop || troop->State() == STATE_Destroy) continue;
    // Any wall as target will do, not only this one; the caller narrows the choice through counts.
    if (!dynamic_cast<const Wall*>(troop->target().get()) || !counts(*troop)) continue;
    troop->mReseekCauseWallDestory = true;
    mAttackerList.push_back(troop);
  }
}

void Wall::LeaveCrossingMap() {
  auto* crossing = Algorithm::BFSManager::Instance();
  const auto* const rules = crossing->CrossConf();
  // The crossing map is touched only if the rules let troops cross walls.
  if (!rules || rules->canTrojanCrossWall <= 0) return;
  crossing->SetMapData(mBuildingRect.leftTop.x, mBuildingRect.leftTop.y, 0);
}

void Wall::StateDestory(int senderID) {
  if (InRecordEventMode()) return;
  stopRoutines();
  LeaveCrossingMap();
  const auto settings = Conf::GameplayConfManager::Instance()->GetConfig<TrojansCnf>();
  const bool keepOthers = settings && settings->DontChangeOtherTrojansTarget >= 1;
  // Must run before the base class destroys the wall, as it fills the list of attackers told
  // there. Ordinary troops that target any wall are included. The AID_BombTrojans that brought the
  // wall down is left out; others of its kind are included, but with keepOthers set only if they
  // were after this very wall.
  TakeAttackers([&](const QELAvatar& troop) {
    if (troop.objectID != AID_BombTrojans) return true;
    return troop.uID != senderID && (!keepOthers || troop.target() == this);
  });
  QELBuilding::StateDestory(senderID);
  if (const Ref<BattleSceneManager> battle = QELCamera::ActiveScene<BattleSceneManager>()) {
    const Ref<QELObject> killer = battle->GetObjectFromID(senderID, false);
    if (killer && killer->objectID == AID_BombTrojans)
      home::addToAchievement(Achievement::WallsBlownUp, 1);
  }
}

void Wall::StateReplayDestroy(QELMessage* message) {
  // No sender is known here, so troops of the AID_BombTrojans kind are all left out.
  TakeAttackers([](const QELAvatar& troop) { return troop.objectID != AID_BombTrojans; });
  LeaveCrossingMap();
  QELBuilding::StateReplayDestroy(message);
}

bool Wall::CanBeAttack() const { return !mIsObstacle && QELBuilding::CanBeAttack(); }

void Wall::Build(const MapPos& leftTop) {
  QELBuilding::Build(leftTop);
  // Shown as a single post while it is being placed; mOldDirect is not touched by this.
  UpdateDirect(WallDirect::Center);
  if (!line_->goesOn) line_->direct = Direct::None;
}

void Wall::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  UpdateCurWallDirect();
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene) return;
  const auto limit = Conf::TownLimitedConfManager::Instance()->GetData(BID_Wall);
  // With a limit of 50, the row goes on at 49 walls and stops at 50. Edit mode knows no limit, and
  // without limit data the row ends.
  line_->goesOn = SnsGlobal::instance()->isEditMode ||
                  (limit && scene->GetBuildingCount(BID_Wall) < limit->Count());
  if (line_->goesOn) {
    scene->ContinuousBuild(objectID, mBuildingRect, line_->direct);
  } else {
    scene->lastestBuilding(nullptr);
  }
}

void Wall::CancelBuild() {
  // Ends the row, so that the next wall built starts with no direction.
  line_->goesOn = false;
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->lastestBuilding(nullptr);
  QELBuilding::CancelBuild();
}

void Wall::CompleteUpgrade() {
  // Nothing below may happen twice, so a wall that is not being upgraded is left alone.
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  if (mLevel == 1) PlayerManager::instance()->UpdateRecAchievements({28, 36, 46, 59, 67}, false);
  if (const Ref<BuildSceneManager> scene = BuildMgr()) {
    home::raiseAchievement(Achievement::Walls, scene->GetBuildingCount(BID_Wall));
  }
  // Colour and clip of the fire go by level, so they are chosen again after the base class has
  // finished the upgrade.
  SetBaleFireMaterials();
  // A post where another level begins. A lifted row has no neighbours until it is put down.
  if (operateState() != OperateState::Moved) UpdateCurWallDirect();
}

void Wall::Select() {
  QELBuilding::Select();
  if (mWallAnim && QELCamera::instance()->IsPlayerScene()) mWallAnim->ShowSelectedState();
}

void Wall::Move(const MapPos& delta) {
  QELBuilding::Move(delta);
  line_->direct = Direct::None;
}

void Wall::CancelMove() {
  QELBuilding::CancelMove();
  // mOldDirect still holds what InitWallDirect worked out last, so the look returns without asking
  // the neighbours.
  UpdateDirect(mOldDirect);
}

void Wall::CompleteMove() {
  // Walls at both places need a new look: those at the new one gain a neighbour, those at the old
  // one lose theirs.
  UpdateCurAndOldWallDirect();
  QELBuilding::CompleteMove();
}

QELBuilding::OperateList Wall::OperateCodes() {
  InitBaseCode();
  // Without a build scene only the basic operations are offered.
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  AddOperateCode(OPERATE_SelectVol);
  AddOperateCode(OPERATE_SelectLvVol);
  auto* runes = QuvData::WallRuneManager::Instance();
  // A wall without a rune counts as rune level 0, so it can be offered its first one.
  const int level = mRuneData ? mRuneData->rune_level : 0;
  if (level < runes->MaxRunLevel() && runes->HasAllWallLevels() &&
      runes->HasSelectRuneAllLevels(mRuneData.get())) {
    AddOperateCode(OPERATE_UpWallRune);
  }
  return mOps;
}

std::string Wall::BuildName() const {
  if (!mRuneData) return QELBuilding::BuildName();
  using Texts = Conf::LangMappingKeys;
  return fmt::format("{} ({} {}){} {}", Texts::GetString(mName), Texts::GetString("IBI_LEVEL"),
                     mLevel, Texts::GetString("RT_WallRune"), mRuneData->rune_level);
}

// A wall shows its joints to the left and up only; those to the right and down are shown by the
// neighbours there. With neither left nor up it is therefore a plain post, even if walls follow on
// the other sides. Both together make DirRL.
void Wall::InitWallDirect() {
  if (!mWallAnim) return;
  const MapPos& pos = mBuildingRect.leftTop;
  const Wall* const left = wallAt(beside(pos, Direct::Left));
  const Wall* const up = wallAt(beside(pos, Direct::Up));
  const Wall* const right = wallAt(beside(pos, Direct::Right));
  const Wall* const down = wallAt(beside(pos, Direct::Down));
  // Level 0 matches any level. Between walls of level 3 and 0, a level 3 wall in a straight row
  // becomes DirLE; if the right one were level 4, it would be DirL.
  const auto alike = [this](const Wall& one, const Wall& other) {
    return (one.mLevel == mLevel || one.mLevel == 0) &&
           (other.mLevel == mLevel || other.mLevel == 0);
  };
  WallDirect direct = WallDirect::Center;
  if (left && up) {
    direct = WallDirect::DirRL;
  } else if (left) {
    direct = !down && right && alike(*left, *right) ? WallDirect::DirLE : WallDirect::DirL;
  } else if (up) {
    direct = !right && down && alike(*up, *down) ? WallDirect::DirRE : WallDirect::DirR;
  }
  // Kept for CancelMove and for StartBalefire, which picks the fire by it.
  mOldDirect = direct;
  UpdateDirect(direct);
  CalculateCorners();
}

void Wall::UpdateCurWallDirect() {
  InitWallDirect();
  // The neighbours work out only their own look, so the change does not run on along the row.
  UpdateSurround(mBuildingRect.leftTop);
}

void Wall::UpdateCurAndOldWallDirect() {
  UpdateCurWallDirect();
  UpdateSurround(mOldBuildingRect.leftTop);
}

void Wall::UpdateSurround(const MapPos& pos) {
  for (const Direct direct : {Direct::Right, Direct::Down, Direct::Up, Direct::Left}) {
    UpdateSurround(pos, direct);
  }
}

void Wall::UpdateSurround(const MapPos& pos, Direct direct) {
  if (Wall* wall = wallAt(beside(pos, direct))) wall->InitWallDirect();
}

void Wall::UpdateDirect(WallDirect direct) {
  if (mWallAnim) mWallAnim->SetDirect(static_cast<int>(direct));
}

// Counts neighbours on each axis, 0 to 2, whatever their level.
void Wall::CalculateCorners() {
  const auto walls = [this](Direct one, Direct other) {
    const MapPos& pos = mBuildingRect.leftTop;
    return (wallAt(beside(pos, one)) ? 1 : 0) + (wallAt(beside(pos, other)) ? 1 : 0);
  };
  xNum = walls(Direct::Left, Direct::Right);
  yNum = walls(Direct::Up, Direct::Down);
}

// The number of right angles that meet here: a straight piece has 2 * 0 = 0, a bend 1 * 1 = 1, a T
// 2 * 1 = 2 and a crossing 2 * 2 = 4.
int Wall::Corners() const { return xNum * yNum; }

void Wall::RuneData(const std::shared_ptr<QuvData::WallRuneData>& rune) {
  mRuneData = rune;
  // The rune brings itself up to its level before the animation gets it. A null rune is passed on
  // too, so the animation does not keep an old one.
  if (mRuneData) mRuneData->OnRuneLevelChanged();
  if (mWallAnim) mWallAnim->SetWallRuneData(mRuneData);
}

void Wall::OnUpgradeRuneReceived(const std::shared_ptr<QuvData::WallRuneData>& rune) {
  if (!rune) return;
  RuneData(rune);
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->UpdateBuildingOperate();
  if (mAnim) mAnim->EffectCompleteUpgrade(mWidth);
}

// Works before or after Init, since Init applies the appearance again at its end.
void Wall::SetObstacle() {
  mIsObstacle = true;
  SetObstacleAppearance();
}

void Wall::SetObstacleAppearance() {
  if (!mIsObstacle) return;
  if (mAnim && !mAnim->IdleAnimList.empty()) mAnim->IdleAnimList.front()->picture = "zhangai";
  ClearBalefire();
  if (mWallAnim) mWallAnim->HideWallRune();
}

bool Wall::StartTorch(float duration) {
  // Torches burn only at bends, with exactly one neighbour on each axis.
  if (xNum != 1 || yNum != 1) return false;
  if (!node().activeInScene()) {
    ClearBalefire();
    return false;
  }
  // An earlier timer would put out the new fire too soon: lit at 0 and again at 2 seconds for 3
  // each, it would go dark at 3 instead of 5.
  stopRoutines();
  inBuildHitEffect = false;  // its end was waited for, too
  SetBaleFireOffset();
  if (cfxBalefire) play(*cfxBalefire);
  run(LaterClearBalefire(duration));
  return true;
}

bool Wall::StartBalefire(float /*duration*/, float lastScale) {
  const bool fallen = State() == STATE_Destroy || State() == STATE_ReplayDestroy;
  if (fallen || !node().activeInScene()) return false;
  stopRoutines();
  inBuildHitEffect = false;  // its end was waited for, too
  // Straight pieces may have a fire of their own for each direction.
  const int way = mOldDirect == WallDirect::DirRE ? 0 : mOldDirect == WallDirect::DirLE ? 1 : -1;
  if (way >= 0 && way < qk2dAnimBalefiles.size() && qk2dAnimBalefiles[way]) {
    SpriteAnimator& fire = *qk2dAnimBalefiles[way];
    fire.node().active(true);
    fire.play();
    // Fits the frames to the burning time: 20 frames with a lastScale of 2 give a rate of 10, and
    // the timer below ends after the same 2 seconds.
    fire.rate = float(fire.frameCount()) / lastScale;
  } else {
    SetBaleFireOffset();
    if (cfxBalefire) play(*cfxBalefire);
  }
  run(LaterClearBalefire(lastScale));
  return true;
}

void Wall::ClearBalefire() {
  stopRoutines();
  inBuildHitEffect = false;  // its end was waited for, too
  for (const Ref<SpriteAnimator>& fire : qk2dAnimBalefiles) {
    if (fire) fire->node().active(false);
  }
  // Both kinds of fire are put out, as either may have been lit.
  if (cfxBalefire) cfxBalefire->node().active(false);
}

void Wall::SetBaleFireOffset() {
  // Levels count from 1 and the list from 0: levels 0 and 1 both use the first entry, level 5 the
  // fifth. Past the end of the list the position stays as it was.
  const int place = std::max(mLevel - 1, 0);
  if (cfxBalefire && place < offsets.size()) {
    cfxBalefire->node().localPosition(orgPos + offsets[place]);
  }
}

void Wall::SetBaleFireMaterials() {
  const int place = std::max(mLevel - 1, 0);
  if (cfxBalefire && place < balefireColors.size()) {
    cfxBalefire->startColor = balefireColors[place];
  }
  const std::string clip = fmt::format("Wall{}glow", mLevel);
  for (const Ref<SpriteAnimator>& fire : qk2dAnimBalefiles) {
    // A fire without a clip for this level keeps the one it had.
    if (fire && fire->has(clip)) fire->defaultClip = clip;
  }
}

Routine Wall::LaterClearBalefire(float duration) {
  co_await seconds(duration);
  // Keep this the last step, as ClearBalefire stops the wall's routines, this one among them.
  ClearBalefire();
}

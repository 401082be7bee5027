// What a building is and where it stands; how it goes through its states.
#include "game/buildings/QELBuilding.h"

#include "base/scene/BuildSceneManager.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/anim/StateAnimator.h"
#include "engine/camera/Collider.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/BuildingData.h"
#include "game/map/AStarPath.h"
#include "game/map/MapManager.h"
#include "game/objects/MessageRouter.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/buffs/RuntimeBufData.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/above_objects/UpgradeBar.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(QELBuilding_OperateState) {
  MEMBERS(None, Static, Selected, SelectedAfterMoved, Moved);
}

// The names in quotes are those of child nodes. BuildingTemplates.cpp creates BuildingRoot,
// MovePlane and MoveArrows under these names, and onWake() looks them up again, so a change of
// name has to be made in all three places.
DESCRIBE(QELBuilding, QELObject, Gof::IQelObserverEx) {
  PART(buildingRoot, "BuildingRoot");
  PART(movePlane, "MovePlane");
  PART(moveArrows, "MoveArrows");
  PART(buildingBG, "BGPlane");
  PART(attackRanageBG, "AttackRangeRoot");
  PARTS(mWidth, mHeight, mColliderWidth, mColliderHeight, mColliderCenterX, mColliderCenterY);
  HANDLERS(OnDataChanged, Build, ConfirmBuild, ConfirmBuildPost, CancelBuild, Upgrade,
           CompleteUpgrade, CancelUpgrade, Select, UnSelect, Move, CancelMove, CompleteMove, Sell,
           SetLevelUp, InitWithPredefinedData);
}

DESCRIBE_ENUM(QELBuilding::AnimSk) { MEMBERS(Idle, Scale, Selected, Froze, Exit, Show); }

DESCRIBE_ENUM(QELBuilding::ItemDamageSk) { MEMBERS(Attack, Blast); }

namespace {

// Sends the message of entry to the building itself, so that its state machine goes through the
// entry of its state again without a change of state.
void enter(const QELObject& object) {
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, object.uID, object.uID, 0);
}

// Does nothing outside a battle, where no such scene is active.
void tellBattle(QELBuilding& building) {
  if (const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>())
    battle->ObjectDestroyed(&building);
}

}  // namespace

// Finds the parts of the building by name and tolerates missing ones, as not each template has
// them all. mBuildAnim must be set before flickerAnims is filled, because the latter is for
// buildings that have no StateAnimator.
void QELBuilding::onWake() {
  QELObject::onWake();
  const auto part = [this](const char* name) { return node().find(name); };
  buildingRoot = part("BuildingRoot");
  buildingBG = part("BGPlane");
  movePlane = part("MovePlane");
  moveArrows = part("MoveArrows");
  if (Renderer* plate = movePlane ? movePlane->get<Renderer>() : nullptr) {
    if (plate->sharedMaterial()) plate->sharedMaterial()->shader = MovePlaneShaderName;
  }
  mAnim = node().firstBelow<ObjectAnim>(true);
  mBuildAnim = get<StateAnimator>();
  PlayBuildAnim(AnimSk::Idle);
  if (!mBuildAnim && buildingRoot) {
    for (ClipPlayer* player : buildingRoot->allBelow<ClipPlayer>(true)) {
      flickerAnims.emplace_back(player);
    }
    // The first player stays out of the list and keeps its own setting; the others no longer start
    // by themselves.
    if (!flickerAnims.empty()) flickerAnims.erase(flickerAnims.begin());
    for (const Ref<ClipPlayer>& player : flickerAnims) player->playsOnActivation = false;
  }
  mCorners.resize(4);
  if (mAnim && mAnim->useCorvu2D && buildingRoot) {
    for (Sprite2D* sprite : buildingRoot->allBelow<Sprite2D>(true)) {
      mCachedSpriteRenderers.emplace_back(sprite);
    }
  }
}

// In scenes without a battle, what is pressed is a box on the ground that covers the picture of the
// building: the model's own stands upright.
void QELBuilding::onStart() {
  BoxCollider* model = buildingRoot ? buildingRoot->get<BoxCollider>() : nullptr;
  if (!model) return;
  if (QELCamera::ActiveScene<LowLimitSceneManager>()) {
    buildingCollider = Node::create("BuildingCollider", &node());
    buildingCollider->setLayer(Layers::Obstacles);
    const Vec3 place = buildingRoot->localPosition(), turn = buildingRoot->localAngles();
    buildingCollider->localPosition({place.x, 0, place.z});
    // The turn of 90 degrees about x lays the box flat, so its y axis runs along the ground.
    buildingCollider->localAngles({90, turn.y, turn.z});
    auto* box = buildingCollider->add<BoxCollider>();
    // For a model box 7.2 high at place.y = 0 this gives 7.2 * 1.414 / 2, about 5.1. The centre is
    // moved by half of that, so the new box starts at the centre of the old one and reaches up the
    // picture from there.
    const float height = (model->size.y * 1.414f + 2 * place.y) * 0.5f;
    box->center = model->center + Vec3(0, height * 0.5f, 0);
    box->size = {model->size.x, height, model->size.z};
  }
  // Switched off in battle too, where no box on the ground replaces it.
  model->enabled(false);
}

void QELBuilding::onFrame() { UpdateDefenseItems(); }

void QELBuilding::Clear() {
  QELObject::Clear();
  if (mBriefInfo) mBriefInfo->Clear();
  if (mUpgradeBar) mUpgradeBar->Clear();
  if (mTargetArrow) mTargetArrow->Clear();
}

// Reads from the tables what follows from the id and the level, and overwrites the hit points with
// the full ones. objectID and mLevel must be set before. A building without a row is an error, but
// one without a row for its level keeps the hit points, time and cost it had.
void QELBuilding::InitWithPredefinedData() {
  const auto conf = Conf::BuildingConfManager::Instance()->GetData(objectID);
  if (!conf) throw std::runtime_error("no table row for " + enumText(objectID));
  ReadPlace(*conf);
  mColliderCenterX = conf->colliderCenterX;
  mColliderCenterY = conf->colliderCenterY;
  mUpgradeResource = conf->buildResource;
  mAccType = conf->proType;
  LoadAccelerateItem();
  // The cached row belongs to the level before, so it is dropped and looked up again for mLevel.
  mBldUpConf = nullptr;
  const auto row = BuildUpgradeConf();
  if (!row) return;
  mTotalHP = mCurHP = row->hitPoints;
  mUpgradeTime = QELUtility::ConvertToSec(row->buildTimeDay, row->buildTimeHour,
                                          row->buildTimeMinute, row->buildTimeSecond);
  mUpgradeCost = row->buildCost;
}

std::shared_ptr<Conf::BuildingConf> QELBuilding::BuildConf() const {
  if (!mBldConf) mBldConf = Conf::BuildingConfManager::Instance()->GetData(objectID);
  return mBldConf;
}

// Remembers the row of the level at which it was first asked. Whoever changes mLevel must clear
// mBldUpConf, as InitWithPredefinedData() does.
std::shared_ptr<Conf::BuildingUpgradeConf> QELBuilding::BuildUpgradeConf() const {
  if (!mBldUpConf) {
    mBldUpConf = Conf::BuildingConfManager::Instance()->GetUpgradeData(objectID, mLevel);
  }
  return mBldUpConf;
}

// Brings the building to life from its record. The level is taken first because the tables are
// read by it; the tables come before InitRect(), which needs the sizes; and the blessings come
// after both, since they raise hit points that reading the tables would reset. A record of another
// class is refused with an exception.
void QELBuilding::Init(const std::shared_ptr<ObjectData>& data) {
  mBuildingData = std::dynamic_pointer_cast<::BuildingData>(data);
  if (!mBuildingData) throw std::invalid_argument("the record is not that of a building");
  mObjData = data;
  data->IsAttacker(false);
  uID = data->uniqueID;
  mLevel = data->level;
  mCurState = QELStateID(mBuildingData->buildingState);
  InitWithPredefinedData();
  InitRect(QELUtility::OneDimenToTwoDimen(data->leftTopPos, OT_Building));
  PlaceAt(mBuildingRect, yMoveOffset);
  // In a virtual scene the saved place may be taken already. The building is then held as if the
  // player had picked it up and is not entered in the maps, so that it does not overwrite what
  // stands there.
  if (inVirtualScene() && MapManager::instance()->IsOccupancy(mBuildingRect)) {
    Move({});
    QELCamera::ActiveScene()->OnPress(&node(), {});
  } else {
    Register(true);
    operateState(OperateState::Static);
  }
  SetLevelUp();
  AddBlessings();
  AutoLoadItemData();
  LoadMeshMats();
}

// Raises damage and hit points once for each call, on top of the present values, so a second call
// without fresh values from the tables would count the blessings twice. Outside battles and
// replays nothing is changed.
void QELBuilding::AddBlessings() {
  // Generic because the two managers take the building in different forms, one as a pointer and
  // one as a constant reference.
  const auto improve = [this](auto* blessings, auto&& self) {
    if (mAttackComponent) {
      mAttackComponent->damage(blessings->AddBlessingAttack(self, mAttackComponent->damage()));
      mAttackComponent->damageMax(
          blessings->AddBlessingAttack(self, mAttackComponent->damageMax()));
    }
    mTotalHP = blessings->AddBlessingHP(self, mTotalHP);
    mCurHP = blessings->AddBlessingHP(self, mCurHP);
  };
  if (QELCamera::ActiveScene<ReplaySceneManager>()) {
    improve(ReplayManager::instance().get(), static_cast<QELObject*>(this));
  } else if (QELCamera::ActiveScene<BattleSceneManager>()) {
    improve(BlessingItemManager::Instance(), static_cast<const QELObject&>(*this));
  }
}

// Computes all that depends on the place: the lot in cells, the collider in the finer sub-tiles
// and its corners in the world. It moves neither the node nor the entries in the maps; PlaceAt()
// and Register() do that.
void QELBuilding::InitRect(const MapPos& leftTop) {
  constexpr int cells = QELUtility::SubTileCount;
  mBuildingRect = {leftTop, mWidth, mHeight};
  // The collider is centred in the lot and then shifted. If SubTileCount were 4, a building 3
  // cells wide at x = 10 with a collider 10 wide and no shift would start at 40 + (12 - 10) / 2 =
  // 41.
  mColliderRect = {{cells * leftTop.x + (cells * mWidth - mColliderWidth) / 2 + mColliderCenterX,
                    cells * leftTop.y + (cells * mHeight - mColliderHeight) / 2 + mColliderCenterY},
                   mColliderWidth,
                   mColliderHeight};
  // The old rectangles tell where the maps know the building. LeaveMap() frees these, so they must
  // match what was registered.
  mOldBuildingRect = mBuildingRect;
  mOldColliderRect = mColliderRect;
  const Vec3 corner = QELUtility::MapPosToWorldPos(mColliderRect.leftTop, OT_Avatar);
  // Measured from the first sub-tile to the last, hence the - 1. Rows further down the map have a
  // smaller z, hence the minus sign. The corners then go around the rectangle, so neighbours in
  // the list share an edge.
  const float right = static_cast<float>(mColliderWidth - 1) / cells,
              down = -static_cast<float>(mColliderHeight - 1) / cells;
  mCorners = {corner, corner + Vec3(right, 0, 0), corner + Vec3(right, 0, down),
              corner + Vec3(0, 0, down)};
  if (mBuildingData) mBuildingData->BuildRect = mBuildingRect;
}

void QELBuilding::PlaceAt(const MapRect& rect, float height) {
  Vec3 place = QELUtility::LeftTopToBuildingPos(rect);
  place.y = height;
  node().position(place);
}

// In both grids, where it stands now.
void QELBuilding::Register(bool stands) {
  MapManager::instance()->UpdateGraph(this, mBuildingRect, stands);
  AStarPath::instance()->UpdateGraph(mColliderRect, objectID, stands);
}

// A building that the player holds is known where it was taken up.
void QELBuilding::LeaveMap() {
  MapManager::instance()->UpdateGraph(this, mOldBuildingRect, false);
  AStarPath::instance()->UpdateGraph(mOldColliderRect, objectID, false);
}

// The lot with a border of one cell: 3 by 3 cells at 10, 10 become 5 by 5 at 9, 9.
MapRect QELBuilding::BuildingAreaRect() const {
  return {mBuildingRect.leftTop - MapPos{1, 1}, mWidth + 2, mHeight + 2};
}

// A lot of even size has no middle cell, and the division picks the one nearer to the left top:
// widths of 3 and of 4 at x = 10 both give 11.
MapPos QELBuilding::OldBuildingCenter() const {
  return mOldBuildingRect.leftTop + MapPos{(mWidth - 1) / 2, (mHeight - 1) / 2};
}

void QELBuilding::Reset() {
  operateState(OperateState::Static);
  Register(true);
  enter(*this);
}

// Puts the building back where its record says, which undoes a move that was not confirmed.
void QELBuilding::ReplacedBuildPosition() {
  InitRect(QELUtility::OneDimenToTwoDimen(mBuildingData->leftTopPos, OT_Building));
  PlaceAt(mBuildingRect, yMoveOffset);
  Reset();
}

void QELBuilding::SetLevelUp() {
  if (mAnim) mAnim->SetLevel(mLevel);
}

// Keeps the saved state in step, at home.
void QELBuilding::SaveState() {
  // Nothing is marked for saving when the state is the same or when there is no manager of the
  // home scene, so battles leave the record alone.
  if (mBuildingData->buildingState == mCurState || !BuildMgr()) return;
  mBuildingData->buildingState = mCurState;
  Dirty(true);
}

void QELBuilding::StateIdle() {
  QELObject::StateIdle();
  SaveState();
  if (mAnim) mAnim->SetIdle();
}

void QELBuilding::StateAttacked(AttackMsg* message) {
  QELObject::StateAttacked(message);
  // One effect at a time: further hits within half a second do damage but show nothing new. The
  // flag is set before the routine starts, and the routine clears it.
  if (message->damage > 0 && !inBuildHitEffect) {
    inBuildHitEffect = true;
    run(EndHitEffect());
    EffectManager::instance()->EffectHitBuilding(node().position());
  }
  // Outside the condition, so equipped items react to each attack, even one without damage.
  SetEquipItemAttacks();
}

Routine QELBuilding::EndHitEffect() {
  co_await seconds(0.5f);
  inBuildHitEffect = false;
}

// The grids must be freed whatever becomes of the effects.
void QELBuilding::Ruin() {
  try {
    if (mAnim) {
      mAnim->SetDestory();
      mAnim->EffectDestory(mWidth);
    }
    SetEquipItemBlasts();
  } catch (const std::exception& error) {
    // The error is logged and goes no further, because an exception that left this method would
    // skip Register(false) and the ruin would go on blocking the way.
    StatisticsLog::instance()->sLog(StatisticsLog::S_L_KEY_LIST::netError, error.what());
  }
  Register(false);
}

// The maps are freed before the battle hears of it, so whatever it does next finds the way open.
void QELBuilding::StateDestory(int senderID) {
  Ruin();
  QELObject::StateDestory(senderID);
  // While events are recorded the battle is not told from here. The replay's version below tells
  // it in each case.
  if (!InRecordEventMode()) tellBattle(*this);
}

void QELBuilding::StateReplayDestroy(QELMessage* message) {
  Ruin();
  QELObject::StateReplayDestroy(message);
  tellBattle(*this);
}

// A tenth of the cost, rounded down: 1255 gives 125, and less than 10 gives nothing.
int QELBuilding::sellPrice() const { return mUpgradeCost / 10; }

std::string QELBuilding::BuildName() const {
  const std::string name = LangMappingKeys::GetString(mName);
  // Things without levels, and buildings that are not finished yet, go by the bare name; at level
  // 3 the level's word and the 3 follow in brackets.
  if (mLevel < 1) return name;
  return fmt::format("{} ({} {})", name, LangMappingKeys::IBI_LEVEL(), mLevel);
}

std::string QELBuilding::Intro() const {
  // The key of the text is made from the enum's name, so a new id needs a text under INTRO_ and
  // that name.
  return LangMappingKeys::GetString("INTRO_" + enumText(objectID));
}

// The arrow is added at the first call and used again later; Init() runs each time, so it starts
// afresh.
void QELBuilding::Aimed() {
  if (!mTargetArrow) mTargetArrow = add<TargetArrow>();
  mTargetArrow->Init(mUIYOffset);
}

void QELBuilding::Sell() {}

bool QELBuilding::IsObstacle() const { return false; }

bool QELBuilding::NotWalkable() const { return false; }

int QELBuilding::ObstacleCost() const { return 0; }

void QELBuilding::AddBattleBuff(const std::shared_ptr<QuvData::BattleBuffData>& buff) {
  // Buffs are taken just when the tables have pet skills for heroes and the building can be
  // attacked; otherwise the buff is dropped without notice.
  if (Conf::GameplayConfManager::Instance()->HasHeroPetSkill() && CanBeAttack()) {
    InstBufData()->AddBattleBuff(buff, uID);
  }
}

void QELBuilding::FixedUpdateBattleBuffs() {
  // A building without buff data has nothing to update, and none is created for it here.
  if (CanBeAttack() && mBufData) mBufData->FixedUpdateBattleBuffs();
}

// Only a check: it logs the building's name once for each sprite without a collection and changes
// nothing.
void QELBuilding::FindParticles() {
  for (const Sprite2D* sprite : node().allBelow<Sprite2D>(true)) {
    if (!sprite->collection) Log::error("Invalid sprite  + {}", node().name);
  }
}

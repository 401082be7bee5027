/*
 * Keeps the hero at a defence post in step with the post's record. Init attaches the record; its
 * observer call, onStart and Reset all lead to CreateHero, which removes a hero who no longer fits
 * and makes the right one through the active scene. When the post moves, the hero is moved or
 * walks after it. LetGo empties the post through the record, whose notice comes back as
 * OnDataChanged.
 */
#include "battle/hero_posts/DefensePost.h"

#include "base_ui/simulators/SimulatorManager.h"
#include "battle/defences/AttackValues.h"
#include "battle/hero_posts/DefensePostData.h"
#include "battle/hero_posts/HeroPost.h"
#include "battle/units/Hercules.h"
#include "battle/units/HeroStateMachine.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"

DESCRIBE(DefensePost, QELBuilding, Gof::IQelObserver) {
  PART(mSprDefenseIcon, "BuildingRoot/BuildingBase");
}

void DefensePost::ShowMarker(const Ref<Node>& marker, const char* clip) {
  if (!marker) return;
  marker->active(true);
  // The marker's first child is the ring. UnSelect passes a clip too, so the marker itself stays
  // active then.
  const Node* ring = clip ? marker->child(0) : nullptr;
  if (auto* player = ring ? ring->get<ClipPlayer>() : nullptr) player->play(clip);
}

void DefensePost::onWake() {
  QELBuilding::onWake();
  mSaveToServer = true;
  attackRanageBG = node().find("AttackRangeRoot");
  const Node* base = buildingRoot ? buildingRoot->find("BuildingBase") : nullptr;
  if (base) mSprDefenseIcon = base->get<Sprite2D>();
}

void DefensePost::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto& row = Conf::BuildingConfManager::Instance()->defensePost;
  if (!row) return;
  mAttackRange = row->forbidRange;
  mSkillRange = row->attackRange;
}

void DefensePost::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  if (attackRanageBG) attackRanageBG->active(false);
  // SetAttackRange reads the hero from the record, so the record has to be attached first.
  AttachDefensePostData();
  SetAttackRange();
}

void DefensePost::AttachDefensePostData() {
  // Keeps the post from observing twice. If the cast fails, mData stays empty and the next call
  // tries again.
  if (mData) return;
  mData = std::dynamic_pointer_cast<DefensePostData>(mBuildingData);
  if (mData) mData->Observer()->AddObserver(this);
}

int DefensePost::PostHeroId() const { return mData ? mData->hero_id : -1; }

// Only Hercules throws from here.
void DefensePost::SetAttackRange() {
  const auto& stones = Conf::HeroSkillConfManager::Instance()->stonebowler;
  const bool throws = PostHeroId() == HID_Hercules && stones && !stones->upgradeData.empty();
  // The radius of the skill's first level, doubled to a width: 3 gives 6. For everyone else 0
  // leaves no ring to see.
  const float width = throws ? 2 * stones->upgradeData.front()->rndRadius : 0;
  if (attackRanageBG) attackRanageBG->localScale({width, 1, width});
}

void DefensePost::onStart() {
  QELBuilding::onStart();
  CreateHero();
  if (mHero && InRecordEventMode()) mHero->SetReplayHero(false);
}

// Called through the observer when SetHeroId has put another hero on the record.
void DefensePost::OnDataChanged() { CreateHero(); }

void DefensePost::SetDefenseIcon() {
  if (mSprDefenseIcon) {
    mSprDefenseIcon->picture = isHero(PostHeroId()) ? "DefensePostactive" : "DefensePost";
  }
}

std::shared_ptr<HeroData> DefensePost::RecordOfHero() const {
  const PlayerManager& players = *PlayerManager::instance();
  // With a BuildMgr the hero is looked up at the player, otherwise at the opponent.
  const auto& owner = BuildMgr() ? players.Player : players.Opponent;
  return isHero(PostHeroId()) ? owner->heroDict.get(QELObjectID(PostHeroId())) : nullptr;
}

// Who is not healthy does not stand guard.
void DefensePost::CreateHero() {
  // May be called repeatedly: a hero who still fits stays, so none is made twice.
  if (!mData) return;
  SetDefenseIcon();
  const auto record = RecordOfHero();
  const bool stands = record && record->IsHealth();
  // When the record changes from one hero to another, the old one goes here and the new one is
  // made below in the same call.
  if (mHero && (!stands || mHero->objectID != PostHeroId())) {
    mHero->node().destroyNow();
    mHero = nullptr;
  }
  if (!stands || mHero) return;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  // OnCreate gets nothing but the record, so side, place and hit points are written there first.
  record->friend_ = dynamic_cast<const LowLimitSceneManager*>(scene.get());
  record->leftTopPos = QELUtility::TwoDimenToOneDimen(birthPoint(), OT_Avatar);
  const auto row = Conf::HeroConfManager::Instance()->GetData(QELObjectID(record->objectID));
  if (row && !row->upgradeData.empty()) {
    // He starts with the full hit points of his level, whatever the record held.
    record->hp = row->upgradeData.level(record->level)->hitPoints;
  }
  mHero = dynamic_cast<Hero*>(scene->OnCreate(record).get());
  if (!mHero) return;
  mHero->campID(uID);
  if (auto* hercules = dynamic_cast<Hercules*>(mHero.get())) hercules->SetDefensePost(this);
  // In this scene he gets a state machine unless he already has one; in other scenes none is added
  // here.
  if (dynamic_cast<const HighLimitSceneManger*>(scene.get()) && !mHero->get<HeroStateMachine>()) {
    heroPost::follow<HeroStateMachine>(*mHero, STATE_Gobal);
  }
  SetAttackRange();
}

// Just beyond its right edge, half way down.
MapPos DefensePost::birthPoint() const {
  // A rectangle at (10, 10), 3 wide and 4 high, gives (13, 12).
  return mColliderRect.leftTop + MapPos{mColliderRect.width, mColliderRect.height / 2};
}

void DefensePost::UpdateMovePosList() {
  const MapPos leftTop = mBuildingRect.leftTop;
  mHeroPosList = QELCamera::ActiveScene<HighLimitSceneManger>()
                     ? QELUtility::ConvertMacroCenterToMicro(leftTop)
                     : heroPost::cellsAround(leftTop);
}

MapPos DefensePost::GetHeroPosition() {
  UpdateMovePosList();
  return heroPost::choose(mHeroPosList, mHero,
                          QELUtility::ConvertMacroCenterToMicro(mBuildingRect.leftTop).front());
}

// Both arguments are unused. With a hero the cell is drawn by chance, so two calls may give
// different places.
Vec3 DefensePost::GetAttackPosition(QELObject* /*attacker*/, const MapPos& /*start*/) {
  return QELUtility::MapPosToWorldPos(GetHeroPosition(), OT_Avatar);
}

void DefensePost::onStep() {
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Update, uID, uID, 0);
}

void DefensePost::StateSeek() { mCurState = STATE_Seek; }

void DefensePost::StateAttack() { mCurState = STATE_Attack; }

void DefensePost::Reset() {
  QELBuilding::Reset();
  if (attackRanageBG) attackRanageBG->active(false);
  CreateHero();
}

void DefensePost::Build(const MapPos& leftTop) {
  QELBuilding::Build(leftTop);
  ShowMarker(attackRanageBG, nullptr);
}

void DefensePost::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  Dirty(true);
}

void DefensePost::CompleteUpgrade() {
  QELBuilding::CompleteUpgrade();
  AttachDefensePostData();
}

void DefensePost::Select() {
  QELBuilding::Select();
  ShowMarker(attackRanageBG, "AttackRangeAppear");
  if (inVirtualScene()) mCanMove = true;
}

void DefensePost::UnSelect() {
  QELBuilding::UnSelect();
  ShowMarker(attackRanageBG, "AttackRangeDisappear");
}

void DefensePost::CompleteMove() {
  QELBuilding::CompleteMove();
  if (!mHero) return;
  // In a virtual scene the hero is simply set down at the post; elsewhere he walks, and both he
  // and the post are marked dirty.
  if (inVirtualScene()) {
    mHero->node().localPosition(node().localPosition());
    return;
  }
  mHero->heroData()->IsDirty(true);
  CallHero();
  Dirty(true);
}

void DefensePost::ReplacedBuildPosition() {
  QELBuilding::ReplacedBuildPosition();
  if (mHero) CallHero();
}

// He walks to where the post stands now.
void DefensePost::CallHero() {
  MessageRouter& router = *MessageRouter::instance();
  // Old delayed messages go first, or one of them could pull him out of STATE_Seek again.
  router.RemoveDelayedMessage(mHero->uID);
  router.SendSetStateMessage(STATE_Seek, mHero->uID, mHero->uID, 0);
}

QELBuilding::OperateList DefensePost::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  AddOperateCode(OPERATE_SetDefence);
  if (isHero(PostHeroId())) AddOperateCode(OPERATE_CancelDefence);
  return mOps;
}

void DefensePost::CheckDefensePostHero() {
  if (!mData) return;
  const auto record = mData->FindHeroData(mData->hero_id);
  // SetHeroId sets slotIndex to 0, so another value means he has been given a place elsewhere
  // since.
  if (record && (record->slotIndex != 0 || record->MasterHero())) LetGo(record->objectID);
  CreateHero();
}

void DefensePost::LetGo(int hero) {
  if (PostHeroId() != hero) return;
  // The notice from SetHeroId leads to CreateHero, which takes him off the post.
  mData->SetHeroId(-1);
  Dirty(true);
}

/*
 * Gives a player's heroes their places, puts their units into the scene and brings them back after
 * recovery. Setup turns the records of mPlayerData into two tables, mHeroStateDict for health and
 * mSlotHero for places, then makes units, which mPlayedHeroDict keeps by hero. A hero with a
 * defencePos belongs to the rally point that carries his id, another to the shrine itself, and the
 * unit's campID says which. Hiring, firing and defence change the record before the unit. With a
 * build scene, onFrame watches for recoveries that have ended.
 */
#include "base/buildings/Shrine.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/hero_posts/RallyPoint.h"
#include "battle/hero_posts/RallyPointData.h"
#include "battle/units/Hero.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/units/HeroConf.h"
#include "config/units/HeroConfManager.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/OperateType.h"
#include "game/map/AStarPath.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/screens/HeroUI.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "scripting/QelCsProxy.h"
#include "ui/above_objects/OperateHint.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/hud/BuildUI.h"

DESCRIBE(Shrine, QELBuilding) {
  STATICS(sAutoHired);
  HANDLERS(CompleteRecoverHero);
}

namespace {

using HeroPtr = std::shared_ptr<HeroData>;

std::shared_ptr<Conf::HeroConf> rowOf(int hero) {
  return Conf::HeroConfManager::Instance()->GetConf(QELObjectID(hero));
}

// A hero without a configuration row gets 0.
int hitPoints(int hero, int level) {
  const auto row = rowOf(hero);
  return row ? row->upgradeData.level(level)->hitPoints : 0;
}

void enter(const QELObject& unit, QELStateID state) {
  // Waiting messages go first, or an older one could take the unit out of the new state.
  MessageRouter::instance()->RemoveDelayedMessage(unit.uID);
  MessageRouter::instance()->SendSetStateMessage(state, unit.uID, unit.uID, 0);
}

std::vector<Ref<RallyPoint>> rallyPoints(SceneManager& scene) {
  std::vector<Ref<RallyPoint>> points;
  for (const Ref<QELObject>& object : scene.GetBuilding(BID_RallyPoint)) {
    if (auto* point = dynamic_cast<RallyPoint*>(object.get())) points.push_back(point);
  }
  return points;
}

// The hero must have a defencePos other than -1, since it is unpacked into the cell of the post.
Ref<RallyPoint> buildRallyPoint(const HeroData& hero) {
  const MapPos cell = QELUtility::OneDimenToTwoDimen(hero.defencePos, OT_Building);
  const auto record = std::make_shared<RallyPointData>(BID_RallyPoint, 1, cell, STATE_Idle);
  const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(record);
  return dynamic_cast<RallyPoint*>(made.get());
}

// Posts are packed as OT_Building cells and heroes as OT_Avatar cells; the two numbers cannot be
// exchanged.
void stand(HeroData& hero, const MapPos& cell) {
  hero.leftTopPos = QELUtility::TwoDimenToOneDimen(cell, OT_Avatar);
}

bool defends(const HeroData& hero) { return hero.defencePos != -1; }

}  // namespace

void Shrine::onWake() {
  QELBuilding::onWake();
  // Decides whose heroes the shrine shows. Setup reads mPlayerData, so this has to come before
  // Init.
  const PlayerManager& players = *PlayerManager::instance();
  mFriend = BuildMgr() || inVirtualScene();
  mPlayerData = mFriend ? players.Player : players.Opponent;
}

void Shrine::Clear() {
  QELBuilding::Clear();
  if (mOperateHint) mOperateHint->Clear();
  // Forgets the units without destroying them.
  mPlayedHeroDict.clear();
}

void Shrine::Init(const std::shared_ptr<ObjectData>& data) {
  // With a highest level of 9, rows is 10: a record at 12 is lowered to 10, one at 10 stays. This
  // happens before the base class reads the record, and Dirty marks the change.
  const int rows = Conf::BuildingConfManager::Instance()->GetMaxLevel(BID_Shrine) + 1;
  const bool tooHigh = rows > 1 && data->level > rows;  // a table may come without them
  if (tooHigh) data->level = rows;
  QELBuilding::Init(data);
  if (tooHigh) Dirty(true);
  Setup();
}

// The heroes' window does so, too, and the shrine stays selected. One that is held over another
// building goes back before.
void Shrine::Reset() {
  if (operateState() == OperateState::Moved && BuildMgr()) BuildMgr()->CancelSelect();
  // Read before the base Reset and put back before Setup, because ShowOperateHint shows nothing on
  // a selected shrine.
  const bool selected = operateState() == OperateState::Selected ||
                        operateState() == OperateState::SelectedAfterMoved;
  QELBuilding::Reset();
  if (selected) operateState(OperateState::Selected);
  Setup();
}

// The order counts. The free hero must have a record before InitHeroStates gives him a state, and
// CreateHeros reads both the states and the slots.
void Shrine::Setup() {
  AddFreeHero();
  InitHeroStates();
  InitSlots();
  ShowOperateHint();
  if (QELCamera::ActiveScene<LowLimitSceneManager>()) UpdateMovePosList();
  if (!inVirtualScene()) CreateHeros();
  if (BuildMgr() && !QuvLua::QelCsProxy::Instance()->InReview()) {
    home::hud().btnOpenBag->node().active(true);
  }
}

void Shrine::AddFreeHero() {
  // Added on the player's own base when the record lacks him, so repeated calls add nobody twice.
  if (!BuildMgr() || mPlayerData->GetHeroData(HID_Mercenary)) return;
  const auto hero = std::make_shared<HeroData>();
  hero->objectID = HID_Mercenary;
  hero->level = 1;
  hero->defencePos = -1;
  hero->hp = hitPoints(HID_Mercenary, 1);
  hero->IsDirty(true);
  mPlayerData->heroDict[HID_Mercenary] = hero;
  ItemDataManager::Instance()->AddHero(hero);
}

void Shrine::InitHeroStates() {
  // Built anew from the records, so changed levels and equipment reach totalHp. Ids that are no
  // heroes or have no row get no state, and the methods that look one up pass them over.
  mHeroStateDict.clear();
  for (const auto& [id, hero] : mPlayerData->heroDict) {
    const auto row = isHero(id) ? rowOf(id) : nullptr;
    if (!row) continue;
    const auto state = std::make_shared<HeroState>();
    state->Data(hero);
    state->totalHp = hitPoints(id, hero->level) + getExtraHp(*hero);
    state->recoverPercent = row->recoverPercent;
    state->recoverEndTime = hero->recoverEndTime;
    // Asked after recoverEndTime has been copied into the state.
    state->isInRecover = !state->isHealth();
    mHeroStateDict[id] = state;
  }
}

// The player's places open with the town centre, those of the computer with its points. Other
// players are shown with all the heroes that they have.
int Shrine::OpenSlots() const {
  const int heroes = mPlayerData->heroDict.size();
  const bool own = mPlayerData != PlayerManager::instance()->Opponent;
  if (!own && (mPlayerData->groupId <= 100 || QELCamera::ActiveScene<ReplaySceneManager>()))
    return heroes;
  const int reached = own ? mPlayerData->GetTownCenterLevel() : mPlayerData->GetAcheivePoint();
  // Counts the requirements already reached: with 1, 3 and 5 required and a town centre of level
  // 4, two places are open.
  return static_cast<int>(
      std::ranges::count_if(Conf::HeroConfManager::Instance()->SlotUnlockReqs(),
                            [reached](int required) { return required <= reached; }));
}

void Shrine::InitSlots() {
  mOpenSlotCount = OpenSlots();
  mSlotHero.assign(mOpenSlotCount, ID_None);
  for (const auto& [id, hero] : mPlayerData->heroDict) {
    // slotIndex counts from 1, with 0 for no place, while mSlotHero counts from 0. With 3 open
    // places, index 3 fills entry 2; index 4 is set back to 0 and marked for saving.
    if (hero->slotIndex <= 0) continue;
    if (hero->slotIndex > mOpenSlotCount) {
      hero->slotIndex = 0;
      hero->IsDirty(true);
    } else {
      mSlotHero[hero->slotIndex - 1] = id;
    }
  }
}

void Shrine::CreateHeros() {
  // Runs over a copy, so a change to mSlotHero while units are made does not disturb the loop.
  for (const QELObjectID id : HeroList(mSlotHero)) {
    const HeroPtr hero = id == ID_None ? nullptr : mPlayerData->GetHeroData(id);
    if (!hero) continue;
    hero->friend_ = mFriend;
    if (defends(*hero)) {
      CreateDefender(hero);
    } else if (!inBattleScene() && mHeroStateDict.find(id)) {
      stand(*hero, birthPoint());
      OnCreateHero(hero, uID);
    }
  }
}

void Shrine::CreateDefender(const HeroPtr& hero) {
  const bool battle = inBattleScene();
  const auto id = QELObjectID(hero->objectID);
  const auto* state = mHeroStateDict.find(id);
  if (!battle && !state) return;
  // A battle builds a new post each time; elsewhere one that already carries the hero's id is used
  // again.
  Ref<RallyPoint> rally = battle ? nullptr : GetHeroRallyPoint(id);
  if (!rally) rally = buildRallyPoint(*hero);
  if (!rally) return;
  const bool ready = battle ? hero->IsHealth() : (*state)->isHealth();
  // A hero who is not ready leaves his post empty. It still gets his id below, by which ComeBack
  // finds it later.
  if (ready) {
    stand(*hero, rally->GetHeroPosition());
    OnCreateHero(hero, rally->uID);
  }
  rally->heroID(id);
}

Ref<Hero> Shrine::OnCreateHero(const HeroPtr& hero, int campID) {
  const auto id = QELObjectID(hero->objectID);
  // Keeps one unit per hero. Callers get null for a hero who is already there as well as for one
  // who could not be made.
  if (const Ref<Hero>* unit = mPlayedHeroDict.find(id); unit && *unit) return nullptr;
  if (mFriend && !BuildMgr()) return nullptr;  // on a visit; he is there when the player is home
  hero->hp = hitPoints(id, hero->level);
  const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(hero);
  auto* unit = dynamic_cast<Hero*>(made.get());
  if (!unit) return nullptr;
  // The camp is set before the unit gets its enter message.
  unit->campID(campID);
  mPlayedHeroDict[id] = unit;
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, unit->uID, unit->uID, 0);
  return unit;
}

Vec3 Shrine::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  if (inBattleScene()) return QELBuilding::GetAttackPosition(attacker, start);
  // Outside battles, whoever asks is sent to a patrol cell around the shrine.
  return QELUtility::MapPosToWorldPos(GetPatrolPosition(), OT_Avatar);
}

MapRect Shrine::PatrolRect() const {
  const MapRect& rect = mOldColliderRect;
  // One cell is added to the left and top, and the size grows with it: a shrine at 10, 10 of 4 by
  // 4 gives 9, 9 with width 5 and height 6.
  return {rect.leftTop - MapPos{1, 1}, rect.width + 1, rect.height + 2};
}

void Shrine::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  UpdateMovePosList();
}

void Shrine::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  // Again the free hero comes before the states, which are rebuilt for the new level.
  AddFreeHero();
  InitHeroStates();
  ShowOperateHint();
  // Level 1 means the shrine has just been finished. The places must be opened before Hire, which
  // finds none in an empty mSlotHero.
  if (mLevel != 1) return;
  InitSlots();
  Hire(HID_Mercenary);
  PlayerManager::instance()->UpdateRecAchievements({19}, false);
}

void Shrine::CancelUpgrade() {
  QELBuilding::CancelUpgrade();
  // Comes after the base call, since no hint is shown in STATE_Upgrade.
  ShowOperateHint();
}

void Shrine::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
}

void Shrine::UnSelect() {
  QELBuilding::UnSelect();
  // Comes after the base call, since the hint needs OperateState::Static.
  ShowOperateHint();
}

void Shrine::CompleteMove() {
  QELBuilding::CompleteMove();
  UpdateMovePosList();
  for (const auto& [id, unit] : mPlayedHeroDict) {
    const HeroPtr hero = mPlayerData->GetHeroData(id);
    // Heroes at rally points are not touched by the shrine's move.
    if (!unit || !hero || defends(*hero)) continue;
    const MapPos cell = QELUtility::WorldPosToMapPos(unit->node().position(), OT_Avatar);
    const bool free = AStarPath::instance()->IsWalkable(cell);
    // The shrine may now cover the cell on which the hero stands. He is then put on a patrol cell
    // and starts from STATE_Idle; the others go on with STATE_Seek.
    if (!free) {
      unit->node().position(QELUtility::MapPosToWorldPos(GetPatrolPosition(), OT_Avatar));
    }
    enter(*unit, free ? STATE_Seek : STATE_Idle);
  }
}

QELBuilding::OperateList Shrine::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  if (!QuvLua::QelCsProxy::Instance()->InReview() && State() != STATE_Upgrade) {
    AddOperateCode(OPERATE_BuyHero);
  }
  // Calling is offered during an upgrade, too, unlike buying a hero.
  AddOperateCode(OPERATE_Call);
  return mOps;
}

void Shrine::onFrame() {
  QELBuilding::onFrame();
  if (!BuildMgr()) return;
  for (const auto& [id, state] : mHeroStateDict) {
    const HeroPtr hero = state->isInRecover ? mPlayerData->GetHeroData(id) : nullptr;
    if (!hero) continue;
    // The record shows full hit points during recovery; the end time is what holds the hero back.
    // CompleteRecoverHero clears isInRecover, so it is not called again in the next frame.
    hero->hp = state->totalHp;
    if (serverNow() >= hero->recoverEndTime) CompleteRecoverHero(id);
  }
}

// Gives an index from 0, or -1 when no place is free or none is open.
int Shrine::FreeSlot() const {
  const auto free = std::ranges::find(mSlotHero, ID_None);
  return free == mSlotHero.end() ? -1 : static_cast<int>(free - mSlotHero.begin());
}

// Who follows another hero or guards a post has his place there.
static bool isElsewhere(const HeroData& hero) { return hero.IsFollow() || hero.IsPostHero(); }

// Without a free place the hero of the last one goes. False when none is open.
bool Shrine::TakeSlot(HeroData& hero) {
  if (mSlotHero.empty()) return false;
  // A hero who already has a slotIndex keeps that place. With 3 places, all taken, a new one gets
  // slot 2: its hero is fired, and the newcomer's slotIndex becomes 3.
  int slot = hero.slotIndex > 0 ? hero.slotIndex - 1 : FreeSlot();
  if (slot < 0) {
    slot = mOpenSlotCount - 1;
    // Must come before the slot is written, because Fire empties the slot of the hero it removes.
    Fire(mSlotHero[slot]);
  }
  // at() throws if the record names a place beyond the open ones.
  mSlotHero.at(slot) = QELObjectID(hero.objectID);
  hero.slotIndex = slot + 1;
  hero.IsDirty(true);
  return true;
}

void Shrine::Hire(int objectID) {
  const HeroPtr hero = mPlayerData->GetHeroData(objectID);
  if (!hero) return;
  const int slot = hero->slotIndex - 1;
  // Record and slot table must agree before the hero counts as placed; a slotIndex alone is not
  // enough.
  const bool isIn = slot >= 0 && slot < mOpenSlotCount && mSlotHero[slot] == objectID;
  if (isIn || !TakeSlot(*hero)) {
    showTip(Conf::LangMappingKeys::GetString(isIn ? "HM_ALREADY_IN" : "HM_NOSLOT"));
    return;
  }
  hero->friend_ = mFriend;
  // The position goes into the record first, as the unit is made from it.
  stand(*hero, birthPoint());
  OnCreateHero(hero, uID);
  hireComplete(QELObjectID(objectID));
}

// Takes away whatever the hero holds: his followers, place, post and unit. whenAlone runs when the
// reply about the followers arrives, later than the rest of this method.
void Shrine::Fire(int objectID, const Action& whenAlone) {
  const HeroPtr hero = mPlayerData->GetHeroData(objectID);
  if (!hero) return;
  if (const auto& followers = player().FollowDataAdapter()) {
    QuvData::FollowHeroDecorator::FollowDlg onDone;
    if (whenAlone) onDone = {this, [whenAlone](const auto& /*reply*/) { whenAlone(); }};
    followers->SendRemoveFollowByMasterHid(objectID, onDone);
  }
  if (hero->slotIndex >= 1 && hero->slotIndex <= mOpenSlotCount) {
    mSlotHero[hero->slotIndex - 1] = ID_None;
  }
  hero->slotIndex = 0;
  hero->IsDirty(true);
  // Comes before the unit is destroyed, since CancelDefence may still send it back to the shrine.
  if (defends(*hero)) CancelDefence(objectID);
  const auto id = QELObjectID(objectID);
  if (const Ref<Hero>* unit = mPlayedHeroDict.find(id)) {
    if (*unit) QELCamera::ActiveScene()->DestroyObject(*unit);
    // The entry must go as well as the unit, so that OnCreateHero can make him again.
    mPlayedHeroDict.remove(id);
  }
}

void Shrine::Defence(int objectID) {
  // Kept until the player confirms the post; ConfirmDenfence learns from it whose post it is.
  mDefenceID = QELObjectID(objectID);
  const Ref<QELObject> made =
      QELCamera::ActiveScene()->OnCreate(BID_RallyPoint, QELCamera::instance()->GetCenter());
  if (auto* rally = dynamic_cast<RallyPoint*>(made.get())) {
    rally->confirmDefenceDel = {this, &Shrine::ConfirmDenfence};
  }
}

void Shrine::ConfirmDenfence(RallyPoint* rally) {
  if (const HeroPtr hero = mPlayerData->GetHeroData(mDefenceID)) {
    hero->defencePos = rally->BuildingData()->leftTopPos;
    hero->IsDirty(true);
  }
  rally->heroID(mDefenceID);
  const Ref<Hero>* unit = mPlayedHeroDict.find(mDefenceID);
  // A hero without a unit has his post by now; ComeBack places him there once he is well.
  if (!unit || !*unit) return;
  (*unit)->campID(rally->uID);
  enter(**unit, STATE_Seek);
}

void Shrine::CancelDefence(int objectID) {
  if (const HeroPtr hero = mPlayerData->GetHeroData(objectID)) {
    hero->defencePos = -1;
    hero->IsDirty(true);
  }
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene) return;  // on a visit: the player finds no flag when he is home
  // rallyPoints gives a list of its own, so destroying a post does not disturb the loop.
  for (const Ref<RallyPoint>& rally : rallyPoints(*scene)) {
    if (rally->heroID() != objectID) continue;
    if (const Ref<Hero> unit = rally->hero(); unit && unit->node().active()) {
      // The unit gets the shrine as its camp before its post disappears.
      unit->campID(uID);
      enter(*unit, STATE_Seek);
    }
    home::unselect(rally->node());
    scene->DestroyObject(rally);
  }
}

Ref<RallyPoint> Shrine::GetHeroRallyPoint(int heroID) const {
  const Ref<BuildSceneManager> scene = QELCamera::instance()->buildSceneManager();
  return scene ? RallyPointOf(*scene, heroID) : nullptr;
}

Ref<RallyPoint> Shrine::RallyPointOf(SceneManager& scene, int heroID) {
  for (const Ref<RallyPoint>& rally : rallyPoints(scene)) {
    if (rally->heroID() == heroID) return rally;
  }
  return nullptr;
}

// Where it belongs: at its rally point, or here.
void Shrine::ComeBack(const HeroPtr& hero) {
  // If the record names a post but the scene has none with his id, the hero comes to the shrine.
  const Ref<RallyPoint> rally =
      defends(*hero) ? RallyPointOf(*QELCamera::ActiveScene(), hero->objectID) : nullptr;
  stand(*hero, rally ? rally->GetHeroPosition() : birthPoint());
  OnCreateHero(hero, rally ? rally->uID : uID);
}

void Shrine::CompleteRecoverHero(int heroID) {
  const auto id = QELObjectID(heroID);
  const HeroPtr hero = mPlayerData->GetHeroData(heroID);
  const auto* state = mHeroStateDict.find(id);
  if (!hero || !state) return;
  (*state)->recoverEndTime = serverNow();
  (*state)->isInRecover = false;
  hero->hp = (*state)->totalHp;
  hero->recoverEndTime = (*state)->recoverEndTime;
  hero->friend_ = mFriend;
  hero->IsDirty(true);
  // Automatic hiring uses free places and pushes nobody out. Fire then clears what the hero still
  // holds, so that TakeSlot starts from slotIndex 0.
  if (*sAutoHired && hero->slotIndex == 0 && !isElsewhere(*hero) && FreeSlot() >= 0) {
    Fire(heroID);
    TakeSlot(*hero);
  }
  // A hero without a place is healed, but no unit is made for him.
  if (hero->slotIndex > 0) {
    hireComplete(id);
    ComeBack(hero);
  }
  mPlayerData->CheckDefensePostHero();
  if (const Ref<HeroUI> screen = QuvGameManager::instance()->heroUI) screen->RefreshHeroCds();
}

// Shortens a recovery: an end time of 1000 less 60 seconds becomes 940. isHealth then decides
// whether he is well; if not, onFrame goes on waiting for the new time.
void Shrine::RecoverHeroSomeTime(int heroID, int seconds) {
  const auto id = QELObjectID(heroID);
  const HeroPtr hero = mPlayerData->GetHeroData(heroID);
  const auto* state = mHeroStateDict.find(id);
  if (!hero || !state) return;
  // The place is taken even if the recovery goes on. When none is free, TakeSlot fires the hero of
  // the last one.
  const bool placed = hero->slotIndex > 0 || (!isElsewhere(*hero) && TakeSlot(*hero));
  (*state)->recoverEndTime -= seconds;
  (*state)->isInRecover = !(*state)->isHealth();
  hero->hp = (*state)->totalHp;
  hero->recoverEndTime = (*state)->recoverEndTime;
  hero->friend_ = mFriend;
  hero->IsDirty(true);
  mPlayerData->CheckDefensePostHero();
  if (const Ref<HeroUI> screen = QuvGameManager::instance()->heroUI) screen->RefreshHeroCds();
  // The shorter time is already saved; a unit comes back only for a hero who has a place and is
  // well.
  if (!placed || (*state)->isInRecover) return;
  ComeBack(hero);
  hireComplete(id);
}

// A hero counts when he has a place, is well and the shrine has reached the level his row asks
// for.
Shrine::HeroList Shrine::AvailableHeros() const {
  HeroList ready;
  for (const QELObjectID id : mSlotHero) {
    const auto* state = id == ID_None ? nullptr : mHeroStateDict.find(id);
    const auto row = state && mPlayerData->GetHeroData(id) ? rowOf(id) : nullptr;
    if (row && (*state)->isHealth() && mLevel >= row->shrineLevel) ready.push_back(id);
  }
  return ready;
}

void Shrine::GetAvailableArmy(ArmyCounts& counts) const {
  // Heroes are single, so the count is set to 1, not added; other entries of counts stay.
  for (const QELObjectID id : AvailableHeros()) counts[id] = 1;
}

void Shrine::GetAvailableArmyForBattle(ArmyCounts& counts, const HeroList& kinds) const {
  for (const QELObjectID id : AvailableHeros()) {
    // An empty list of kinds lets every available hero through.
    if (kinds.empty() || std::ranges::find(kinds, id) != kinds.end()) counts[id] = 1;
  }
}

// Goes by the records alone: heroes without a place are in it, too.
Shrine::HeroList Shrine::HealthHeros() const {
  HeroList healthy;
  for (const auto& [id, hero] : mPlayerData->heroDict) {
    if (hero->IsHealth()) healthy.push_back(id);
  }
  return healthy;
}

Ref<Hero> Shrine::CreateReplayHero(int objectID, int newUid) {
  const HeroPtr hero = inBattleScene() ? mPlayerData->GetHeroData(objectID) : nullptr;
  // Outside battles, and for heroes without a post, there is nothing to make.
  if (!hero || !defends(*hero)) return nullptr;
  hero->friend_ = mFriend;
  const Ref<RallyPoint> rally = buildRallyPoint(*hero);
  stand(*hero, rally->GetHeroPosition());
  // The new id must be in the record before the unit is made from it.
  hero->uniqueID = newUid;
  const Ref<Hero> unit = OnCreateHero(hero, rally->uID);
  rally->heroID(QELObjectID(objectID));
  return unit;
}

int Shrine::getExtraHp(const HeroData& hero) {
  if (!Conf::GameSettingsConfManager::Instance()->hasItemSystem()) return 0;
  int sum = 0;
  for (const auto& item : *hero.equipment_list) {
    for (const auto& benefit : item->Benefits()) {
      // Each hp benefit is turned into an integer by itself and then added.
      if (benefit->att == EConfig::Attrs::hp) sum += num::toInt(benefit->TVal());
    }
  }
  return sum;
}

MapPos Shrine::birthPoint() const {
  const MapRect& rect = mOldColliderRect;
  // The cell just right of the shrine, halfway down: at 10, 10 with 4 by 4 cells it is 14, 12.
  return rect.leftTop + MapPos{rect.width, rect.height / 2};
}

void Shrine::ShowOperateHint() {
  // The hint belongs to an idle shrine on the player's own base. One hint object is made at first
  // need; after Clear it is set up again with Init.
  if (!BuildMgr() || State() == STATE_Upgrade || operateState() != OperateState::Static) return;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  mOperateHint->Init(mUIYOffset, OPERATE_HINT);
}

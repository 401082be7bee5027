/*
 * Keeps two things in step: the record, which counts the troops of each kind, and the figures in
 * mAvatarList that walk about to show them. CreateArmy and DestroyArmy change both, the methods
 * for display only the figures, and ShowTroops throws the figures away and makes them anew from
 * the count. When all camps share one list, the figures come from this camp's share of it and the
 * sums for all camps from the shared data. A troop that is given away leaves in two steps, with
 * the server's answer between them.
 */
#include "base/training/MilitaryCamp.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "battle/units/Army.h"
#include "battle/units/ArmyData.h"
#include "config/buildings/BarrackConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/ServerNameAttribute.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/map/AStarPath.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "ui/above_objects/OperateHint.h"

DESCRIBE(MilitaryCampData, BuildingData) {
  FIELDS(militaryList);
  MARK(militaryList, ServerNameAttribute{"military_list"});
}

DESCRIBE(MilitaryCamp, QELBuilding) {}

void MilitaryCamp::onWake() {
  QELBuilding::onWake();
  // There is no room until InitWithPredefinedData reads it from the row of the camp's level; with
  // 0, CreateArmyOnCamp shows nobody.
  mHousingSpace = 0;
}

void MilitaryCamp::Clear() {
  QELBuilding::Clear();
  if (mOperateHint) mOperateHint->Clear();
  // Only lets go of the figures; ShowTroops is what puts them into STATE_Destroy.
  mAvatarList.clear();
}

void MilitaryCamp::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const auto& levels = Conf::BuildingConfManager::Instance()->militaryCamp->upgradeData;
  mHousingSpace = levels.level(mLevel)->housingSpace;
}

void MilitaryCamp::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  militaryCampData = std::dynamic_pointer_cast<MilitaryCampData>(data);
  if (!militaryCampData) throw std::runtime_error("the record of a camp is of another kind");
  ShowTroops();
}

void MilitaryCamp::Reset() {
  QELBuilding::Reset();
  ShowTroops();
}

static void remove(Army& troop) {
  troop.State(STATE_Destroy);
  troop.node().active(false);
}

void MilitaryCamp::ShowTroops() {
  if (inBattleScene()) return;
  for (const Ref<Army>& troop : std::exchange(mAvatarList, {})) {  // they stood at its former place
    if (troop) remove(*troop);
  }
  // The positions come first, because CreateArmyOnCamp sets each figure on one of them.
  UpdatePatrolPositions();
  CreateArmyOnCamp();
}

Vec3 MilitaryCamp::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  if (inBattleScene()) return QELBuilding::GetAttackPosition(attacker, start);
  // Outside battle whoever heads for the camp is led to one of its patrol positions.
  return QELUtility::MapPosToWorldPos(GetPatrolPosition(), OT_Avatar);
}

void MilitaryCamp::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  militaryCampData = std::dynamic_pointer_cast<MilitaryCampData>(mBuildingData);
  if (!inBattleScene()) UpdatePatrolPositions();
}

void MilitaryCamp::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  if (const Ref<BuildSceneManager> scene = BuildMgr()) {
    // Barracks may hold back a finished troop for want of room, so they are told when a camp has
    // grown.
    scene->BoardcastMoreSpaceToBarracks();
    scene->InitMilitaryCampHint();
  }
  PlayerManager& players = *PlayerManager::instance();
  players.UpdateRecAchievements({24}, {2}, objectID);
  if (mLevel == 1) players.UpdateRecAchievements({18}, false);
  if (const auto& shared = IntegratedTrainingManager::Instance()->Data()) {
    // The shared sums are reckoned anew before the waiting troops are let in, or these would be
    // measured against the old room.
    shared->CalculateSoldierSpaces();
    IntegratedTrainingManager::Instance()->AddCompleteArmyToCamp();  // who waited for room
  }
}

void MilitaryCamp::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
  for (const Ref<Army>& troop : mAvatarList) {
    if (troop && troop->State() == STATE_Idle) troop->PlayStandByAnim();
  }
}

void MilitaryCamp::UnSelect() {
  QELBuilding::UnSelect();
  // Select took the hint away; mFull remembers that it is still due.
  if (mFull) ShowFull();
}

void MilitaryCamp::ShowFull() {
  if (State() == STATE_Upgrade || operateState() != OperateState::Static) return;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  mOperateHint->Init(mUIYOffset, "OH_FULL");
}

void MilitaryCamp::full(bool full) {
  // The flag is kept even where no hint can be shown at the moment, so that UnSelect can bring it
  // back.
  mFull = full;
  if (!BuildMgr()) return;
  if (full) {
    ShowFull();
  } else if (mOperateHint) {
    mOperateHint->Clear();
  }
}

// The troops follow; those that fly need not, and one that the camp has buried is put back inside.
void MilitaryCamp::CompleteMove() {
  QELBuilding::CompleteMove();
  // Must come before the troops are sent on, since both GetPatrolPosition and GetAttackPosition,
  // which relies on it, should answer for the new place.
  UpdatePatrolPositions();
  const auto enter = [](const Army& troop, QELStateID state) {
    // A state change still waiting from before the move would otherwise arrive later and override
    // the new one.
    MessageRouter::instance()->RemoveDelayedMessage(troop.uID);
    MessageRouter::instance()->SendSetStateMessage(state, troop.uID, troop.uID, 0);
  };
  for (const Ref<Army>& troop : mAvatarList) {
    if (!troop) continue;
    const MapPos cell = QELUtility::WorldPosToMapPos(troop->node().position(), OT_Avatar);
    // On a walkable cell a troop of either type finds its own way back. A ground troop on a
    // blocked cell has no way out, so it is set down on a patrol position and rests there; a
    // flying one is left as it is.
    if (AStarPath::instance()->IsWalkable(cell)) {
      enter(*troop, STATE_Seek);
    } else if (troop->armyType() == AT_Ground) {
      troop->node().position(QELUtility::MapPosToWorldPos(GetPatrolPosition(), OT_Avatar));
      enter(*troop, STATE_Idle);
    }
  }
}

QELBuilding::OperateList MilitaryCamp::OperateCodes() {
  InitBaseCode();
  if (BuildMgr()) InitUpgradeCode();
  return mOps;
}

const std::vector<std::shared_ptr<ArmyData>>& MilitaryCamp::militaryList() const {
  // One empty list for all, so that the reference returned stays valid when the camp has no record
  // yet.
  static const std::vector<std::shared_ptr<ArmyData>> none;
  return militaryCampData ? militaryCampData->militaryList : none;
}

int MilitaryCamp::curHoused() const {
  int space = 0;
  // Four troops of 5 and three of 1 take 23. This counts the camp's own record, even when the
  // camps share one list.
  for (const auto& entry : militaryList()) space += housingSpaceOf(entry->avatar_id) * entry->num();
  return space;
}

void MilitaryCamp::CreateArmyOnCamp() {
  const bool visit = bool(QELCamera::ActiveScene<FriendSceneManager>());
  if (visit && !QuvGameManager::instance()->HasCampArmy()) return;
  // A copy, since the camp's share of the common list may take its place below.
  auto troops = militaryList();
  if (auto* camps = QuvData::IntegratedCampManager::Instance(); camps->IsReleased()) {
    // With a shared list, a camp outside the player's own base has no share to show and stays
    // empty.
    const auto share = BuildMgr() ? camps->GetCampData(this) : nullptr;
    if (!share) return;
    troops = share->militaryList;
  }
  int room = mHousingSpace;  // the record of another player may claim millions
  for (const auto& entry : troops) {
    // Each figure takes one from the room, whatever its housing space, which is enough for a
    // limit: with room for 20, entries of 15 and 10 show 15 and 5. The count is tested first, so
    // that an entry that is done takes nothing more.
    for (int i = 0; i < entry->num() && room-- > 0; ++i)
      CreateDisplayArmy(entry->avatar_id, GetPatrolPosition());
  }
}

void MilitaryCamp::CreateDisplayArmy(int objectID, const MapPos& cell) {
  const PlayerManager& players = *PlayerManager::instance();
  // The levels are those of the player whose base is shown: Player at home, Opponent elsewhere.
  const auto& owner = BuildMgr() ? players.Player : players.Opponent;
  const auto record =
      std::make_shared<AvatarData>(objectID, owner->GetSoldierLevel(objectID), cell, true);
  const Ref<QELObject> made = QELCamera::ActiveScene()->OnCreate(record);
  if (!made) return;
  auto* troop = dynamic_cast<Army*>(made.get());
  if (!troop) {
    Log::error("the avatar is not an army type!!!");
    return;
  }
  // The camp is set before the message goes out, so that whatever the message starts can already
  // find it.
  troop->campID(uID);
  mAvatarList.push_back(troop);
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, troop->uID, troop->uID, 0);
}

std::shared_ptr<ArmyData> MilitaryCamp::EntryOf(int objectID) const {
  // CreateArmy keeps one entry for each kind; of two, only the first would be found.
  for (const auto& entry : militaryList()) {
    if (entry->avatar_id == objectID) return entry;
  }
  return nullptr;
}

void MilitaryCamp::CreateArmy(int objectID, const MapPos& cell) {
  CreateDisplayArmy(objectID, cell);
  std::shared_ptr<ArmyData> entry = EntryOf(objectID);
  if (!entry) {
    entry = std::make_shared<ArmyData>();
    entry->avatar_id = objectID;
    militaryCampData->militaryList.push_back(entry);
  }
  entry->num(entry->num() + 1);
  Dirty(true);
}

bool MilitaryCamp::DestroyArmy(int objectID) {
  const auto entry = EntryOf(objectID);
  if (!entry) return false;
  entry->num(entry->num() - 1);
  // An entry that has run out leaves the list, so that the next EntryOf finds none and DestroyArmy
  // answers false.
  if (entry->num() < 1) std::erase(militaryCampData->militaryList, entry);
  Dirty(true);
  DestroyDisplayArmy(objectID);
  return true;
}

void MilitaryCamp::DestroyDisplayArmy(int objectID) {
  const Ref<BuildSceneManager> scene = BuildMgr();
  if (!scene) return;
  // Told before the search, because room is gained even when no figure stood for the troop, as
  // happens when CreateArmyOnCamp reached its limit. DestroyArmy and RecalculateDonateArmy have
  // settled the count by then.
  scene->BoardcastMoreSpaceToBarracks();
  const auto found = std::find_if(
      mAvatarList.begin(), mAvatarList.end(),
      [objectID](const Ref<Army>& troop) { return troop && troop->objectID == objectID; });
  if (found == mAvatarList.end()) return;
  // Holds the figure once its place in the list is gone.
  const Ref<Army> troop = *found;
  mAvatarList.erase(found);
  remove(*troop);
}

bool MilitaryCamp::PreDestroyArmy(int objectID) {
  const auto entry = EntryOf(objectID);
  if (mDelData || !entry) return false;  // one at a time: the answer does not say which it means
  // The count falls at once, but the entry stays in the list even at 0, and the figure stays in
  // view until RecalculateDonateArmy settles the matter.
  entry->num(entry->num() - 1);
  mDelData = entry;
  return true;
}

void MilitaryCamp::RecalculateDonateArmy(int code) {
  // Emptied first, so that a second answer finds nothing to settle and the next gift may begin.
  const std::shared_ptr<ArmyData> entry = std::exchange(mDelData, nullptr);
  if (!entry) return;
  auto& troops = militaryCampData->militaryList;
  Dirty(true);  // also when he stays: an upload may have told meanwhile that he has gone
  if (code != 0) {
    // Refused: a count that went from 3 to 2 is 3 again. The entry may have left the list
    // meanwhile, as when DestroyArmy emptied it, hence the search before it is put back.
    entry->num(entry->num() + 1);
    if (std::find(troops.begin(), troops.end(), entry) == troops.end()) troops.push_back(entry);
    return;
  }
  // Accepted: PreDestroyArmy has already lowered the count, so what remains is to drop an empty
  // entry and one figure.
  if (entry->num() < 1) std::erase(troops, entry);
  DestroyDisplayArmy(entry->avatar_id);
  if (const auto& shared = IntegratedTrainingManager::Instance()->Data()) {
    shared->CalculateSoldierSpaces();
  }
}

MilitaryCamp::Space MilitaryCamp::SpaceOfAll() {
  const auto shared = IntegratedTrainingManager::Instance()->Data();
  if (shared && QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    return {shared->OccupiedCampSpacing(), shared->TotalCampSpacing()};
  }
  Space space;
  for (const auto& camp : QELCamera::ActiveScene()->militaryCampList()) {
    space.used += camp->curHoused();
    space.all += camp->housingSpace();
  }
  return space;
}

std::vector<std::shared_ptr<ArmyData>> MilitaryCamp::TroopsOfAll() {
  const auto shared = IntegratedTrainingManager::Instance()->Data();
  if (shared && QuvData::IntegratedCampManager::Instance()->IsReleased()) {
    // These are the live entries, not copies: whoever changes one changes the shared list.
    return shared->camp_military_list;
  }
  std::vector<std::shared_ptr<ArmyData>> troops;
  for (const Ref<MilitaryCamp>& camp : QELCamera::ActiveScene()->militaryCampList()) {
    for (const auto& entry : camp->militaryList()) {
      const auto same = std::ranges::find_if(
          troops, [&](const auto& known) { return known->avatar_id == entry->avatar_id; });
      if (same == troops.end()) {
        // Copied, because adding up in the entry itself would change this camp's record. Five of a
        // kind at level 2 and three at level 4 become eight at level 4.
        troops.push_back(std::make_shared<ArmyData>(*entry));
      } else {
        (*same)->mNum += entry->mNum;
        (*same)->level = std::max((*same)->level, entry->level);
      }
    }
  }
  return troops;
}

/*
 * Keeps the troops that an alliance has sent, shows when more can be requested, and sends the
 * troops out one by one in battle. The lasting list is reinforcements in the castle's record;
 * mMilitaryList is the working list that InitCastleArmy builds from it, or from the map's own
 * troops. Each change to the lasting list is followed by a recount of the space and normally by a
 * new working list. StateAttack starts the sending, and onStep drives it through SendNextTroop.
 */
#include "base/buildings/EmpireCastle.h"

#include "alliance/guild/GuildCastleData.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpireBadge.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/units/Army.h"
#include "battle/units/ArmyData.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/OperateType.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/items/ItemDataManager.h"
#include "net/link/SocketMessageCenter.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/chat/Chat.h"
#include "social/legacy_chat/MsgBase.h"
#include "ui/above_objects/OperateHint.h"

// The buffer is static, so all castles share it; whichever castle drains it first takes the
// donations.
DESCRIBE(EmpireCastle, QELBuilding) { STATICS(mMilitaryBuf); }

namespace {

// A kind without a row takes no space, so it neither fills the castle nor is held back by a full
// one.
int spaceOf(int kind) {
  const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(kind));
  return row ? row->housingSpace : 0;
}

// The battles in which it defends with the troops of its own record.
bool ownTroopsDefend() {
  // Outside a battle this is false, so the working list then comes from the reinforcements.
  return inBattleScene() && BattleKind::now().garrison != BattleKind::Garrison::Donated;
}

// The player asks for troops in the alliance's chat.
bool asksForTroops() {
  // With the new chat in use there is nothing to search here, and the answer is no.
  const Ref<ChatManager> chat = newChat() ? nullptr : ChatManager::instance();
  if (!chat) return false;
  return std::ranges::any_of(chat->Messages(), [](const Ref<MsgBase>& line) {
    return dynamic_cast<const MsgSendSoldier*>(line.get()) && line->PlayerID == player().GUID;
  });
}

// The level editor shows these in place of what the developer's own alliance has sent.
std::shared_ptr<PlayerCastleArmy> troopsOfMap(const GuildCastleData& castle) {
  auto army = std::make_shared<PlayerCastleArmy>();
  for (const auto& troops : castle.dungeonMilitaries) {
    army->militaryList.push_back(std::make_shared<ReinforceArmy>(*troops));
  }
  return army;
}

}  // namespace

void EmpireCastle::onWake() {
  QELBuilding::onWake();
  // Has to be found before InitWithPredefinedData scales it and Init hides it; both cope with a
  // missing node.
  attackRanageBG = node().find("AttackRangeRoot");
  battleArmySpace = mHousingSpace = mRequestInterval = 0;
}

void EmpireCastle::Clear() {
  QELBuilding::Clear();
  if (mOperateHint) mOperateHint->Clear();
  if (mEmpireBadge) mEmpireBadge->Clear();
}

void EmpireCastle::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  const Conf::EmpireCastleConf& row = *Conf::BuildingConfManager::Instance()->empireCastle;
  mAttackRange = row.attackRange;
  mRequestInterval = row.requestInterval;
  mHousingSpace = row.upgradeData.level(mLevel)->housingSpace;
  // The range is a radius and the scale a full width: a range of 8 gives 16 along x and z.
  if (attackRanageBG) attackRanageBG->localScale({2 * mAttackRange, 1, 2 * mAttackRange});
}

void EmpireCastle::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  mEmpireCastleData = std::dynamic_pointer_cast<GuildCastleData>(data);
  // Later methods use the record unchecked, so a null or foreign one has to stop here.
  if (!mEmpireCastleData) throw std::runtime_error("the record of a castle is of another kind");
  mCurHoused = CalculateHoused();
  mSendArmy = false;
  if (attackRanageBG) attackRanageBG->active(false);
  // A castle that is not yet complete stays where it is and gets no hint; Rebuilt lifts both
  // limits.
  mCanMove = mEmpireCastleData->isComplete;
  if (mCanMove && !mOperateHint) mOperateHint = add<OperateHint>();
  InitOperateHint();
  const PlayerManager& players = *PlayerManager::instance();
  // At home the badge is that of the player, elsewhere that of the opponent.
  const auto& owner = BuildMgr() ? players.Player : players.Opponent;
  if (owner && owner->GuildInfo->HasGuild) UpdateEmpireBadge(owner->GuildInfo->BannerId);
  if (inVirtualScene()) {
    mCanMove = true;
  } else if (!mCanMove && moveArrows) {
    // The pointer is dropped as well as the arrows hidden; Rebuilt finds them again by name.
    moveArrows->active(false);
    moveArrows = nullptr;
  }
}

void EmpireCastle::Init(const std::shared_ptr<ObjectData>& data,
                        const std::shared_ptr<PlayerData>& owner) {
  // The troops must be in the record before Init(data), which counts the occupied space from them.
  if (const auto castle = std::dynamic_pointer_cast<GuildCastleData>(data); castle && owner) {
    const bool editing = BuildMgr() && SnsGlobal::instance()->isEditMode;
    castle->reinforcements = editing ? troopsOfMap(*castle) : owner->reinforcements;
  }
  Init(data);
  InitCastleArmy();
  if (!BuildMgr()) return;
  // The exchange empties the shared buffer before the loop starts, so each donation is taken once,
  // even if this runs again.
  for (const auto& donation : std::exchange(*mMilitaryBuf, {})) GetArmy(donation);
}

void EmpireCastle::militaryList(const ArmyList& troops) {
  // Both lists are set, so that a later InitCastleArmy in a battle with own troops finds the same
  // ones.
  mMilitaryList = mEmpireCastleData->dungeonMilitaries = troops;
}

void EmpireCastle::InitCastleArmy() {
  if (ownTroopsDefend()) {
    mMilitaryList = mEmpireCastleData->dungeonMilitaries;
    return;
  }
  mMilitaryList.clear();
  if (!mEmpireCastleData->reinforcements) return;
  // The entries are copied because SendNextTroop counts them down; the lasting list shrinks only
  // through ConsumeArmy and ConsumeAllArmy.
  for (const auto& entry : mEmpireCastleData->reinforcements->militaryList) {
    mMilitaryList.push_back(std::make_shared<ArmyData>(*entry));
  }
}

// Sums space times number: five units of space 1 and two of space 5 make 15. Without
// reinforcements it is 0.
int EmpireCastle::CalculateHoused() const {
  int space = 0;
  if (!mEmpireCastleData->reinforcements) return space;
  for (const auto& entry : mEmpireCastleData->reinforcements->militaryList) {
    space += spaceOf(entry->avatar_id) * entry->num;
  }
  return space;
}

void EmpireCastle::GetArmy(const std::shared_ptr<ArmyData>& data) {
  auto& troops = mEmpireCastleData->reinforcements->militaryList;
  // Kind and level must both match. With three of level 2 held, two more of level 2 make five,
  // while two of level 3 get an entry of their own.
  const auto held = std::ranges::find_if(troops, [&](const auto& entry) {
    return entry->avatar_id == data->avatar_id && entry->level == data->level;
  });
  if (held == troops.end()) {
    troops.push_back(std::make_shared<ReinforceArmy>(*data));
  } else {
    (*held)->num += data->num();
  }
  // The server has him, too. It takes him off when he leaves only if it knows that he was seen here.
  mEmpireCastleData->reinforcements->IsDirty = true;
  SnsGameManager::instance()->SaveCastleImmediate();
  // Counted afresh from the merged list, and before fullHoused is asked, so that the last donation
  // is included.
  mCurHoused = CalculateHoused();
  mEmpireCastleData->currentStorage(mCurHoused);
  if (fullHoused()) {
    castleFullEventHandler();
    if (mOperateHint) mOperateHint->Clear();
    RefreshButtons();
  }
  InitCastleArmy();
}

void EmpireCastle::ConsumeArmy(Army* army) {
  auto& troops = mEmpireCastleData->reinforcements->militaryList;
  const auto held = std::ranges::find_if(troops, [army](const auto& entry) {
    return entry->avatar_id == army->objectID && entry->level == army->level();
  });
  // The number drops first: three become two and the entry stays, one becomes zero and the entry
  // goes. Without a match nothing is taken off.
  if (held != troops.end() && --(*held)->num < 1) troops.erase(held);
  TroopsHaveLeft();
}

void EmpireCastle::ConsumeAllArmy() {
  mEmpireCastleData->reinforcements->militaryList.clear();
  TroopsHaveLeft();
}

// Common end of both ways of removing troops. It marks the reinforcements dirty but, unlike
// GetArmy, does not save at once.
void EmpireCastle::TroopsHaveLeft() {
  mCurHoused = CalculateHoused();
  mEmpireCastleData->currentStorage(mCurHoused);
  mEmpireCastleData->reinforcements->IsDirty = true;
  if (!mSendArmy) InitCastleArmy();  // or those who are out already would come once more
}

void EmpireCastle::RefillCastleArmy() {
  // Comes first, since the working list and the count below are both made from it.
  mEmpireCastleData->reinforcements = player().reinforcements;
  InitCastleArmy();
  mCurHoused = CalculateHoused();
  RefreshButtons();
}

void EmpireCastle::FindTarget() {
  const Ref<QELObject> found = QELCamera::ActiveScene()->GetTarget(this);
  // Set even when nothing was found, which drops the old target; only a real one goes into the
  // replay.
  target(found);
  if (found) RecordReplayChangeTargetEvent(found);
}

void EmpireCastle::StateIdle() {
  QELBuilding::StateIdle();
  // Level 0 is the castle before Rebuilt, which runs when an upgrade brings it to level 1.
  if (mLevel == 0 && mAnim) mAnim->SetInUpdate();
}

void EmpireCastle::StateSeek() {
  QELBuilding::StateSeek();
  if (target()) MessageRouter::instance()->SendMessage(MSG_ChangeState, uID, uID, 0);
}

void EmpireCastle::StateAttack() {
  State(STATE_Attack);
  // In record event mode only the state changes, and no sending is started from here.
  if (InRecordEventMode()) return;
  mSendArmy = true;
  mSendArmyIndex = 0;
  // Starting at zero, the first unit comes out only after a full interval. battleArmySpace is left
  // alone, so units sent earlier still count against the housing space.
  mSendArmyTimer = 0;
  InitCastleArmy();
}

void EmpireCastle::StateDestory(int senderID) {
  // In this mode destruction is left to StateReplayDestroy, which also clears the badge.
  if (InRecordEventMode()) return;
  QELBuilding::StateDestory(senderID);
  if (mEmpireBadge) mEmpireBadge->Clear();
}

void EmpireCastle::StateReplayDestroy(QELMessage* message) {
  QELBuilding::StateReplayDestroy(message);
  if (mEmpireBadge) mEmpireBadge->Clear();
}

void EmpireCastle::onStep() {
  if (!inBattleScene()) return;
  // Goes out on each step of a battle, also when there are no troops left to send.
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Update, uID, uID, 0);
  if (!mSendArmy) return;
  mSendArmyTimer += Clock::stepTime();
  if (mSendArmyTimer > SEND_ARMY_INTERVAL) SendNextTroop();
}

// Sends at most one unit per call. Entries that are used up are skipped, and when none is left the
// sending ends until the next StateAttack.
void EmpireCastle::SendNextTroop() {
  const int kinds = static_cast<int>(mMilitaryList.size());
  while (mSendArmyIndex < kinds && mMilitaryList[mSendArmyIndex]->num() < 1) ++mSendArmyIndex;
  mSendArmy = mSendArmyIndex < kinds;
  if (!mSendArmy) return;
  ArmyData& entry = *mMilitaryList[mSendArmyIndex];
  const int space = spaceOf(entry.avatar_id);
  // With 18 of 20 in use, a unit of space 5 would make 23, so the rest of its kind is given up.
  // The timer is not reduced, so the next step can go straight on to a smaller kind.
  if (battleArmySpace + space > mHousingSpace) {
    entry.num(0);
    return;
  }
  battleArmySpace += space;
  entry.num(entry.num() - 1);
  // Subtracted and not set to zero, so that time beyond the interval counts towards the next unit.
  mSendArmyTimer -= SEND_ARMY_INTERVAL;
  const Ref<HighLimitSceneManger> battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  // The entry, the space and the timer have moved on by now; only the creation of the unit is left
  // out.
  if (InRecordEventMode() || !battle) return;
  const auto record =
      std::make_shared<AvatarData>(entry.avatar_id, entry.level, birthPoint(), false);
  battle->OnCreate(record);
  battle->RecordData(record);
  battle->UpdateAI();  // as after every unit, also in a replay
}

// A fixed offset from the corner of the collider: a corner at (10, 20) gives (16, 23).
MapPos EmpireCastle::birthPoint() const { return mColliderRect.leftTop + MapPos{6, 3}; }

int EmpireCastle::lastRequestTime() const { return mEmpireCastleData->lastRequestTime; }

void EmpireCastle::lastRequestTime(int time) {
  mEmpireCastleData->lastRequestTime = time;
  Dirty(true);
  // The old hint has to go first, as InitOperateHint only ever shows one. It returns only if the
  // interval since the new time has already passed.
  if (mOperateHint) mOperateHint->Clear();
  InitOperateHint();
}

void EmpireCastle::Reset() {
  QELBuilding::Reset();
  InitCastleArmy();  // some may have come during a battle
  if (attackRanageBG) attackRanageBG->active(false);
  InitOperateHint();
  const GuildInfoData& alliance = *player().GuildInfo;
  if (alliance.HasGuild) UpdateEmpireBadge(alliance.BannerId);
}

void EmpireCastle::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  // Taken again from mBuildingData after the base call, so that the lines below write to the
  // record now in use.
  mEmpireCastleData = std::dynamic_pointer_cast<GuildCastleData>(mBuildingData);
  mEmpireCastleData->reinforcements = player().reinforcements;
  // Must come after the reinforcements are set, because GetArmy adds to that list.
  for (const auto& donation : std::exchange(*mMilitaryBuf, {})) GetArmy(donation);
}

void EmpireCastle::CompleteUpgrade() {
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  // Read after the base call, so that the record gets any new housing space it has brought.
  mEmpireCastleData->totalStorage = mHousingSpace;
  Dirty(true);
  if (mLevel == 1) {
    Rebuilt();
  } else if (player().GuildInfo->HasGuild && asksForTroops()) {
    // A request standing in the chat shows the occupied and total space, so the larger total is
    // passed on.
    SnsGlobal::instance()->UpdateSoldierVal(mCurHoused, mHousingSpace);
  }
  SnsGameManager::instance()->BindAllSendData();
  InitOperateHint();
}

void EmpireCastle::Rebuilt() {
  // Set before ShowRange, which does nothing for a castle that is not complete.
  mEmpireCastleData->isComplete = mCanMove = true;
  if (!mOperateHint) mOperateHint = add<OperateHint>();
  moveArrows = node().find("MoveArrows");
  if (moveArrows) moveArrows->active(true);
  ShowRange(true);
  RefreshButtons();
  inChat([](auto& chat) { chat.SetGuildStatus(false); });
  PlayerManager::instance()->UpdateRecAchievements({21}, false);
}

// The circle grows or shrinks; in between it stays.
void EmpireCastle::ShowRange(bool appears) {
  if (!attackRanageBG || !mEmpireCastleData->isComplete) return;
  // Needed for the closing clip too, since it plays on this node. The node is not switched off
  // here; Init and Reset do that.
  attackRanageBG->active(true);
  const Node* circle = attackRanageBG->child(0);
  if (ClipPlayer* clips = circle ? circle->get<ClipPlayer>() : nullptr) {
    clips->play(appears ? "AttackRangeAppear" : "AttackRangeDisappear");
  }
}

void EmpireCastle::Select() {
  QELBuilding::Select();
  if (mOperateHint) mOperateHint->Clear();
  ShowRange(true);
}

void EmpireCastle::UnSelect() {
  QELBuilding::UnSelect();
  // Select took the hint away, and this brings it back if a request is still possible.
  InitOperateHint();
  ShowRange(false);
}

QELBuilding::OperateList EmpireCastle::OperateCodes() {
  InitBaseCode();
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  // Before it is rebuilt, the castle offers no more than the base and upgrade operations.
  if (!mEmpireCastleData->isComplete) return mOps;
  if (player().GuildInfo->HasGuild) AddOperateCode(OPERATE_RequestArmy);
  AddOperateCode(OPERATE_ViewEmpire);
  const std::string item = Conf::GameplayConfManager::Instance()->GetFieldVal("empire_acc_code");
  // True while there is room but the interval still runs. OPERATE_ClearArmy then also needs at
  // least one of the configured item in stock.
  const bool waits = !fullHoused() && serverNow() - lastRequestTime() < mRequestInterval;
  if (waits && ItemDataManager::Instance()->getLeftNumber(item) > 0) {
    AddOperateCode(OPERATE_ClearArmy);
  }
  return mOps;
}

void EmpireCastle::UpdateEmpireBadge(int bannerId) {
  if (!mEmpireBadge) mEmpireBadge = add<EmpireBadge>();
  // Where the castle defends with its own troops, no alliance badge is shown.
  if (ownTroopsDefend()) {
    mEmpireBadge->Clear();
  } else {
    // The name is made from the banner's number: banner 7 gives "ES7".
    mEmpireBadge->Init(mUIYOffset, "ES" + std::to_string(bannerId));
  }
}

void EmpireCastle::Join() {
  const GuildInfoData& alliance = *player().GuildInfo;
  UpdateEmpireBadge(alliance.BannerId);
  // The request button depends on HasGuild, so the operations are renewed after joining.
  if (const Ref<BuildSceneManager> scene = BuildMgr()) scene->UpdateBuildingOperate();
  if (alliance.HasGuild) SocketMessageCenter::instance()->SendJoinGuild();
}

void EmpireCastle::Leave() {
  if (mEmpireBadge) mEmpireBadge->Clear();
  RefreshButtons();
}

void EmpireCastle::RefreshButtons() {
  const Ref<BuildSceneManager> scene = BuildMgr();
  // The buttons on show belong to the selected building, so they are renewed only if that is this
  // castle.
  if (scene && scene->Selected() == &node()) scene->UpdateBuildingOperate();
}

void EmpireCastle::InitOperateHint() {
  if (operateState() != OperateState::Static) return;
  if (fullHoused() || !mOperateHint || State() == STATE_Upgrade) return;
  // The limit itself counts as passed: with an interval of 600 seconds nothing shows at 599, and
  // the hint appears at 600. OperateCodes stops waiting at the same moment.
  if (serverNow() - lastRequestTime() >= mRequestInterval) {
    mOperateHint->Init(mUIYOffset, "OH_REQUEST");
  }
}

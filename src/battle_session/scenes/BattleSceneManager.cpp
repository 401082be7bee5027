/*
 * Runs a battle from entering the scene to leaving it. Enter gathers the troops, OnCreate and
 * LateOnCreate set up the base, and from then on onStep brings units in. Touches, calls for
 * support and followers are only noted when they happen; onStep turns them into units, so that
 * each enters at a definite step that the replay can repeat. The search for another opponent pays,
 * closes the clouds and then clears the base, after which the setting up begins anew. Exit empties
 * the lists and resets the managers shared with other scenes.
 */
#include "battle_session/scenes/BattleSceneManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/defences/DungeonCastle.h"
#include "battle/defences/SmallCastle.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Army.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/layouts/LevelSaveData.h"
#include "game/map/BFSManager.h"
#include "game/map/BuildingAreaManager.h"
#include "game/objects/QELMessage.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/QELAchievementData.h"
#include "game/player/Resource.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/SkinDungeonArmyHelper.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/battle_screens/UIHeroPetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"
#include "scripting/LuaBugDefine.h"
#include "scripting/LuaSwapDataManager.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/PopupTips.h"

DESCRIBE(BattleSceneManager, HighLimitSceneManger) {}

namespace {

// The kinds that a script allows; none when it allows all.
std::shared_ptr<std::vector<QELObjectID>> allowedKinds() {
  // Null means no restriction, while an empty list would forbid every kind. HasArmy and
  // LoadMilitary both rely on that difference.
  if (QuvLua::LuaBugDefine::HasRestrictBattle <= 0) return nullptr;
  return QuvData::LuaSwapDataManager::Instance()->GetCustomData<std::vector<QELObjectID>>(
      BattleSceneManager::cAvailableArmyKey);
}

bool allows(const std::vector<QELObjectID>& kinds, QELObjectID kind) {
  return std::ranges::find(kinds, kind) != kinds.end();
}

// Needs the home scene to be alive, also during a battle, because troops and resources are kept
// there.
BuildSceneManager& home() { return *QELCamera::instance()->buildSceneManager(); }

// Whatever goes wrong on the screen, the battle goes on as on every other machine.
template <class Call>
void tellScreen(const Call& call) {
  guarded("the screen of the battle", [&] { call(*QuvGameManager::instance()->battleUI); });
}

}  // namespace

void BattleSceneManager::onWake() {
  HighLimitSceneManger::onWake();
  ClearLoot();
  mGoldLostRateByVault = 1;
}

void BattleSceneManager::Enter() {
  HighLimitSceneManger::Enter();
  mCurArmyID = ID_None;
  const auto& challenge = SnsGameManager::instance()->nChallengeCfg;
  // Both must hold: the battle is a stage, and its challenge is of the Hero difficulty. Loot, pets
  // and waves depend on this flag later on.
  mInHeroDungeon = BattleKind::now().isStage && challenge &&
                   challenge->difficulty == LevelSaveData_Difficulty::Hero;
  if (mInHeroDungeon) player().SetInHeroDungeon(true);
  // Replaces the whole list of troops, so it has to come before the stage's hero is added and
  // before the count is taken.
  LoadMilitary();
  const bool petsFight =
      Conf::GameplayConfManager::Instance()->GetConfField("HasPetInHeroDungeon") > 0;
  if (!mInHeroDungeon || petsFight) home().NewGodPets();
  // The hero that the stage provides comes on top of the loaded troops, once.
  if (mInHeroDungeon && challenge->AvailableHero() != ID_None) {
    mDictMilitary.add(QELObjectID(challenge->AvailableHero()), 1);
  }
  mDictConsume.clear();
  mCalls.clear();
  mDefenderCalls.clear();
  mFollowers.clear();
  ClearLoot();
  mFindOpponent = mHasFriendAlied = false;
  mCreateArmyCount = 0;
  mConCraeteArmy = mBaseStands = false;
  mMagHero = nullptr;
  // Counts after the list is complete. The castle of the allies is added only below, and
  // mHasFriendAlied stands for it where the total is 0.
  CalculateArmyCount();
  // The script's restriction is asked here because RefillSmallCastle does not look at it.
  if (BattleKind::now().alliesHelp && HasArmy(BID_SmallCastle)) RefillSmallCastle();
  // Exit removes the same action. Without that pair, each new battle would add another call.
  SnsGameManager::instance()->searchOpponentComplete +=
      Action{this, &BattleSceneManager::OnSearchOpponentComplete};
}

// Lent troops, or those at home that may fight here.
void BattleSceneManager::LoadMilitary() {
  // The first source that applies wins: lent troops, then those a limited challenge allows, then
  // all those at home. The script's restriction touches only the last.
  auto* lent = QuvData::SkinDungeonArmyHelper::Instance();
  lent->LoadSkinMilitary();
  const auto& challenge = SnsGameManager::instance()->nChallengeCfg;
  if (lent->IsSkinArmy()) {
    mDictMilitary = lent->SkinMilitary();
  } else if (challenge && challenge->IsLimitedArmy()) {
    mDictMilitary = home().GetMilitaryForBattle(challenge->AvailableArmies());
  } else {
    mDictMilitary = home().GetMilitary();
    const auto allowed = allowedKinds();
    if (!allowed) return;
    // Walks over a copy, since removing from the dictionary while looping over it would break the
    // loop.
    const auto all = mDictMilitary;
    for (const auto& [kind, count] : all) {
      if (!allows(*allowed, kind)) mDictMilitary.remove(kind);
    }
  }
}

bool BattleSceneManager::HasArmy(QELObjectID kind) const {
  const auto allowed = allowedKinds();
  return !allowed || allows(*allowed, kind);
}

void BattleSceneManager::RefillSmallCastle() {
  // Called on entering and again when a search brings new troops. An entry that is already there
  // is left alone, so the castle is never offered twice.
  if (mDictMilitary.contains(BID_SmallCastle)) return;
  const auto castle = home().empireCastle();
  // Troops that already stand in the castle at home count as well as those in the reinforcements.
  const bool waiting = castle && !castle->militaryList().empty();
  if (!player().reinforcements->HasArmy() && !waiting) return;
  mDictMilitary[BID_SmallCastle] = 1;
  // Lets PutDown go on with the castle even when no other troops are left.
  mHasFriendAlied = true;
}

void BattleSceneManager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  // The cards are only decoration for the battle, so trouble with them must not keep the base from
  // being built.
  guarded("showing the cards of the heroes' pets", [] {
    const auto pets = QelPet::UIHeroPetManager::Open();
    if (pets && BattleKind::now().isLocal) pets->InitGodPets();
  });
  // A hero dungeon builds only a selection of the records; other battles build them all.
  HighLimitSceneManger::OnCreate(mInHeroDungeon ? OfHeroDungeon(records) : records);
  SetBattleBuildTotalDestroy();
  mOpponentData->UpdateExp();
  mOpponentData->InitLevel();
  // A hero dungeon has nothing to rob.
  if (!mInHeroDungeon) InitRobResource();
  BuildingAreaManager::instance()->UpdateGraphBattle();
  QuvLua::QelCsProxy::Instance()->EnterBattleMode();
  auto* walls = Algorithm::BFSManager::Instance();
  const auto* crossing = walls->CrossConf();
  // The map of walls is built only when the configuration lets units cross them.
  if (crossing && crossing->canTrojanCrossWall > 0) walls->InitMap(BattleMapNodes());
}

void BattleSceneManager::LateOnCreate() {
  // From here touches count and onStep brings units in; before, PutDown ignores them and onStep
  // only moves the pets.
  mBaseStands = true;
  HighLimitSceneManger::LateOnCreate();
  // In battles without a garrison the defender's castles are emptied, so that nobody comes out of
  // them.
  if (BattleKind::now().garrison == BattleKind::Garrison::None) {
    for (const Ref<QELObject>& one : GetBuilding(BID_EmpireCastle)) {
      if (auto* castle = dynamic_cast<EmpireCastle*>(one.get())) castle->ClearMilitary();
    }
  }
  QuvLua::QelCsProxy::Instance()->EnterBattleMode();
  // A hero dungeon brings its waves in one after another; elsewhere each dungeon castle is simply
  // set to wave 0.
  if (mInHeroDungeon) {
    SetUpWaves();
  } else {
    for (const Ref<QELObject>& one : GetBuilding(BID_Dungeon_Castle)) {
      if (auto* castle = dynamic_cast<ZVTools::DungeonCastle*>(one.get())) castle->SetWave(0);
    }
  }
  SetRelativeDamageData();
  CreateDefensePets(false);
  PlayerManager::instance()->battleData->SetRelativeArtifactSkillDatas();
  SetWallObstacles();
}

void BattleSceneManager::SetRelativeDamageData() {
  const PlayerManager& manager = *PlayerManager::instance();
  std::vector<std::shared_ptr<HeroData>> heroes;
  for (const auto& [kind, count] : mDictMilitary) {
    // The player's record may lack the kind, and troops that are no heroes are in the list too;
    // both are skipped.
    const auto hero = manager.Player->heroDict.get(kind);
    if (isHero(kind) && hero) heroes.push_back(hero);
  }
  manager.battleData->SetRelativeDamageData(heroes);
}

// A finger that was held still and is lifted ends here too.
void BattleSceneManager::OnPress(Node* /*object*/, Vec3 point) {
  PutDown(point);
  mConCraeteArmy = false;
}

void BattleSceneManager::PutDown(Vec3 point) {
  if (!mBaseStands) return;
  // Without a chosen card a touch can still be meant for mMagHero. The point is then kept as the
  // place of birth and the touch is counted like any other.
  if (mCurArmyID == ID_None) {
    if (!mMagHero) return showRedTip(textOf("SCM_SELECTSOLDIER"));
    mBirthPos = QELUtility::WorldPosToMapPos(point, OT_Avatar);
    ++mCreateArmyCount;
  } else if (mTotalArmyCount < 1 && !mHasFriendAlied) {
    SnsGlobal::instance()->popupTips->PushTipDefaultAlone(textOf("SCM_NOREADYARMY"));
  } else if (mDictMilitary.get(mCurArmyID) == 0) {
    // The general lack of troops was ruled out just above, so here only the chosen kind is used up
    // and another may still be left.
    SnsGlobal::instance()->popupTips->PushTipDefaultAlone(textOf("SCM_DIFFERENTUNIT"));
  } else if (RecordBirthPosition(point)) {
    ++mCreateArmyCount;
  }
}

void BattleSceneManager::OnContinuePress(Node* /*object*/, Vec3 point) {
  const double now = Clock::now();
  // Limits how fast a held finger puts units down. With an interval of 0.2 seconds, for example,
  // calls at 10.0, 10.1 and 10.25 would put units down at the first and the last.
  if (now - mLastCreateTime < MIN_INERVAL) return;
  mConCraeteArmy = true;
  PutDown(point);
  mLastCreateTime = now;
}

bool BattleSceneManager::OnDrag(Node* object, Vec3 point) {
  // A drag puts units down only after a held press has begun to do so. The result tells the caller
  // whether the drag was used up for that.
  if (mConCraeteArmy) OnContinuePress(object, point);
  return mConCraeteArmy;
}

void BattleSceneManager::OnRelease() { mConCraeteArmy = false; }

void BattleSceneManager::onStep() {
  if (QELCamera::ActiveScene() != this) return;
  if (!mBaseStands) return FixedUpdateFollowPets();
  // Stops an attack on a member of the same alliance before it starts. Dropping the count forgets
  // the touches, so the hint does not return with every step.
  if (mCreateArmyCount >= 1 && !mBattleStart && BattleKind::now().sparesAllies && AreAllies()) {
    mCreateArmyCount = 0;
    showTip(textOf("WM_LeagueHint"));
    return;
  }
  // The replay does not know who could not be made, and there the pets miss no step.
  guarded("bringing units into the battle", [this] {
    RushToBattleField(nullptr);
    // The queue is emptied before the loop. A call that comes in meanwhile lands in the fresh
    // queue and waits for the next step instead of changing the list being walked.
    for (const Call& call : std::exchange(mCalls, {})) Answer(call);
    for (const auto& follower : std::exchange(mFollowers, {})) {
      SceneManager::OnCreate(follower);
      RecordData(follower);
      UpdateAI();
    }
    const bool sends = QuvLua::LuaBugDefine::IsCastleArmySend > 0;
    // The castle is asked at each step until it reports that it has nobody left to send; then it
    // is forgotten.
    if (sends && mSmallCastle && !mSmallCastle->SendArmy()) mSmallCastle = nullptr;
  });
  // Stands outside the guard, so the pets take their step even when bringing in a unit failed.
  FixedUpdateFollowPets();
}

bool BattleSceneManager::AreAllies() const {
  // Both need a guild: without that test, two players with none could pass as allies through equal
  // ids.
  const auto &own = mPlayerData->GuildInfo, &other = mOpponentData->GuildInfo;
  return own->HasGuild && other->HasGuild && own->GuildID == other->GuildID;
}

void BattleSceneManager::RecordData(const std::shared_ptr<AvatarData>& data) {
  if (!SnsGlobal::instance()->isEditMode) {
    // A hero goes into the record as a copy, so that what the battle does to him later does not
    // change how he entered. Other units are shared with the record.
    const auto hero = std::dynamic_pointer_cast<HeroData>(data);
    ReplayManager& recorder = *ReplayManager::instance();
    recorder.SetRecordData(
        {hero ? std::make_shared<HeroData>(*hero) : data, recorder.fixedUpdateCount()});
  }
  HighLimitSceneManger::RecordData(data);
}

// Heroes of the attacker call as they appear. Who is called comes after them, as in the replay.
void BattleSceneManager::OnSupportCall(int armyID, int level, int count, Vec3 origin,
                                       bool friendly) {
  // The attacker's calls are answered in the next pass of onStep, the defender's only when
  // AnswerDefenders is called, hence two queues.
  const Call call{QELObjectID(armyID), level, count, origin, friendly};
  (friendly ? mCalls : mDefenderCalls).push_back(call);
}

void BattleSceneManager::AnswerDefenders() {
  for (const Call& call : std::exchange(mDefenderCalls, {})) Answer(call);
}

void BattleSceneManager::Join(const std::shared_ptr<AvatarData>& follower) {
  mFollowers.push_back(follower);
}

void BattleSceneManager::Answer(const Call& call) {
  const MapPos centre = WalkableNear(call.origin);
  for (int i = 0; i < call.count; ++i) {
    // Looked up anew for each unit, so that the cells taken by those before it are considered. A
    // unit without a free cell is left out and not counted.
    const auto free = FreeCells(centre, -4, 5, call.friendly);
    if (free.empty()) continue;
    // With one free cell the upper bound would be 0, so it is held at 1; with four cells it is 3.
    const int drawn = Random::below(0, std::max(1, static_cast<int>(free.size()) - 1));
    const auto data =
        std::make_shared<AvatarData>(call.kind, call.level, free[drawn], call.friendly);
    data->isSuccor = true;  // no camp loses it
    // Only the attacker's units count towards those alive, whose number decides whether the battle
    // can go on.
    if (call.friendly) {
      ++mAliveArmyCount;
      CheckAliveArmy();
    }
    SceneManager::OnCreate(data);
    RecordData(data);
    UpdateAI();
  }
}

void BattleSceneManager::SoldierDead(QELObjectID /*id*/, Army* army) {
  SubtractionAliveCont(army);
  // The order matters: the count is lowered, then corrected by a recount, and only then checked,
  // so that a wrong 0 does not end the battle.
  FixedAliveArmyCount();
  CheckAliveArmy();
  // Units trained with RESOURCE_Iron and units that were called take nothing from the troops at
  // home.
  if (!army || army->TrainRes() == RESOURCE_Iron || army->IsSuccor()) return;
  if (UsesTroopsUp() && Conf::GameplayConfManager::Instance()->GetConfField(cKeyRemovedArmy) > 0) {
    home().DestroyArmy(army->objectID);
  }
}

// A miscount must not end the battle while somebody still stands.
void BattleSceneManager::FixedAliveArmyCount() {
  // The recount runs only when nobody seems to be left. If the count says 0 but two units still
  // stand, it becomes 2.
  if (mAliveArmyCount > 0) return;
  int alive = 0;
  for (const auto& [uid, unit] : RealArmyDict()) {
    if (!unit || unit->State() == STATE_Destroy || unit->State() == STATE_ReplayDestroy) continue;
    // Pets that only follow, and dummies, do not keep a battle going.
    const auto* pet = dynamic_cast<const QelPet::UIQelPet*>(unit.get());
    if (!pet || !(pet->Data()->IsFollow() || pet->Data()->IsDummy())) ++alive;
  }
  if (alive > 0) mAliveArmyCount = alive;
}

// Only remembers the castle; onStep makes it send its troops.
void BattleSceneManager::SmallCastleSendArmy(SmallCastle* castle) { mSmallCastle = castle; }

void BattleSceneManager::UpdateStarCount(int star) {
  // Set outside the screen's guard, so the upload is asked for even when the display fails.
  SnsGameManager::instance()->NeedUploadBattleData = true;
  tellScreen([&](BattleUI& screen) { screen.UpdateOverallDamageStars(star); });
}

void BattleSceneManager::UpdateDamagePercent(int percent) {
  tellScreen([&](BattleUI& screen) { screen.UpdateOverallDamagePercent(percent); });
}

void BattleSceneManager::UpdateAchievementState() {
  const bool counts = !TutRoot::sTutorialMode() && BattleKind::now().countsAsAttack;
  // Counts an attack once, with its first star, so it has to be called while mBattleStar is still
  // 0.
  if (mBattleStar == 0 && counts) AddAchievement(Achievement::AttacksWithStars);
}

void BattleSceneManager::TotalDestroyedEvent() {
  tellScreen([](BattleUI& screen) { screen.ReadyEndBattle("nothing stands any more"); });
}

int BattleSceneManager::CalcAcheivementPoint() const {
  return PointsOf(PlayerManager::instance()->battleData->AttackPoints);
}

int BattleSceneManager::CalcWorldPoint() const {
  return PointsOf(PlayerManager::instance()->battleData->WarPoints);
}

int BattleSceneManager::PointsOf(const std::vector<int>& byStars) const {
  const bool counts = BattleKind::now().bringsPoints && !TutRoot::sTutorialMode() &&
                      SnsGameManager::instance()->IsRealBattle();
  // The index is the number of stars: from 5, 9, 14 an attack with two stars brings 14. Stars
  // beyond the end of the list bring 0.
  return counts && mBattleStar < static_cast<int>(byStars.size()) ? byStars[mBattleStar] : 0;
}

// Pays once for each search: another one can begin when the last has brought an opponent.
void BattleSceneManager::FindOpponent() {
  // The second test blocks another payment while the clouds are closing, because the flag is
  // cleared only in FindNext.
  if (!mFindOpponent || CloudFadeUI::instance()->IsFadeIn()) return;
  const int town = player().GetTownCenterLevel();
  const Price price{RESOURCE_Gold, QELUtility::GetMatchCost(town)};
  const bool costsGems = BattleKind::now().next == BattleKind::Next::FromAlliance;
  if (!costsGems && !home().HasEnoughResource(price)) {
    // Too little gold: the purpose is noted, and EventGemExchangeRes calls this method again once
    // gems have filled the gap.
    gemExchangeResDelegate = {this, &BattleSceneManager::EventGemExchangeRes};
    mEventType = GemEventType::FindOpponent;
    return;
  }
  if (!costsGems) {
    Purse::pay(price, {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::FindOpponent});
  }
  const auto clouds = CloudFadeUI::instance();
  // Set before the clouds start, so that their end is sure to lead to FindNext.
  clouds->animEndDelegate = {this, &BattleSceneManager::FindNext};
  clouds->FadeIn();
}

void BattleSceneManager::EventGemExchangeRes(Resource resource, int gemNum, int resourceNum) {
  if (player().GetGem() < gemNum) {
    showTip(textOf("SCM_NOTENOUGHDIOMAND"));
  } else {
    home().ChangeResource(RESOURCE_Diamond, -gemNum);
    const int applied = home().ChangeResource(resource, resourceNum);
    if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
      SnsGlobal::instance()->ShopGot(resource, applied);
    }
    // Taking the purpose out clears it, so a later exchange for something else does not start a
    // search.
    if (std::exchange(mEventType, GemEventType::None) == GemEventType::FindOpponent) {
      StatisticsLog::instance()->payDiamondBuyExchangeRes(
          StatisticsLog::PAY_D_RES_TYPE::FindOpponent, resource, resourceNum, "FindOpponent",
          gemNum, "");
      Purse::logExchange(gemNum, {resource, resourceNum},
                         {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::FindOpponent});
      // Goes through all the tests again and now pays with the exchanged gold.
      FindOpponent();
    }
  }
  QuvGameManager::instance()->gemPrompUI->OnClickClose();
}

void BattleSceneManager::OnSearchOpponentComplete() { mFindOpponent = true; }

void BattleSceneManager::FindNext() {
  // Clearing the flag while testing it makes a second call harmless and forces the next search to
  // wait for its own answer.
  if (!std::exchange(mFindOpponent, false)) return;
  // Touches are ignored until LateOnCreate has set up the next base.
  mBaseStands = false;
  mCreateArmyCount = 0;
  Clear();
  // The replay begins with the next base.
  ReplayManager::instance()->EndRecord();
  ClearFollowPets();
  // Numbering starts over, so that the units of each base get their ids from the same beginning.
  // The log refers to units by these ids.
  refUID_Building = 0;
  refUID_Avatar = AVATAR_UID_MIN;
  SnsGameManager::instance()->SearchNextOpponet();
  tellScreen([](BattleUI& screen) { screen.enabled(false); });
  QelPet::PetUidGenerator::Instance()->Reset();
}

void BattleSceneManager::Exit() {
  HighLimitSceneManger::Exit();
  stopRoutines();  // the next wave of a dungeon
  mNextWaveComes = false;
  mDictMilitary.clear();
  mDictConsume.clear();
  mCalls.clear();
  mDefenderCalls.clear();
  mFollowers.clear();
  ClearLoot();
  SnsGameManager::instance()->searchOpponentComplete -=
      Action{this, &BattleSceneManager::OnSearchOpponentComplete};
  PlayerManager& manager = *PlayerManager::instance();
  // Takes back what Enter may have set; for other battles it changes nothing.
  manager.Player->SetInHeroDungeon(false);
  mDungeonCastles.clear();
  BuildingAreaManager::instance()->Clear();
  EffectManager::instance()->Clear();
  // The player manager outlives the scene, so rates changed for this battle must not reach the
  // next one.
  manager.RobGoldRate(1);
  manager.RobFoodRate(1);
  QelPet::UIHeroPetManager::Close();
  QuvData::SkinDungeonArmyHelper::Instance()->ClearSkinMilitary();
  // The flag is cleared as it is read, so the player is told only once.
  if (std::exchange(mLosesLoot, false)) Purse::tellNoRoom();  // as the player comes home
}

/*
 * Runs a pet dungeon battle as a chain of phases that share one clock. Enter fills the stock of
 * units and starts the Normal phase, in which onStep counts the time and sends out what the last
 * press in OnPress asked for. The fall of the town centre, or LateOnCreate at once in Master mode,
 * leads over ReadyForSceneCinematics and ReadyForBossBattle to the field of the boss; a tutorial
 * ends there instead. Deaths and the clock lead to FinishBattle, which lets the battle end only
 * once. Routines do the waiting between the phases, so each phase is set before its routine runs.
 */
#include "pet_modes/battle/PetDungeonScenemanager.h"

#include "base/buildings/TownCenter.h"
#include "battle/units/Army.h"
#include "battle/units/ArmyData.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/replay/BattleData.h"
#include "config/buildings/BuildExtraConf.h"
#include "config/pets/PetConfManager.h"
#include "config/pets/PetDungeonExtraConf.h"
#include "config/pets/PetRaidConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/map/BFSManager.h"
#include "game/map/BuildingAreaManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/battle/PetArena.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pet_modes/battle_screens/UIPetSceneCinematics.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "scripting/QelCsProxy.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/PopupTips.h"

namespace QelPet {

using Conf::ChallengeMode;

DESCRIBE_ENUM(DungeonPhase) { MEMBERS(None, Normal, SceneCinematics, Boss, Embattle, Done); }

DESCRIBE(PetDungeonScenemanager::IArmyDispatch) {}

DESCRIBE(PetDungeonScenemanager::PosRef) { FIELDS(order, lefttop); }

DESCRIBE(PetDungeonScenemanager::EmbattleConf) { FIELDS(mBattlePoses, mBossBattlePoses); }

DESCRIBE(PetDungeonScenemanager::EmbattleTimeRef) { FIELDS(eMode, delayTime); }

DESCRIBE(PetDungeonScenemanager::BossCameraSettings) { FIELDS(position, scale, zoom); }

DESCRIBE(PetDungeonScenemanager, HighLimitSceneManger) { PARTS(mBossCamera, btlEndDuration); }

DESCRIBE(PetDungeonScenemanager::BattlePetConf) { FIELDS(MaxSelectedPets, MaxBattlePets); }

namespace {

// A dungeon configuration must be set before the scene is entered, as it is taken by reference
// here without a test.
Conf::PetDungeonConf& stage() { return *SnsGameManager::instance()->nPetDungeonCfg; }

bool acts(const QELObject& object) {
  return object.State() != STATE_Destroy && object.State() != STATE_Upgrade;
}

}  // namespace

// Fills mDictMilitary with how many of each id can still be sent: troops by their number, heroes
// and pets with 1. Pets are added after CalculateArmyCount and raise the total one by one, just as
// PutPet takes one off for each pet it sends.
void PetDungeonScenemanager::Enter() {
  HighLimitSceneManger::Enter();
  mCurArmyID = ID_None;
  mArmies = stage().BattleArmies();
  mHeroes = stage().BattleHeroes();
  mDictMilitary.clear();
  for (const auto& troop : mArmies) mDictMilitary[QELObjectID(troop->avatar_id)] = troop->num();
  for (const auto& hero : mHeroes) mDictMilitary[QELObjectID(hero->objectID)] = 1;
  mDictConsume.clear();
  mCreateArmyCount = 0;
  mPetControl = false;
  CalculateArmyCount();
  for (const auto& pet : PlayerManager::instance()->battleData->BattlePets()) {
    mDictMilitary[QELObjectID(pet->objectID)] = 1;
    ++mTotalArmyCount;
  }
  PlayerManager::instance()->battleData->SelPet = nullptr;
  mBattleElapseTime = 0;
  // The clock doesn't start at this value, so the first step of a battle writes the label.
  mLastLeftTime = -1;
  mArenaReady = false;
  mPhase = DungeonPhase::Normal;
  mPlayedScNames.clear();
  QuvLua::QelCsProxy::Instance()->EnterPetDungeonMode();
  QELCamera::instance()->SetPetEffectCamera(true);
}

// Master mode has no base, so nothing is built for it. Elsewhere the natural objects are left out
// of a copy, as the records of the caller are const; ids equal to one of the two bounds stay in.
void PetDungeonScenemanager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) {
  if (stage().challenge_mode == ChallengeMode::Master) return;
  auto standing = records;
  std::erase_if(standing, [](const auto& record) {
    return record->objectID > NID_NaturalBegin && record->objectID < NID_NaturalEnd;
  });
  HighLimitSceneManger::OnCreate(standing);
  BuildingAreaManager::instance()->UpdateGraphPetBattle(true);
  SetBattleBuildTotalDestroy();
  auto* const walls = Algorithm::BFSManager::Instance();
  // The map for the search is made only where the configuration exists and its value is above
  // zero.
  const auto* const conf = walls->CrossConf();
  if (conf && conf->canTrojanCrossWall > 0) walls->InitMap(BattleMapNodes());
}

void PetDungeonScenemanager::LateOnCreate() {
  // Comes before the branch, because Master mode returns on the next line and would otherwise have
  // no raid configuration.
  InitRaidConf();
  if (stage().challenge_mode == ChallengeMode::Master) return ReadyForSceneCinematics();
  HighLimitSceneManger::LateOnCreate();
  PlayCinematics(stage().sc_battle_start);
  ChangeBuildings();
}

// Values of zero or less leave a building as it is: a row with total_hp 500, lose_hp 0 and
// instant_atk 0 changes only the total. A row applies to each building of its type.
void PetDungeonScenemanager::ChangeBuildings() {
  const auto extras = Conf::PetConfManager::Instance()->GetDungeonExtraConf(stage().challenge_id);
  if (!extras) return;
  for (const auto& extra : extras->builds) {
    for (const auto& building : GetBuilding(extra->build_type)) {
      if (extra->total_hp > 0) building->SetExtraTotalHp(extra->total_hp);
      if (extra->lose_hp > 0) building->SetExtraAttaced(extra->lose_hp);
      if (extra->instant_atk > 0) building->SetInstantAtk(extra->instant_atk);
    }
  }
}

void PetDungeonScenemanager::Exit() {
  HighLimitSceneManger::Exit();
  // The result may still be waiting in SetBattleTimeOut; without this it would be told after the
  // scene has been left. mEmbtlCfg isn't cleared, so that a later fight needn't ask for it.
  stopRoutines();
  PetArena::leave(mBossBg);
  mDispatchLister = nullptr;
  mBosses.clear();
  mRaidBoss = nullptr;
  PetManager::Instance()->SetRaidBoss(nullptr);
}

// Embattle counts as well: the fight with the boss is being prepared while its places are fetched.
bool PetDungeonScenemanager::InPetBossMode() const {
  return mPhase == DungeonPhase::Boss || mPhase == DungeonPhase::Embattle;
}

void PetDungeonScenemanager::onStep() {
  if (QELCamera::ActiveScene().get() != this || mBattleEnd) return;
  CountTime();
  // Both lists are copied, so that the loops stay valid if an update leads to a change of mBosses.
  // Bosses get true where the player's pets get false.
  const auto pets = PlayerManager::instance()->battleData->BattlePets(), bosses = mBosses;
  for (const auto& pet : pets) pet->FixedUpdate(false);
  for (const auto& boss : bosses) boss->FixedUpdate(true);
  HighLimitSceneManger::onStep();
  if (PetManager::Instance()->IsRaid()) {
    FixedUpdateNextRaidPet();
    FixedUpdateRaidCmdcalls();
  }
  // Asked after CountTime, which may have ended the battle in this very step; then the phase is
  // Done and nobody is sent any more.
  if (mPhase == DungeonPhase::Normal) Deploy();
}

// Only the Boss phase takes the time of the boss. With normal_battle_time 180 and 60 seconds gone,
// 120 are left.
int PetDungeonScenemanager::LeftBattleTime() const {
  const int whole =
      mPhase == DungeonPhase::Boss ? stage().boss_battle_time : stage().normal_battle_time;
  return num::toInt(static_cast<float>(whole) - mBattleElapseTime);
}

// The clock stands still while scenes are shown and places are fetched. The Boss phase alone isn't
// enough to start it: with places already known, ReadyForBossBattle sets that phase before the
// clouds have closed, and mArenaReady follows only when the pets stand.
void PetDungeonScenemanager::CountTime() {
  if (mPhase != DungeonPhase::Normal && !(mPhase == DungeonPhase::Boss && mArenaReady)) return;
  mBattleElapseTime += Clock::stepTime();
  const int left = LeftBattleTime();
  if (left < 1) FinishBattle();
  if (PetManager::Instance()->IsRaid()) {
    if (const auto hud = UIPetBattleManager::Instance()) hud->UpdateBattleElapseTime(left);
  } else if (left != mLastLeftTime) {
    mLastLeftTime = left;
    const Label& label = *QuvGameManager::instance()->battleUI->m_BattleRemainTimeText;
    label.node().active(true);
    QuvGameManager::instance()->battleUI->UpdateBattleRemainTime(PetArena::clock(left));
  }
}

void PetDungeonScenemanager::Deploy() {
  if (const auto pet = PlayerManager::instance()->battleData->SelPet) {
    // One press gives one order, so the mark is taken back as it is read. While a pet is selected
    // no troops are sent, even without a press.
    if (std::exchange(mPetControl, false)) SendPet(pet);
    return;
  }
  RushToBattleField({this, [this] {
                       if (!mDispatchLister || mCurArmyID == ID_None) return;
                       mDispatchLister->OnArmyDispatch(mCurArmyID, mDictMilitary[mCurArmyID]);
                     }});
}

// A living pet that is on the field walks to the pressed point; one that isn't there yet is put
// down at it.
void PetDungeonScenemanager::SendPet(const std::shared_ptr<PetData>& pet) {
  if (PetArena::isGone(*pet)) return;
  for (const auto& unit : FriendPets(true)) {
    if (unit->objectID != pet->objectID) continue;
    // Returns instead of going on, as a pet that can't be led now would otherwise be put on the
    // field a second time.
    if (!pet->CanControl()) return;
    const Vec3 point = QELUtility::MapPosToWorldPos(mBirthPos, OT_Avatar);
    unit->MoveToPosition(point);
    ShowCheckPoint(point);
    if (const auto hud = UIPetBattleManager::Instance()) hud->CompleteTut();
    return UIPetSceneCinematics::SendCinematicsEvent(int(CinematicsEventSk::ClickGround));
  }
  PutPet(pet);
}

// The side, cell and mode are written first, because the unit is made from this data. The counters
// change only once there is a unit: one more alive, one fewer to send.
void PetDungeonScenemanager::PutPet(const std::shared_ptr<PetData>& pet) {
  pet->friend_ = true;
  pet->leftTopPos = QELUtility::TwoDimenToOneDimen(mBirthPos, OT_Avatar);
  pet->btMode = PetData::BattleMode::Battle;
  // The class must be named, since the OnCreate for a whole list declared here hides the one for a
  // single record.
  auto* const unit = dynamic_cast<UIQelPet*>(SceneManager::OnCreate(pet).get());
  if (!unit) return;  // no table has its kind
  ++mAliveArmyCount;
  --mTotalArmyCount;
  unit->RecoveryHpAndAtk(static_cast<int>(mPhase));
  pet->SetBattleModel(unit);
  // A pet exists once, so none is left after it.
  if (mDispatchLister) mDispatchLister->OnArmyDispatch(pet->objectID, 0);
  pet->SetPerfectSkillTime();
  if (pet->eMode == PetItem::EmbattleMode::Main) {
    UIPetSceneCinematics::SendCinematicsEvent(int(CinematicsEventSk::PutMainPet));
    const auto hud = UIPetBattleManager::Instance();
    if (hud && !UIPetSceneCinematics::InTutorial()) hud->ShowTut();  // one order at a time
  }
  UpdateAI();
}

void PetDungeonScenemanager::ShowCheckPoint(Vec3 point) {
  // One arrow is made on first use and then moved for each later order.
  if (!mDummyCheckPoint) {
    mDummyCheckPoint = Node::create("_DummyCheckPoint", root.get())->add<TargetArrow>();
  }
  mDummyCheckPoint->node().position(point);
  mDummyCheckPoint->Init(1);
}

// Only notes what is wanted; the unit comes with the next Deploy. A selected pet goes before
// troops, and the tests run from the general to the particular: with mTotalArmyCount 5 but 0 left
// of the chosen id, the player is shown SCM_DIFFERENTUNIT and not SCM_NOREADYARMY.
void PetDungeonScenemanager::OnPress(Node* /*object*/, Vec3 point) {
  if (mPhase != DungeonPhase::Normal) return;
  if (PlayerManager::instance()->battleData->SelPet) {
    if (RecordBirthPosition(point)) mPetControl = true;
  } else if (mCurArmyID == ID_None) {
    showRedTip(textOf("SCM_SELECTSOLDIER"));
  } else if (mTotalArmyCount < 1) {
    SnsGlobal::instance()->popupTips->PushTipDefaultAlone(textOf("SCM_NOREADYARMY"));
  } else if (mDictMilitary.get(mCurArmyID) < 1) {
    SnsGlobal::instance()->popupTips->PushTipDefaultAlone(textOf("SCM_DIFFERENTUNIT"));
  } else if (RecordBirthPosition(point)) {
    ++mCreateArmyCount;
  }
}

std::shared_ptr<HeroData> PetDungeonScenemanager::GetBattleHeroData(QELObjectID hid) {
  // Heroes known to the base class go first; those lent by the stage are found only in mHeroes.
  if (const auto own = HighLimitSceneManger::GetBattleHeroData(hid)) return own;
  for (const auto& hero : mHeroes) {
    if (hero->objectID == hid) return hero;
  }
  return nullptr;
}

// An id that isn't among the troops of the stage has level 0.
int PetDungeonScenemanager::GetBattleAvatarLevel(QELObjectID id) {
  for (const auto& troop : mArmies) {
    if (troop->avatar_id == id) return troop->level;
  }
  return 0;
}

void PetDungeonScenemanager::SoldierDead(int /*id*/, Army* army) {
  if (army->friend_()) {
    SubtractionAliveCont(army);
    CheckAliveArmy();
  }
  if (mPhase == DungeonPhase::Normal && mDispatchLister) {
    mDispatchLister->OnArmyDestroy(army->objectID, 0);
  }
  if (mPhase == DungeonPhase::Boss) ReplaceInBossFight(army);
  // Victory is tested before defeat. If the last pets of both sides are gone, the three stars
  // stand, and the FinishBattle for the lost side returns at once. It also runs only once:
  // FinishBattle leaves the Boss phase, without which BossesBeaten is false.
  if (BossesBeaten()) {
    mBattleStar = 3;
    FinishBattle();
    PlayCinematics(stage().sc_battle_victory);
  }
  // Holds in the fight for the base too: without pets there is nobody to meet the boss, whatever
  // troops are left.
  if (PetArena::allGone(PlayerManager::instance()->battleData->BattlePets(), true)) FinishBattle();
}

// The search graph is renewed for each fallen object, but only the town centre moves the battle
// on. In a tutorial that is already the full victory, with three stars and 100 percent; elsewhere
// the boss comes next.
void PetDungeonScenemanager::ObjectDestroyed(QELObject* obj) {
  if (mPhase == DungeonPhase::Done) return;
  BuildingAreaManager::instance()->UpdateGraphPetBattle(false);
  if (!dynamic_cast<TownCenter*>(obj)) return;
  if (stage().challenge_mode != ChallengeMode::Tutorial) return ReadyForSceneCinematics();
  mBattleStar = 3;
  mBuildingTotalDestoryRate = mDestroyedRate = 100;
  FinishBattle();
}

void PetDungeonScenemanager::ReadyForSceneCinematics() {
  UIPetBattleManager::Close();
  // Leaving Normal first keeps the clock still and stops Deploy from sending units onto a field
  // that is being cleared.
  mPhase = DungeonPhase::SceneCinematics;
  mBattleElapseTime = 0;
  run(StopAllArmyLogic(true, {this, &PetDungeonScenemanager::ReadyForBossBattle}));
}

// The places of the line-ups are fetched once.
void PetDungeonScenemanager::ReadyForBossBattle() {
  // With known places the phase is Boss at once. Otherwise it is Embattle until the answer has
  // come and the pets stand. The answer may bring no places; then the fight goes on all the same,
  // and the next one asks again.
  mPhase = mEmbtlCfg ? DungeonPhase::Boss : DungeonPhase::Embattle;
  PetArena::behindClouds({this, [this] {
                            if (mEmbtlCfg) return OnBossBattleReadyReceived();
                            LoadEmbattleConf({this, [this] {
                                                OnBossBattleReadyReceived();
                                                mPhase = DungeonPhase::Boss;
                                              }});
                          }});
}

void PetDungeonScenemanager::OnBossBattleReadyReceived() {
  // Stars and destruction from the fight for the base don't count towards the one against the
  // boss.
  mBattleStar = mDestroyedRate = 0;
  PetArena::open(*this, mBossCamera.zoom, mBossBg, stage().map_bg_id);
  CreatePetAndBoss();
  // The clouds open only when the ground and both sides are in place, so the player doesn't see
  // them being made. The clock then starts from zero.
  CloudFadeUI::instance()->FadeOut();
  mBattleElapseTime = 0;
  mArenaReady = true;
  if (const auto hud = UIPetBattleManager::Instance()) hud->CompleteTut();
  PlayCinematics(stage().sc_boss_start);
}

void PetDungeonScenemanager::StopBattle() { run(StopAllArmyLogic(false, {})); }

// The action is taken by value because the routine outlives the call: a reference could dangle
// after the first wait. Units rest before the field is cleared, and the action comes last, as it
// may already set up the next fight.
Routine PetDungeonScenemanager::StopAllArmyLogic(bool bClear, Action then) {
  co_await PetArena::stopAll(this);
  if (bClear) ClearField();
  then();
}

// Only obstacles, decorations and pets stay.
void PetDungeonScenemanager::ClearField() {
  for (const auto& building : GetBuildingList()) {
    const int uid = building->uID;
    if (acts(*building) && !mDictNatural.find(uid) && !mDictDecoration.find(uid)) {
      DestroyObject(building.get());
    }
  }
  for (ObjectDict* const dict : {&RealArmyDict(), &RealEnemyArmyDict()}) {
    for (const auto& [uid, unit] : *dict) {
      const auto* const pet = dynamic_cast<UIQelPet*>(unit.get());
      // Real pets are kept for the boss; decoys go with the troops. Units that are being destroyed
      // or upgraded are left alone.
      if (!unit || !acts(*unit) || (pet && !pet->Data()->IsDummy())) continue;
      unit->StopAttack();
      unit->node().destroy();
      dict->remove(uid);
    }
  }
}

// Time, deaths and the tutorial can all end the battle, even in one step. The phase lets only the
// first through, so the result is told once.
void PetDungeonScenemanager::FinishBattle() {
  if (mPhase == DungeonPhase::Done) return;
  mPhase = DungeonPhase::Done;
  run(SetBattleTimeOut());
  run(StopAllArmyLogic(false, {}));
  PetArena::cheer(*this);
}

Routine PetDungeonScenemanager::SetBattleTimeOut() {
  co_await seconds(btlEndDuration);
  QuvGameManager::instance()->battleUI->ReadyEndBattle("the pets' fight is over");
}

// A name that is part of one shown before counts as shown.
void PetDungeonScenemanager::PlayCinematics(const std::string& name) {
  // After "win_a" was shown, "win" is passed over, while "win_ab" is still played. Enter empties
  // the list for each battle.
  if (name.empty() || mPlayedScNames.find(name) != std::string::npos) return;
  mPlayedScNames += name;
  UIPetSceneCinematics::Open(name, {});
}

void PetDungeonScenemanager::PlayStartSeckillCinematics() {
  PlayCinematics(stage().sc_boss_seckill_start);
}

// The name may stand behind the pet whose skill is meant.
void PetDungeonScenemanager::PlayStartSkillCinematics(const std::string& pet_id, bool isBoss) {
  if (!isBoss) return;
  // Empty parts are dropped first. "scene" and "|scene" play for the skill of any boss,
  // "pet7|scene" only for that of pet7; a third part is ignored.
  auto words = text::split(stage().sc_boss_skill_start, '|');
  std::erase(words, "");
  if (words.size() == 1) PlayCinematics(words[0]);
  if (words.size() > 1 && words[0] == pet_id) PlayCinematics(words[1]);
}

}  // namespace QelPet

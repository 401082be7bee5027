/*
 * Records a battle step by step and plays it back from the same data. While recording, the Set and
 * Add methods stamp what happens with mFixedUpdateCount and append it to the BattleData of the
 * PlayerManager. StartReplay restores the random seed and sets the cursors to zero; onStep then
 * moves them through those lists. With recorded events the objects are told what to do; without
 * them GiveOrders only repeats the player's taps and the rest is decided anew. Both ways depend on
 * the step counter, on lists in order of time and on matching unique ids.
 */
#include "battle_session/replay/ReplayManager.h"

#include "base/scene/ZVGlobalDataManager.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/SlimeTower.h"
#include "battle/units/Army.h"
#include "battle/units/Hercules.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleResult.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/requests/SendDeadArmyEvent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/RandomManager.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"

DESCRIBE(ReplayManager, Component) {
  PARTS(isRecording, isReplay, hasRcEvents, hasSearchPos);
  HANDLERS(OnClickReplayReturn);
}

namespace {

bool hasEvents() { return Conf::GameSettingsConfManager::Instance()->HasRecordEvent(); }

// Needs an active scene, as the result is dereferenced at once.
SceneManager& scene() { return *QELCamera::ActiveScene(); }

template <class T>
T* objectOf(int uid) {
  // An object of another class gives null, so callers test the result before they use it.
  return dynamic_cast<T*>(scene().GetObjectFromID(uid, false).get());
}

// Looks at every event that is due, and acts on those of one kind.
template <class Event, class Act>
void play(const BattleData& battle, int& next, int step, int delay, Act act) {
  // Every kind of event has a cursor of its own over the same list and passes over the other
  // kinds. The loop stops at the first event that is not due, so the list must be in order of
  // releaseTime. With a delay of 2, an event of step 10 is played at step 12.
  const auto& events = battle.battleReplayEvents;
  while (next < static_cast<int>(events.size()) && events[next]->releaseTime + delay <= step) {
    // The cursor moves on before the action runs, and the copied pointer keeps the event alive
    // meanwhile.
    const std::shared_ptr<RecordEvent> event = events[next++];
    if (const auto* const mine = dynamic_cast<const Event*>(event.get())) act(*mine);
  }
}

float coordinate(const std::string& text) {
  // Starts at zero because events of objects other than units carry no position.
  float number = 0;
  text::parse(text, number);
  return number;
}

}  // namespace

Ref<ReplayManager> ReplayManager::instance() {
  static Static<Ref<ReplayManager>> known;  // battles ask at every step
  Ref<ReplayManager>& found = *known;
  // Searches the scene only while nothing is known; the result can still be empty, and callers
  // have to reckon with that.
  if (!found) found = Scene::first<ReplayManager>();
  if (!found) {
    ZVTools::ZVGdb::L("ReplayManager is singleton, please add the script to a gameobjec.");
  }
  return found;
}

void ReplayManager::onWake() {
  // A second instance registers no parser, but it is not removed either.
  if (Scene::first<ReplayManager>() != this) {
    ZVTools::ZVGdb::L("ReplayManager is singleton, please add the script only once!");
    return;
  }
  // Registered for the base class, since the list holds base pointers. The parser picks the
  // derived class, without which the casts in play would find nothing to act on.
  VqJson::JsonDataReflector::Instance()->RegisterCustomParser(
      typeOf<RecordEvent>(), {Owner::always(), &ReplayManager::DeserializeCustomRecordEvent});
}

Value ReplayManager::DeserializeCustomRecordEvent(const Type& /*type*/, const JsonValue& json) {
  // The index is the number in MType, so the order must follow the enum and a new kind needs a new
  // entry here. A msgType of 7 gives a MoveToPosEvent; 4, 9 and -1 give an empty value.
  static const std::array<const Type*, 9> classes = {&typeOf<ChangeStateEvent>(),
                                                     &typeOf<ChangeTargetEvent>(),
                                                     &typeOf<RenameHeroEvent>(),
                                                     &typeOf<ChangeMultiTargetsEvent>(),
                                                     nullptr,
                                                     &typeOf<CustomStateEvent>(),
                                                     &typeOf<AttackModeEvent>(),
                                                     &typeOf<MoveToPosEvent>(),
                                                     &typeOf<HeroSkillEvent>()};
  if (!json.map()) return {};
  const int kind = ZVSnsEvent::jsToInt(json.map()->get("msgType"));
  if (kind < 0 || kind >= static_cast<int>(classes.size()) || !classes[kind]) return {};
  return VqJson::JsonDataReflector::Instance()->getObjectFromJsonData(*classes[kind], json);
}

void ReplayManager::StartRecord() {
  isRecording = true;
  // Kept for the whole recording; the Set methods write through it without another look at the
  // PlayerManager.
  ptrBattleData = PlayerManager::instance()->battleData;
  BattleData& battle = *ptrBattleData;
  battle.BattleReplayData.clear();
  // NewReplayServerTime also takes the seed as the time at which the battle began.
  battle.RandSeed = RandomManager::instance()->seed();  // the base was made with it
  battle.UsedRearchPos = sUsedSearchPos;
  battle.replayVer = cReplayVer;
  battle.total_battle_time = num::toInt(SnsGameManager::instance()->BattleTime);
  hasSearchPos = battle.UsedRearchPos > 0;
  battle.battleReplayEvents.clear();
  battle.heroOrders.clear();
  battle.battleResult = nullptr;
  PetCmds().clear();
  SnsGlobal::instance()->SetBattleTime();
  // Stamps count from here, so the lists above have to be emptied along with it; older entries
  // would break their order.
  mFixedUpdateCount = 0;
  Pvp::SendDeadArmyEvent::Clear();
  battle.ClearRobData();
}

void ReplayManager::EndRecord() {
  // The record itself stays in ptrBattleData; later calls to the Set methods simply add nothing.
  isRecording = false;
  Pvp::SendDeadArmyEvent::Clear();
}

void ReplayManager::SetRecordData(const RecordData& data) {
  // Unlike events, units are not stamped here: the caller must have filled in ReleaseTime.
  if (isRecording) ptrBattleData->BattleReplayData.push_back(data);
}

void ReplayManager::SetRecordEvent(const std::shared_ptr<RecordEvent>& evt) {
  if (!isRecording) return;
  // The stamp is set here and overwrites whatever the caller put in. As the counter only grows
  // during a recording, appending keeps the list in order.
  evt->releaseTime = mFixedUpdateCount;
  ptrBattleData->battleReplayEvents.push_back(evt);
}

void ReplayManager::SetRecordDeadEvent(QELObject* obj, int sender) {
  const auto evt = std::make_shared<ChangeStateEvent>();
  evt->recvier = obj->uID;
  evt->sender = sender;
  SetRecordEvent(evt);
  // Runs even when nothing is being recorded, because SetDeadData does not ask for isRecording.
  SetDeadData(obj);
}

void ReplayManager::SetDeadData(QELObject* obj) {
  const auto* unit = dynamic_cast<const Army*>(obj);
  // Buildings and units of the other side are left out.
  if (!unit || !unit->friend_()) return;
  Pvp::SendDeadArmyEvent::AddDeadArmyData(
      mFixedUpdateCount, unit->uID,
      QELUtility::WorldPosToOneDimen(unit->node().position(), OT_Avatar));
}

void ReplayManager::SetMoveToPosRecordEvent(int sender, int cell) {
  const auto evt = std::make_shared<MoveToPosEvent>();
  // The unit that moves is itself the receiver, as playback looks it up by recvier.
  evt->recvier = sender;
  evt->tgtPos = cell;
  SetRecordEvent(evt);
}

void ReplayManager::AddHeroOrder(int hero, Vec3 place) {
  if (!isRecording) return;
  // Kept apart from the events: GiveOrders needs these taps when a replay has no events to follow.
  ptrBattleData->heroOrders.push_back(
      {mFixedUpdateCount, hero, QELUtility::WorldPosToOneDimen(place, OT_Avatar)});
}

void ReplayManager::AddHeroSkillRecord(int sender, int tgtUid, const std::vector<int>& hits) {
  const auto evt = std::make_shared<HeroSkillEvent>();
  evt->recvier = sender;
  evt->tgtUid = tgtUid;
  evt->hits = hits;
  SetRecordEvent(evt);
}

std::vector<std::shared_ptr<QelPet::ReplayData>>& ReplayManager::PetCmds() {
  return PlayerManager::instance()->battleData->petCmds;
}

template <class Command>
std::shared_ptr<Command> ReplayManager::Stamped(const std::shared_ptr<Command>& command) {
  // The command is stamped and handed back even outside a recording; only the entry in the list
  // depends on isRecording.
  command->releaseTime = mFixedUpdateCount;
  if (isRecording) PetCmds().push_back(command);
  return command;
}

std::shared_ptr<QelPet::RCmdUseSkill> ReplayManager::AddUseSkillRecord(QelPet::UIQelPet* pet) {
  const auto command = std::make_shared<QelPet::RCmdUseSkill>();
  command->recvUid = pet->uID;
  // Without a target tgtUid keeps its default.
  if (const auto target = pet->target()) command->tgtUid = target->uID;
  return Stamped(command);
}

std::shared_ptr<QelPet::RCmdSkillDamage> ReplayManager::AddSkillDamageRecord(
    QelPet::UIQelPet* pet,
    const std::vector<std::shared_ptr<QelPet::PetSkillTargetData>>& targets) {
  const auto command = std::make_shared<QelPet::RCmdSkillDamage>();
  command->recvUid = pet->uID;
  command->SetTargets(targets);
  return Stamped(command);
}

std::shared_ptr<QelPet::RCmdSkillOver> ReplayManager::AddSkillOverRecord(QelPet::UIQelPet* pet) {
  return Stamped(QelPet::RCmdSkillOver::NewCmd(pet));
}

void ReplayManager::SetBattleResult(int star, int damageRatio) {
  if (!isRecording) return;
  ptrBattleData->battleResult = std::make_shared<BattleResult>();
  *ptrBattleData->battleResult = {star, damageRatio};
}

void ReplayManager::StartReplay() {
  if (const auto battlefield = QELCamera::ActiveScene<HighLimitSceneManger>())
    battlefield->StartBattle();
  // Listeners are called before ptrBattleData is renewed and before isReplay is set.
  if (replayStart) replayStart();
  ptrBattleData = PlayerManager::instance()->battleData;
  const BattleData& battle = *ptrBattleData;
  if (const auto field = QELCamera::ActiveScene<ReplaySceneManager>()) {
    field->SetReplayResult(battle.battleResult);
  }
  // Compared with the step counter later on, so this length is in steps, not seconds.
  mReplayFrameCountTotal = battle.BattleTime;
  RandomManager::instance()->Reset();  // somebody may have drawn while the record was on its way
  // The same seed gives the same sequence of draws, provided that everybody draws in the same
  // order as in the battle.
  RandomManager::instance()->seed(battle.RandSeed);
  // A record that holds 0 leaves the session's battle time as it is.
  if (battle.total_battle_time > 0) {
    SnsGameManager::instance()->BattleTime = static_cast<float>(battle.total_battle_time);
  }
  isReplay = true;
  SnsGlobal::instance()->SetReplayTime();
  currentRecordNo = heroOrderNo = mFixedUpdateCount = 0;
  replayRenameUidEventNo = replayDestroyEventNo = replayAttackModeEventNo = 0;
  replayTargetEventNo = replayMultiTargesEventNo = replayCustomStateEventNo = 0;
  // Chooses the way of the whole replay: both the setting and at least one event are needed,
  // otherwise GiveOrders does the work.
  hasRcEvents = hasEvents() && !battle.battleReplayEvents.empty();
  hasSearchPos = battle.UsedRearchPos > 0;
  mCmdCount = 0;
  mPetMoveCmd = std::make_shared<PetMoveToPosCmd>();
  mHSkCmd = std::make_shared<HeroSkillCmd>();
  QelPet::PetUidGenerator::Instance()->Reset();
  QuvData::ZVGlobalDataManager::Instance()->SetReplay(true);
}

void ReplayManager::EndReplay() {
  if (!isReplay) return;  // the way home ends it once more
  if (const auto field = QELCamera::ActiveScene<HighLimitSceneManger>()) field->EndBattle();
  // Cleared before replayComplete is called, so a listener that ends the replay again returns at
  // the first line.
  isReplay = hasRcEvents = false;
  if (replayComplete) replayComplete();
  mCmdCount = 0;
  if (mPetMoveCmd) mPetMoveCmd->Reset();
  if (mHSkCmd) mHSkCmd->Reset();
  QuvData::ZVGlobalDataManager::Instance()->SetReplay(false);
}

void ReplayManager::OnClickReplayReturn() { EndReplay(); }

int ReplayManager::ReplayServerTime() const {
  // A recording counts only in a BattleSceneManager scene; elsewhere the real server time holds.
  const bool fights = isReplay || (isRecording && QELCamera::ActiveScene<BattleSceneManager>());
  return fights && ptrBattleData ? NewReplayServerTime() : serverNow();
}

// By steps: what ends meanwhile ends at the same one in every replay.
int ReplayManager::NewReplayServerTime() const {
  // With a seed of 1000 and steps of 0.02 seconds, step 160 is 3.2 seconds in and gives 1003.
  // Without battle data the result is -1.
  const float gone = Clock::stepTime() * static_cast<float>(mFixedUpdateCount);
  return ptrBattleData ? ptrBattleData->RandSeed + num::toInt(gone) : -1;
}

std::string ReplayManager::CurReplayVer() const {
  // A running pet replay goes first; a live battle gets the current version, and only a replay the
  // recorded one.
  const auto* const pets = QelPet::PetReplayManager::Instance();
  if (pets->InReplaying()) return pets->CurReplayVer();
  return isReplay && ptrBattleData ? ptrBattleData->replayVer : cReplayVer;
}

void ReplayManager::ReplayPetUseSkill(const std::shared_ptr<QelPet::ReplayData>& cmd) {
  // A command of another kind gives null here and is ignored, as is one whose pet is not found.
  const auto command = std::dynamic_pointer_cast<QelPet::RCmdUseSkill>(cmd);
  auto* const pet = command ? objectOf<QelPet::UIQelPet>(command->recvUid) : nullptr;
  if (pet) pet->Data()->UseSkill();
}

void ReplayManager::ReplayPetSkillDamage(const std::shared_ptr<QelPet::ReplayData>& cmd) {
  const auto command = std::dynamic_pointer_cast<QelPet::RCmdSkillDamage>(cmd);
  auto* const pet = command ? objectOf<QelPet::UIQelPet>(command->recvUid) : nullptr;
  if (pet) pet->Data()->PlayReplaySkillDamage(command);
}

int ReplayManager::AddBlessingAttack(QELObject* obj, int attack) {
  return BlessingItemManager::Instance()->AddBlessingAttack(*obj, attack);
}

int ReplayManager::AddBlessingHP(QELObject* obj, int hp) {
  return BlessingItemManager::Instance()->AddBlessingHP(*obj, hp);
}

int ReplayManager::AddBlessingAnti(QELObject* obj, int type, int targetId) {
  return BlessingItemManager::Instance()->AddBlessingAnti(*obj, type, targetId);
}

void ReplayManager::onStep() {
  // Remembered because PlayStep may end the replay. The defenders answer after the events of the
  // step, and pet commands come last, only if the replay still runs.
  const bool replaying = isReplay;
  if (replaying) PlayStep();
  // Counts before the defenders answer, so what they do now carries the new number. PlayStep also
  // counts before it plays, which lets a stamp of 7 come due at step 7 again.
  if (isRecording) ++mFixedUpdateCount;
  if (const auto battle = QELCamera::ActiveScene<BattleSceneManager>()) battle->AnswerDefenders();
  if (replaying && isReplay && hasRcEvents) PlayPetCmds();
}

void ReplayManager::PlayStep() {
  const int step = mFixedUpdateCount;
  if (replayUpdate) {
    // Rounded up for the display: 101 steps of 0.02 seconds are 2.02 and show as 3. The count
    // stops at zero.
    const auto left = static_cast<float>(std::max(0, mReplayFrameCountTotal - step));
    replayUpdate(num::toInt(std::ceil(Clock::stepTime() * left)), currentRecordNo);
  }
  mFixedUpdateCount = step + 1;
  CreateRecordedUnits(false);
  if (hasRcEvents) PlayEvents();
  // With a total of 100, the replay ends in step 101, after the units and events of that step.
  if (mFixedUpdateCount > mReplayFrameCountTotal) EndReplay();
}

void ReplayManager::CreateRecordedUnits(bool attackers) {
  // Units come strictly in recorded order. Unless attackers is set, a unit with friend_ stops the
  // loop even when it is due, and those behind it wait until a call that lets it in.
  const std::vector<RecordData>& units = ptrBattleData->BattleReplayData;
  while (currentRecordNo < static_cast<int>(units.size()) &&
         units[currentRecordNo].ReleaseTime <= mFixedUpdateCount &&
         (attackers || !units[currentRecordNo].data->friend_)) {
    // The cursor moves on first, so a unit that fails to appear is not tried again.
    const auto& unit = units[currentRecordNo++].data;
    guarded("bringing a recorded unit", [&] { scene().OnCreate(unit); });
    if (const auto field = QELCamera::ActiveScene<HighLimitSceneManger>()) field->UpdateAI();
  }
}

// One kind after another, so that a unit is gone before anybody turns to it.
void ReplayManager::PlayEvents() {
  BattleData& battle = *ptrBattleData;
  MessageRouter& router = *MessageRouter::instance();
  // Renaming and destruction take effect without the delay; the other kinds wait for it.
  const int step = mFixedUpdateCount, delay = replayTargetDelay;
  // Comes first because later events find heroes by unique id, and only this one names the kind of
  // hero.
  play<RenameHeroEvent>(battle, replayRenameUidEventNo, step, 0, [](const auto& evt) {
    if (const auto field = QELCamera::ActiveScene<ReplaySceneManager>()) field->FixedHeroUids(evt);
  });
  play<ChangeStateEvent>(battle, replayDestroyEventNo, step, 0, [&](const auto& evt) {
    router.SendReplayDestroyMessage(evt.recvier, evt.sender, 0);
  });
  play<AttackModeEvent>(battle, replayAttackModeEventNo, step, delay, [](const auto& evt) {
    // The hero is looked up by sender here, not by recvier.
    if (auto* const hero = objectOf<Hercules>(evt.sender)) hero->SetAttackMode(evt.mode);
  });
  play<ChangeTargetEvent>(battle, replayTargetEventNo, step, delay, [&](const auto& evt) {
    router.SendReplayChangedTargetMessage(evt.rover, evt.recvier, evt.recvier, coordinate(evt.x),
                                          coordinate(evt.z), 0);
  });
  play<ChangeMultiTargetsEvent>(battle, replayMultiTargesEventNo, step, delay, [](const auto& evt) {
    // The event does not say which tower it means; the lookup gives null for the wrong class, so
    // at most one of the two calls is made.
    if (auto* const hell = objectOf<HellTower>(evt.recvier)) hell->SetReplayTargets(evt);
    if (auto* const slime = objectOf<SlimeTower>(evt.recvier)) slime->SetReplayTargets(evt);
  });
  play<CustomStateEvent>(battle, replayCustomStateEventNo, step, delay, [&](const auto& evt) {
    router.SendSetStateMessage(QELStateID(evt.toState), evt.recvier, evt.sender, 0);
  });
  mPetMoveCmd->Exe(step, battle, delay);
  mHSkCmd->Exe(step, battle, delay);
}

// Without events heroes and pets decide again as they did, and only wait for the taps of the
// player.
void ReplayManager::GiveOrders() {
  // With events the recorded decisions are already played, and casting on the taps as well would
  // act twice.
  if (hasRcEvents) return;
  const auto& orders = ptrBattleData->heroOrders;
  while (heroOrderNo < static_cast<int>(orders.size()) &&
         orders[heroOrderNo].time <= mFixedUpdateCount) {
    // An order whose hero is no longer found is used up and dropped, not kept for later.
    const HeroOrder& order = orders[heroOrderNo++];
    auto* const hero = objectOf<Hero>(order.hero);
    if (hero) hero->CastAt(QELUtility::OneDimenToWorldPos(order.position, OT_Avatar));
  }
  const auto& commands = PetCmds();
  while (mCmdCount < static_cast<int>(commands.size()) &&
         commands[mCmdCount]->releaseTime <= mFixedUpdateCount) {
    const std::shared_ptr<QelPet::ReplayData> command = commands[mCmdCount++];
    auto* const pet = objectOf<QelPet::UIQelPet>(command->recvUid);
    const bool starts = std::dynamic_pointer_cast<QelPet::RCmdUseSkill>(command) != nullptr;
    // Only the start of a skill is repeated, and only for pets that do not start it by themselves.
    // Damage and end are passed over, since the pet works them out again.
    if (starts && pet && !pet->Data()->autoSkill) pet->Data()->AskSkill();
  }
}

void ReplayManager::PlayPetCmds() {
  // Shares mCmdCount with GiveOrders; hasRcEvents lets only one of them use it in a replay. The
  // delay for targets does not apply here.
  const auto& commands = PetCmds();
  while (mCmdCount < static_cast<int>(commands.size()) &&
         commands[mCmdCount]->releaseTime <= mFixedUpdateCount) {
    const std::shared_ptr<QelPet::ReplayData> command = commands[mCmdCount++];
    auto* const pet = objectOf<QelPet::UIQelPet>(command->recvUid);
    // The command is already used up, so one for a missing pet is skipped and the next ones still
    // run.
    if (!pet) continue;
    if (const auto use = std::dynamic_pointer_cast<QelPet::RCmdUseSkill>(command)) {
      pet->Data()->PlayReplayUseSkill(*use);
    } else if (const auto hit = std::dynamic_pointer_cast<QelPet::RCmdSkillDamage>(command)) {
      pet->Data()->PlayReplaySkillDamage(hit);
    } else if (const auto over = std::dynamic_pointer_cast<QelPet::RCmdSkillOver>(command)) {
      pet->FinishSkillOver(*over);
    }
  }
}

DESCRIBE(ReplayManager::ReplayModeCmd) { FIELDS(replayEventNo); }

DESCRIBE(ReplayManager::PetMoveToPosCmd, ReplayManager::ReplayModeCmd) {}

// The target was stored as the number of a unit cell, so the pet heads for the place of that cell,
// not for the exact point.
void ReplayManager::PetMoveToPosCmd::Exe(int step, BattleData& battleData, int delay) {
  play<MoveToPosEvent>(battleData, replayEventNo, step, delay, [](const auto& evt) {
    auto* const pet = objectOf<QelPet::UIQelPet>(evt.recvier);
    if (pet) pet->RelayMoveToPosition(QELUtility::OneDimenToWorldPos(evt.tgtPos, OT_Avatar));
  });
}

DESCRIBE(ReplayManager::HeroSkillCmd, ReplayManager::ReplayModeCmd) {}

// Hands over the recorded target and cells in place of a choice by the hero; a tgtUid of -1 is
// passed on as it is.
void ReplayManager::HeroSkillCmd::Exe(int step, BattleData& battleData, int delay) {
  play<HeroSkillEvent>(battleData, replayEventNo, step, delay, [](const auto& evt) {
    if (auto* const hero = objectOf<Hero>(evt.recvier)) hero->SetReplaySkill(evt.tgtUid, evt.hits);
  });
}

/*
 * Records a pet battle as commands stamped with the fixed step in which they happened, and plays
 * such a list back by counting steps. Recording runs from StartRecord through SetBattlePets and
 * the Add methods to EndRecord, and Logs turns the result into JSON. Playback starts in
 * StartJsonReplay, which loads the log and switches scenes; the replay scene then calls
 * StartReplay and, once per step, FixedUpdate. Both directions share mData and the step counter,
 * so one instance can do one of them at a time.
 */
#include "pet_modes/battle/PetReplayManager.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/units/AttackComponent.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/replay/ReplayUI.h"
#include "config/pets/PetConf.h"
#include "engine/store/Files.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/Reply.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetPvpReplayLogData.h"
#include "pet_modes/battle/PetReplayScenemanager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/battle/RAtkSk.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerInfo.h"
#include "pets/fighting/BattlePet.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/PetSkillTargetData.h"
#include "ui/dialogs/CloudFadeUI.h"

namespace QelPet {

namespace {

constexpr const char* currentVersion = "100";
// 16 << 20 is 16,777,216 bytes; longer text is refused before it is decoded.
constexpr std::size_t longestLog = 16 << 20;  // logs come from other players

// Chooses the class to build for a stored rType: 50 gives RCmdSkillDamage. A number without a
// case, such as 49 or one from no known command, gives null, and the reader in RegisterCmdParser
// then yields an empty value.
const Type* classOf(int kind) {
  switch (RCmdSk(kind)) {
    case RCmdSk::Init:
      return &typeOf<RCmdInit>();
    case RCmdSk::MoveTo:
      return &typeOf<RCmdMoveTo>();
    case RCmdSk::StandbyToBattle:
      return &typeOf<RCmdStandbyToBattle>();
    case RCmdSk::ChangeTarget:
      return &typeOf<RCmdChangeTarget>();
    case RCmdSk::UseSkill:
      return &typeOf<RCmdUseSkill>();
    case RCmdSk::SkillDamage:
      return &typeOf<RCmdSkillDamage>();
    case RCmdSk::SkillOver:
      return &typeOf<RCmdSkillOver>();
    case RCmdSk::Dead:
      return &typeOf<RCmdDead>();
    default:
      return nullptr;
  }
}

// Lengths are stored as integers: 1.25 becomes 1250, and RCmdMoveTo::WorldX turns it back.
int thousandths(float length) { return num::toInt(length * RCmdMoveTo::cFloat2IntScale); }

// Of an ordinary battle: what pets do there is part of its record.
ReplayManager* battleRecorder() {
  ReplayManager* const main = ReplayManager::instance();
  return main && main->IsRecording() ? main : nullptr;
}

// PvpBattlePets builds new PetData on each call, so a repeated replay does not start with the pets
// left over from the last run. Both sides must be present; StartJsonReplay checks that before this
// runs.
void takeLineUps(const PetPvpReplayLogData& log) {
  const auto battle = PlayerManager::instance()->battleData;
  battle->BattlePets(log.attacks->PvpBattlePets());
  battle->OppoPets(log.defenses->PvpBattlePets());
}

// Applies one command to the pet whose uid it carries. If the active scene has no such object, or
// it is not a pet, the command is skipped. The class of the command decides what happens, and
// RCmdInit matches no branch, so it changes nothing.
void play(const std::shared_ptr<ReplayData>& command) {
  const auto scene = QELCamera::ActiveScene();
  const Ref<QELObject> object = scene->GetObjectFromID(command->recvUid, false);
  auto* const pet = dynamic_cast<UIQelPet*>(object.get());
  if (!pet) return;
  // Fills the typed pointer and tells whether the cast worked. The command classes tried here do
  // not derive from one another, so at most one branch runs.
  const auto as = [&]<class T>(std::shared_ptr<T>& typed) {
    typed = std::dynamic_pointer_cast<T>(command);
    return typed != nullptr;
  };
  std::shared_ptr<RCmdChangeTarget> aim;
  std::shared_ptr<RCmdMoveTo> walk;
  std::shared_ptr<RCmdStandbyToBattle> enter;
  std::shared_ptr<RCmdUseSkill> start;
  std::shared_ptr<RCmdSkillDamage> strike;
  std::shared_ptr<RCmdSkillOver> end;
  std::shared_ptr<RCmdDead> death;
  const auto router = MessageRouter::instance();
  if (as(aim)) router->SendReplayChangedTargetMessage(aim->tgtUid, pet->uID, pet->uID, 0, 0, 0);
  if (as(walk)) pet->SetReplayMoveTo(*walk);
  if (as(enter)) pet->SetReplayStandbyToBattle(*enter);
  if (as(start)) pet->Data()->PlayReplayUseSkill(*start);
  if (as(strike)) pet->Data()->PlayReplaySkillDamage(strike);
  if (as(end)) pet->FinishSkillOver(*end);
  if (as(death)) router->SendReplayDestroyMessage(pet->uID, pet->uID, 0);
}

}  // namespace

DESCRIBE(PetReplayManager) {}

PetReplayManager* PetReplayManager::Instance() {
  static Static<PetReplayManager> instance;
  return &instance.get();
}

// During playback this is the version stored in the log, so callers can adapt to an older record;
// otherwise it is the version that new records get.
std::string PetReplayManager::CurReplayVer() const {
  return mInReplaying && mData ? mData->replayVer : currentVersion;
}

// A side without player info counts as an empty name, so a log lacking both gives just "vs", while
// no log at all gives an empty string.
std::string PetReplayManager::BattleVsNames() const {
  if (!mData) return "";
  const auto nameOf = [](const std::shared_ptr<PlayerPetPvpData>& side) {
    return side && side->info ? side->info->nickname : "";
  };
  return nameOf(mData->attacks) + "vs" + nameOf(mData->defenses);
}

// Begins with a new data object and step 0, because commands take their stamp from the counter
// when they are constructed. The step length is kept in milliseconds, so 0.02 s is stored as 20.
void PetReplayManager::StartRecord(int totalBattleTime) {
  mFixedUpdateCount = 0;
  mRecording = true;
  mData = std::make_shared<PetPvpReplayLogData>();
  mData->fixedDeltaTime = num::toInt(Clock::stepTime() * 1000);
  mData->replayVer = currentVersion;
  mData->total_battle_time = totalBattleTime;
}

// The sides are shared, not copied: a change made to them before Logs runs ends up in the log.
void PetReplayManager::SetBattlePets(const std::shared_ptr<PlayerPetPvpData>& atks,
                                     const std::shared_ptr<PlayerPetPvpData>& defs) {
  if (!mData) return;
  mData->attacks = atks;
  mData->defenses = defs;
}

void PetReplayManager::AddReplayUid(PetData* pet) {
  if (!mRecording) return;
  const auto entry = std::make_shared<ReplayUid>();
  const auto row = pet->BattleCnf();
  entry->uid = pet->Uid();
  entry->pet_id = row ? row->pet_id : "";
  // Without a unit in the scene, hp and attack keep their defaults.
  if (const auto unit = pet->UiPet()) {
    entry->hp = unit->curHP();
    entry->attack = unit->attackComponent()->damage();
  }
  (pet->friend_ ? mData->atkUids : mData->defUids).push_back(entry);
}

// Only x and z are kept; the height is not part of the record.
void PetReplayManager::AddMoveToRecord(UIQelPet* pet, Vec3 position) {
  if (!mRecording) return;
  const auto command = std::make_shared<RCmdMoveTo>();
  command->recvUid = pet->uID;
  command->tox = thousandths(position.x);
  command->toz = thousandths(position.z);
  mData->cmds.push_back(command);
}

void PetReplayManager::AddStandbyToBattleRecord(UIQelPet* pet) {
  if (!mRecording) return;
  const auto command = std::make_shared<RCmdStandbyToBattle>();
  command->recvUid = pet->uID;
  command->eMode = static_cast<int>(pet->Data()->eMode);
  mData->cmds.push_back(command);
}

void PetReplayManager::AddChangeTargetRecord(UIQelPet* pet, QELObject* target) {
  if (!mRecording || !target) return;
  const auto command = std::make_shared<RCmdChangeTarget>();
  command->recvUid = pet->uID;
  command->tgtUid = target->uID;
  mData->cmds.push_back(command);
}

// While an ordinary battle is being recorded, the command goes to that recorder instead. Otherwise
// a command is returned even when nothing records, so callers can use the result without a null
// check on this path. A null pet gives uid 0 for both sides.
std::shared_ptr<ReplayData> PetReplayManager::AddUseSkillRecord(UIQelPet* pet) {
  if (auto* const main = battleRecorder(); main && pet) return main->AddUseSkillRecord(pet);
  const auto command = std::make_shared<RCmdUseSkill>();
  command->recvUid = pet ? pet->uID : 0;
  command->tgtUid = pet ? pet->targetID() : 0;
  if (mRecording) mData->cmds.push_back(command);
  return command;
}

std::shared_ptr<RCmdSkillDamage> PetReplayManager::AddSkillDamageRecord(
    UIQelPet* pet, const std::vector<std::shared_ptr<PetSkillTargetData>>& targets) {
  if (auto* const main = battleRecorder(); main && pet)
    return main->AddSkillDamageRecord(pet, targets);
  const auto command = std::make_shared<RCmdSkillDamage>();
  command->recvUid = pet ? pet->uID : 0;
  // The command shares the target objects with the caller, so later changes to them also show in
  // the record.
  command->SetTargets(targets);
  if (mRecording) mData->cmds.push_back(command);
  return command;
}

std::shared_ptr<ReplayData> PetReplayManager::AddSkillOverRecord(UIQelPet* pet) {
  if (auto* const main = battleRecorder(); main && pet) return main->AddSkillOverRecord(pet);
  const auto command = RCmdSkillOver::NewCmd(pet);
  if (mRecording) mData->cmds.push_back(command);
  return command;
}

void PetReplayManager::AddDeadRecord(UIQelPet* pet) {
  if (!mRecording || !pet) return;
  const auto command = std::make_shared<RCmdDead>();
  command->recvUid = pet->uID;
  mData->cmds.push_back(command);
}

// Blows and effects share the hurts list, stamped with the present step.
void PetReplayManager::AddHurtData(const AttackMsg& hit) {
  if (!mRecording) return;
  mData->hurts.push_back(std::make_shared<ReplayHurt>(ReplayHurt{
      hit.receiver, hit.sender, hit.damage, hit.atkType, mFixedUpdateCount, hit.buff_id}));
}

void PetReplayManager::AddStartBuff(int atkUid, int hurtUid, const std::string& buff_id) {
  if (!mRecording) return;
  // Damage is 0 here; the kind tells this entry from a blow.
  mData->hurts.push_back(std::make_shared<ReplayHurt>(
      ReplayHurt{hurtUid, atkUid, 0, int(RAtkSk::StartBuff), mFixedUpdateCount, buff_id}));
}

void PetReplayManager::AddEndBuff(int atkUid, int hurtUid, const std::string& buff_id) {
  if (!mRecording) return;
  mData->hurts.push_back(std::make_shared<ReplayHurt>(
      ReplayHurt{hurtUid, atkUid, 0, int(RAtkSk::EndBuff), mFixedUpdateCount, buff_id}));
}

// The step count becomes the end of the battle, so it must be stored before the counter is reset.
// mData stays, and Logs can still be called afterwards.
void PetReplayManager::EndRecord() {
  if (!mRecording) return;
  mData->battleEndTime = mFixedUpdateCount;
  if (bSaveToLocal) {
    Files::write(Files::data() + "/" + cReplayLog, ZVSnsProxy::jsonEncode(Logs()));
  }
  mRecording = false;
  mFixedUpdateCount = 0;
}

std::shared_ptr<JsonMap> PetReplayManager::Logs() {
  if (!mData) return nullptr;
  const JsonValue log = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mData);
  // The JSON is built first, so the returned log is complete even when the lists are emptied. A
  // second call would then find them empty, and that includes the call EndRecord makes when it
  // saves to a file.
  if (bClearCmds) {
    mData->cmds.clear();
    mData->atkUids.clear();
    mData->defUids.clear();
    mData->hurts.clear();
  }
  return std::make_shared<JsonMap>(*log.map());
}

// The list of commands is declared with the base class, so a plain decode could not know which
// fields to read. This reader looks at rType first and then decodes the same record as the
// matching class: rType 10 yields an RCmdMoveTo with tox and toz. It must be registered before the
// log is decoded.
void PetReplayManager::RegisterCmdParser() {
  const auto read = [](const Type&, const JsonValue& record) {
    const Type* const kind = record.map() ? classOf(recordOf<RCmdType>(record)->rType) : nullptr;
    return kind ? VqJson::JsonDataReflector::Instance()->getObjectFromJsonData(*kind, record)
                : Value();
  };
  VqJson::JsonDataReflector::Instance()->RegisterCustomParser(typeOf<ReplayData>(),
                                                              {Owner::always(), read});
}

// Returns true once the fade to the replay has been started, and false if the text or the present
// scene does not allow it. A log that fails the later checks has already replaced mData.
bool PetReplayManager::StartJsonReplay(const std::string& text) {
  if (text.empty() || text.size() > longestLog) return false;
  if (!QELCamera::ActiveScene<BuildSceneManager>()) return false;  // only from the home base
  RegisterCmdParser();
  mData = recordOf<PetPvpReplayLogData>(ZVSnsProxy::jsonDecode(text));
  if (!mData) mData = std::make_shared<PetPvpReplayLogData>();
  // FixedUpdate and the end time below use the entries without a null check, so unreadable
  // commands must go now.
  std::erase(mData->cmds, nullptr);
  mData->atkUids.clear();
  mData->defUids.clear();
  mData->hurts.clear();
  if (!mData->attacks || !mData->defenses) return false;
  if (mData->battleEndTime < 1) {
    if (mData->cmds.empty()) return false;
    // A log without an end gets one 100 steps after its last command: 900 gives 1000. The limit of
    // 1 << 24 keeps the addition from overflowing on a huge stamp.
    mData->battleEndTime = std::min(mData->cmds.back()->releaseTime, 1 << 24) + 100;
  }
  const auto begin = [this] {
    // The line-ups go in before LateOnCreate, because the replay scene takes its pets from
    // battleData when it places them.
    takeLineUps(*mData);
    QuvGameManager::instance()->BuildToPetReplay();
    QELCamera::ActiveScene()->LateOnCreate();
    SnsGameManager::instance()->isLock = false;
    QuvGameManager::instance()->ReplayUI->StartPetReplay();
  };
  CloudFadeUI::instance()->FadeIn();
  // The switch waits for the end of the fade, so the change of scene happens behind the clouds.
  CloudFadeUI::instance()->animEndDelegate = {Owner::always(), begin};
  return true;
}

void PetReplayManager::StartLocalReplay() {
  // This has to come before the log is loaded, since PvpBattlePets drops entries above the limit
  // in force.
  PetManager::Instance()->EnterPvp();  // line-ups are as long as in duels
  const auto log = Files::read(Files::data() + "/" + cReplayLog);
  if (log && StartJsonReplay(*log)) return;
  showTip(Conf::LangMappingKeys::GetStringEx("There is no replay log!"));
}

// The replay scene calls this before it places its pets. Commands find pets by recorded uid, so
// numbering has to start afresh or they would reach the wrong pet or none.
void PetReplayManager::StartReplay() {
  mRecording = false;
  mFixedUpdateCount = mCmdCount = 0;
  mInReplaying = true;
  PetUidGenerator::Instance()->Reset();
  // A log without a total time leaves BattleTime as it was.
  if (mData && mData->total_battle_time > 0) {
    SnsGameManager::instance()->BattleTime = static_cast<float>(mData->total_battle_time);
  }
}

// The counter advances even when nothing plays, since recording uses it for its stamps. Past the
// end step nothing more is played. In the end step itself the battle is stopped once, and commands
// due by then are still played afterwards.
void PetReplayManager::FixedUpdate() {
  ++mFixedUpdateCount;
  if (!mInReplaying || !mData || mFixedUpdateCount > mData->battleEndTime) return;
  const auto& screen = QuvGameManager::instance()->ReplayUI;
  if (mFixedUpdateCount == mData->battleEndTime) {
    if (const auto field = QELCamera::ActiveScene<PetReplayScenemanager>()) field->StopBattle();
    if (screen) screen->EndPetReplay();
  }
  const int count = static_cast<int>(mData->cmds.size());
  // Several commands may fall in one step: with stamps 5, 5 and 7, step 5 plays two and the third
  // waits. The order of the list is kept, so a command never overtakes an earlier one.
  while (mCmdCount < count && mData->cmds[mCmdCount]->releaseTime <= mFixedUpdateCount) {
    play(mData->cmds[mCmdCount++]);
  }
  // 64 bits keep the product below from overflowing. With 20 ms per step and 150 steps left, the
  // screen gets 3 seconds. The time left uses the recorded step length, the time elapsed that of
  // this device.
  const std::int64_t left = mData->battleEndTime - mFixedUpdateCount;
  if (screen) {
    screen->UpdatePetReplay(static_cast<int>(mData->fixedDeltaTime * left / 1000),
                            num::toInt(Clock::stepTime() * float(mFixedUpdateCount)));
  }
}

// The old pets are cleared before new line-ups are built. LateOnCreate then leads to the scene's
// Begin, whose StartReplay sets the step and the next command back to 0.
void PetReplayManager::ReplayAgain() {
  const auto field = QELCamera::ActiveScene<PetReplayScenemanager>();
  if (!field) return;
  field->Clear();
  takeLineUps(*mData);
  field->LateOnCreate();
  SnsGameManager::instance()->isLock = false;
}

// The log is kept, so BattleVsNames still answers after the replay.
void PetReplayManager::EndReplay() {
  mRecording = mInReplaying = false;
  mFixedUpdateCount = 0;
}

}  // namespace QelPet

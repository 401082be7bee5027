// Recorder and player of battles. Both count fixed steps: the recorder stamps every unit and event
// with its step, the player brings them back at theirs. What they work on is the BattleData; how it
// travels is the business of SaveBattleLogEvent and GetBattleLogEvent.
#pragma once

#include "core/json/JsonValue.h"
#include "engine/object/Component.h"

class BattleData;
class QELObject;
struct RecordData;
struct RecordEvent;
namespace QelPet {
struct PetSkillTargetData;
struct RCmdSkillDamage;
struct RCmdSkillOver;
struct RCmdUseSkill;
struct ReplayData;
class UIQelPet;
}  // namespace QelPet

class ReplayManager : public Component {
 public:
  // Applies one kind of event, with a place of its own in the list.
  struct ReplayModeCmd {
    int replayEventNo = 0;

    virtual ~ReplayModeCmd() = default;
    void Reset() { replayEventNo = 0; }
    virtual void Exe(int step, BattleData& battleData, int delay) = 0;
    DESCRIBED(ReplayModeCmd)
  };
  struct PetMoveToPosCmd : ReplayManager::ReplayModeCmd {
    void Exe(int step, BattleData& battleData, int delay) override;
    DESCRIBED(PetMoveToPosCmd)
  };
  struct HeroSkillCmd : ReplayManager::ReplayModeCmd {
    void Exe(int step, BattleData& battleData, int delay) override;
    DESCRIBED(HeroSkillCmd)
  };

  // Written into every record.
  static constexpr const char* cReplayVer = "100";
  static constexpr int sUsedSearchPos = 1;
  // A unit whose recorded target changes again within fewer steps plans its path at once.
  static constexpr int MaxTolerateFrame = 5;

  static Ref<ReplayManager> instance();

  bool isRecording = false, isReplay = false;
  bool hasRcEvents = false;   // objects follow the record instead of choosing targets
  bool hasSearchPos = false;  // the record tells where units stood when they searched

  // For the replay screen.
  Action replayStart, replayComplete;
  Delegate<void(int endTime, int releasedArmy)> replayUpdate;  // seconds left, units created

  // Recording. Outside of it what is recorded is ignored.
  void StartRecord();
  void EndRecord();
  bool IsRecording() const { return isRecording; }
  int fixedUpdateCount() const { return mFixedUpdateCount; }
  void SetRecordData(const RecordData& data);
  void SetRecordEvent(const std::shared_ptr<RecordEvent>& evt);
  void SetRecordDeadEvent(QELObject* obj, int sender);
  void SetDeadData(QELObject* obj);  // for the tombstones; also while nothing is recorded
  void SetMoveToPosRecordEvent(int sender, int cell);
  void AddHeroOrder(int hero, Vec3 place);
  void AddHeroSkillRecord(int sender, int tgtUid, const std::vector<int>& hits);
  std::shared_ptr<QelPet::RCmdUseSkill> AddUseSkillRecord(QelPet::UIQelPet* pet);
  std::shared_ptr<QelPet::RCmdSkillDamage> AddSkillDamageRecord(
      QelPet::UIQelPet* pet,
      const std::vector<std::shared_ptr<QelPet::PetSkillTargetData>>& targets);
  std::shared_ptr<QelPet::RCmdSkillOver> AddSkillOverRecord(QelPet::UIQelPet* pet);
  std::vector<std::shared_ptr<QelPet::ReplayData>>& PetCmds();
  void SetBattleResult(int star, int damageRatio);

  // Playing.
  // Units come at the same place within a step as they did: the attacker's with the scene's step,
  // those that buildings and heroes of the defender call after this manager's.
  void CreateRecordedUnits(bool attackers);
  void GiveOrders();  // the attacker's to his heroes and pets, with the scene's step
  void StartReplay();
  void EndReplay();
  void OnClickReplayReturn();
  int ReplayServerTime() const;     // in a battle and its replay, that of the battle
  int NewReplayServerTime() const;  // the same whenever there is a record; else -1
  std::string CurReplayVer() const;
  void ReplayPetUseSkill(const std::shared_ptr<QelPet::ReplayData>& cmd);
  void ReplayPetSkillDamage(const std::shared_ptr<QelPet::ReplayData>& cmd);
  void StartPetSkillReplay() { mCmdCount = 0; }
  void EndPetSkillReplay() { mCmdCount = 0; }

  // With the blessings of the recorded battle.
  int AddBlessingAttack(QELObject* obj, int attack);
  int AddBlessingHP(QELObject* obj, int hp);
  int AddBlessingAnti(QELObject* obj, int type, int targetId);

  // Makes the event that a map describes; none when its type is unknown.
  static Value DeserializeCustomRecordEvent(const Type& type, const JsonValue& json);

  void onWake() override;
  void onStep() override;

 private:
  template <class Command>
  std::shared_ptr<Command> Stamped(const std::shared_ptr<Command>& command);  // and recorded
  void PlayStep();
  void PlayEvents();
  void PlayPetCmds();

  int mFixedUpdateCount = 0;
  int mReplayFrameCountTotal = 0;  // the last step of the replay
  int currentRecordNo = 0;         // the next unit to create
  int heroOrderNo = 0;             // the next order to a hero
  // The next event to look at, for each kind.
  int replayRenameUidEventNo = 0, replayDestroyEventNo = 0, replayAttackModeEventNo = 0;
  int replayTargetEventNo = 0, replayMultiTargesEventNo = 0, replayCustomStateEventNo = 0;
  int replayTargetDelay = 1;  // steps by which most kinds come later than recorded
  std::shared_ptr<BattleData> ptrBattleData;
  int mCmdCount = 0;  // the next pet command
  std::shared_ptr<PetMoveToPosCmd> mPetMoveCmd;
  std::shared_ptr<HeroSkillCmd> mHSkCmd;
  DESCRIBED(ReplayManager)
};

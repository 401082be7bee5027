// Records a battle between pets step by step, and plays records. While one plays, pets make no
// choices of their own.
#pragma once

#include "core/json/JsonValue.h"

class QELObject;
struct AttackMsg;

namespace QelPet {
class UIQelPet;
struct PetData;
struct PetPvpReplayLogData;
struct PetSkillTargetData;
struct PlayerPetPvpData;
struct RCmdSkillDamage;
struct ReplayData;
}  // namespace QelPet

namespace QelPet {

class PetReplayManager {
 public:
  static constexpr const char* cReplayLog = "petreplaylog.txt";

  static PetReplayManager* Instance();
  bool InReplaying() const { return mInReplaying; }
  int FixedUpdateCount() const { return mFixedUpdateCount; }
  std::string CurReplayVer() const;
  std::string BattleVsNames() const;

  void StartRecord(int totalBattleTime);
  void SetBattlePets(const std::shared_ptr<PlayerPetPvpData>& atks,
                     const std::shared_ptr<PlayerPetPvpData>& defs);
  void AddReplayUid(PetData* pet);
  void AddMoveToRecord(UIQelPet* pet, Vec3 position);
  void AddStandbyToBattleRecord(UIQelPet* pet);
  void AddChangeTargetRecord(UIQelPet* pet, QELObject* target);
  std::shared_ptr<ReplayData> AddUseSkillRecord(UIQelPet* pet);
  std::shared_ptr<RCmdSkillDamage> AddSkillDamageRecord(
      UIQelPet* pet, const std::vector<std::shared_ptr<PetSkillTargetData>>& targets);
  std::shared_ptr<ReplayData> AddSkillOverRecord(UIQelPet* pet);
  void AddDeadRecord(UIQelPet* pet);
  void AddHurtData(const AttackMsg& hit);
  void AddStartBuff(int atkUid, int hurtUid, const std::string& buff_id);
  void AddEndBuff(int atkUid, int hurtUid, const std::string& buff_id);
  void EndRecord();
  std::shared_ptr<JsonMap> Logs();

  void RegisterCmdParser();
  bool StartJsonReplay(const std::string& text);
  void StartLocalReplay();
  void StartReplay();
  void FixedUpdate();  // the scene calls it first in each step
  void ReplayAgain();
  void EndReplay();

 private:
  bool mRecording = false, mInReplaying = false;
  int mFixedUpdateCount = 0;
  int mCmdCount = 0;  // the next command to play
  std::shared_ptr<PetPvpReplayLogData> mData;
  bool bSaveToLocal = false;  // for the hub's replay button
  bool bClearCmds = false;
  DESCRIBED(PetReplayManager)
};

}  // namespace QelPet

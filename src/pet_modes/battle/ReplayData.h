// The commands in the record of a battle between pets.
#pragma once

class QELObject;

namespace QelPet {
class UIQelPet;
struct PetSkillTargetData;
}  // namespace QelPet

namespace QelPet {

// These numbers are stored in logs as rType, so changing one makes existing logs unreadable or
// gives them another meaning.
enum class RCmdSk : int {
  None = -1,
  Init = 0,
  MoveTo = 10,
  StandbyToBattle = 20,
  ChangeTarget = 30,
  UseSkill = 40,
  SkillStart = 49,
  SkillDamage = 50,
  SkillOver = 51,
  Dead = 60
};

// Playback tells commands apart by dynamic cast, which needs the virtual destructor or another
// virtual member here.
struct ReplayData {
  int releaseTime = 0;  // the step
  int recvUid = 0;      // whom it is for
  int rType = -1;       // RCmdSk

  explicit ReplayData(RCmdSk kind = RCmdSk::None);  // at the recorder's present step
  virtual ~ReplayData() = default;
  DESCRIBED(ReplayData)
};

struct RCmdInit : ReplayData {
  int emode = 0;

  RCmdInit() : ReplayData(RCmdSk::Init) {}
  DESCRIBED(RCmdInit)
};

struct RCmdMoveTo : ReplayData {
  // Used for both writing and reading: another value would misplace the pets of logs already
  // stored.
  static constexpr float cFloat2IntScale = 1000;

  int tox = 0, toz = 0;  // thousandths

  RCmdMoveTo() : ReplayData(RCmdSk::MoveTo) {}
  // 1250 gives 1.25.
  float WorldX() const { return float(tox) / cFloat2IntScale; }
  float WorldZ() const { return float(toz) / cFloat2IntScale; }
  DESCRIBED(RCmdMoveTo)
};

struct RCmdStandbyToBattle : ReplayData {
  int eMode = 0;  // the place that it takes

  RCmdStandbyToBattle() : ReplayData(RCmdSk::StandbyToBattle) {}
  DESCRIBED(RCmdStandbyToBattle)
};

struct RCmdChangeTarget : ReplayData {
  int tgtUid = 0;

  RCmdChangeTarget() : ReplayData(RCmdSk::ChangeTarget) {}
  DESCRIBED(RCmdChangeTarget)
};

struct RCmdUseSkill : ReplayData {
  int tgtUid = 0;
  // Stays -1 unless set; AddUseSkillRecord leaves it so.
  int customUid = -1;  // whom the player picked

  RCmdUseSkill() : ReplayData(RCmdSk::UseSkill) {}
  DESCRIBED(RCmdUseSkill)
};

// Holds a single target, and SetTargets replaces it, whereas RCmdSkillDamage collects a list.
struct RCmdSkillStart : ReplayData {
  int position = 0;
  std::shared_ptr<PetSkillTargetData> tgtData;

  RCmdSkillStart() : ReplayData(RCmdSk::SkillStart) {}
  void SetTargets(const std::shared_ptr<PetSkillTargetData>& target) { tgtData = target; }
  DESCRIBED(RCmdSkillStart)
};

struct RCmdSkillDamage : ReplayData {
  int position = 0;
  std::vector<std::shared_ptr<PetSkillTargetData>> tgts;

  RCmdSkillDamage() : ReplayData(RCmdSk::SkillDamage) {}
  void SetTargets(const std::vector<std::shared_ptr<PetSkillTargetData>>& targets);
  DESCRIBED(RCmdSkillDamage)
};

struct RCmdSkillOver : ReplayData {
  int position = 0;
  int tgtUid = 0;
  // The pet's present and previous state when the command was made, as NewCmd reads them.
  int curState = 0, lastState = 0;

  RCmdSkillOver() : ReplayData(RCmdSk::SkillOver) {}
  static std::shared_ptr<RCmdSkillOver> NewCmd(UIQelPet* pet);
  Ref<QELObject> Tgt();
  void SetTarget(QELObject* target);

 private:
  // Not among the described fields, so it is not stored; after loading, Tgt finds the object again
  // from tgtUid.
  Ref<QELObject> mTgt;
  DESCRIBED(RCmdSkillOver)
};

// Needs no fields of its own, since recvUid already names the pet that died.
struct RCmdDead : ReplayData {
  RCmdDead() : ReplayData(RCmdSk::Dead) {}
  DESCRIBED(RCmdDead)
};

// Read first, to know which of them follows.
struct RCmdType {
  // A record without a number stays at -1, for which classOf has no class.
  int rType = -1;
  DESCRIBED(RCmdType)
};

}  // namespace QelPet

// The buffs that lie on one unit.
#pragma once

namespace Conf {
struct BattleBuffConf;
}  // namespace Conf

namespace QuvData {
struct BattleBuffData;
}  // namespace QuvData

namespace QelPet {

struct RuntimeBufData {
  using Buff = std::shared_ptr<QuvData::BattleBuffData>;

  static std::shared_ptr<RuntimeBufData> NewInstance();
  static std::shared_ptr<RuntimeBufData> NewInstance(const Action& onInterrupt);

  void AddBattleBuff(const Buff& buff, int uid);
  void ClearOppoBuffs(const Buff& buff, int uid);  // those that the new one drives away
  void ClearOppoBuffs(const Conf::BattleBuffConf& row, int probability, int uid);
  void ClearOppoBuffs(const std::string& buffId, int probability, int uid);
  Buff GetBattleBuff(const std::string& id) const;
  Buff ClearBattleBuff(const std::string& id);
  void ClearAllBattleBuffs();
  void ClearFinishedBuffs();
  void FixedUpdateBattleBuffs();

  bool IsStealth() const;
  bool HasBlockAttack() const;
  bool HasBlockSkill() const;
  bool HasBlockSkillCd() const;

  void SetInterruptCallback(const Action& callback) { mInterruptDlg = callback; }
  void SetInterruptSkills(const std::string& text);
  bool IsInterruptSkill(const std::string& id) const;

 private:
  std::shared_ptr<std::vector<Buff>> mBuffs;  // none while there are none
  Action mInterruptDlg;
  std::vector<std::string> mInterruptIds;
  DESCRIBED(RuntimeBufData)
};

}  // namespace QelPet

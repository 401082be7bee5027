// A skill of a pet: its table row, and below it one class for each skill that says what it does. A
// skill strikes in two steps, so that replays can repeat the second: it picks its targets and rolls
// the dice, then it acts on them.
#pragma once

#include "config/core/ISerialConf.h"

class QELObject;
enum QELObjectID : int;

namespace Conf {
struct RangeDataConf;
struct RangeIdConf;
}  // namespace Conf

namespace QelPet {
struct PetData;
struct PetItem;
struct PetSkillTargetData;
struct RCmdSkillDamage;
}  // namespace QelPet

namespace QuvData {
struct BattleBuffData;
}  // namespace QuvData

namespace Conf {

struct PetSkillConf : ISerialConf {
  using Targets = std::vector<std::shared_ptr<QelPet::PetSkillTargetData>>;

  std::string name;
  int is_boss = -1;
  std::string skill_id;
  std::string cls_type;
  float boss_interrupt_cd = 0;  // a boss starts so many seconds short of ready
  std::string desc;
  std::string oppo_tgt_rates;      // by kind of target: percent that it resists
  std::string crit_tgt_durations;  // by kind of target: percent of the duration
  float interval = 0;              // seconds, as all times
  float recoveryCd = 0;
  float delay = 0;
  float duration = 0;
  std::string ui_atk_val;
  float first_duration = 0;  // so long the defenders wait with it
  int attackValue = 0;
  int skill_atk = 0;
  int aoe_skill_atk = 0;
  float skill_interval = 0;
  int skill_times = 0;
  std::string interrupt_skills;

  const Type* GetUpConfType() const override { return nullptr; }
  virtual bool CanTriggerSkillEx(QelPet::PetData* /*pet*/) { return true; }  // by itself
  virtual bool CanUseSkillEx(QelPet::PetData* /*pet*/) { return true; }
  virtual void OnSkillStart(QelPet::PetData* /*pet*/) {}
  virtual void OnSkillDamage(QelPet::PetData* /*pet*/) {}
  virtual void OnSkillDamageTargets(QelPet::PetData* /*pet*/, QelPet::RCmdSkillDamage* /*cmd*/) {}
  // Shown in windows; negative: nothing.
  virtual int CustomSkillDamage(const QelPet::PetItem& /*pet*/) const { return -1; }
  virtual int CustomUpSkillDamage(const QelPet::PetItem& /*pet*/) const { return -1; }
  virtual float CustomSkillDuration(const QelPet::PetItem& /*pet*/) const { return -1; }
  virtual float CustomUpSkillDuration(const QelPet::PetItem& /*pet*/) const { return -1; }

  const std::shared_ptr<RangeDataConf>& OppoTgtRates();
  const std::shared_ptr<RangeDataConf>& CritTgtDurations();
  static std::shared_ptr<RangeIdConf> GetIdConf(const RangeDataConf* table, QELObjectID id);
  std::shared_ptr<RangeIdConf> GetOppoRateConf(QELObjectID id);
  std::shared_ptr<RangeIdConf> GetCritDurationConf(QELObjectID id);

 protected:
  Targets GetListBySkillTarget(QelPet::PetData* pet, QELObject* object, bool roll);
  Targets GetListBySkillTargets(QelPet::PetData* pet, const std::vector<Ref<QELObject>>& objects,
                                bool roll);
  std::vector<Ref<QELObject>> AttackTargets(QelPet::PetData* pet, float range);
  std::vector<Ref<QELObject>> AttackTargetsByTarget(QelPet::PetData* pet, float range);
  void RemovedOppos(std::vector<Ref<QELObject>>& objects, QelPet::PetData* pet);
  bool IsInSkillRange(QelPet::PetData* pet);
  static void AnswerTap(const QelPet::PetData& pet, const std::string& reason);
  bool IsValidTarget(QelPet::PetData* pet);
  void AddInterruptBuff(QELObject* object, QelPet::PetData* pet);
  void AddInterruptBuffToRaidBoss(QelPet::PetData* pet);

  static std::shared_ptr<QelPet::RCmdSkillDamage> RecordOf(QelPet::PetData* pet,
                                                           const Targets& targets);
  void Strike(QelPet::PetData* pet, const Targets& targets);
  void Hurt(QelPet::PetData* pet, QELObject& target, int damage) const;
  void KillPets(QelPet::PetData* pet, const std::vector<Ref<QELObject>>& objects);
  bool Resists(const QELObject& target, int roll);
  float BuffLength() const { return skill_interval * float(skill_times); }
  static bool InBossMode();
  static bool IsHurtBelow(QelPet::PetData* pet, int percent);
  template <class Buff>
  std::shared_ptr<Buff> NewBuff(QelPet::PetData* pet, QELObject* target, const std::string& id,
                                float seconds) {
    const auto buff = std::make_shared<Buff>();
    Prepare(*buff, pet, target, id, seconds);
    return buff;
  }

 private:
  void Prepare(QuvData::BattleBuffData& buff, QelPet::PetData* pet, QELObject* target,
               const std::string& id, float seconds);

  std::shared_ptr<RangeDataConf> mOppoTgtRates, mCritTgtDurations;
  DESCRIBED(PetSkillConf)
};

}  // namespace Conf

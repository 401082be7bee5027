// How pets dominate each other, what their magics do, and what they regain by attacking.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct JobRepressConf;
struct MagRepressConf;
struct RepressLevelConf;
enum class PetProfessionType : int;

struct AttackExtraUpConf {
  int level = 0;
  int hp_self_val = 0, hp_other_val = 0;            // hit points for itself, and for the others
  float cd_self_val = 0, cd_other_val = 0;          // seconds less until the next skill, likewise
  int hp_self_val_boss = 0, hp_other_val_boss = 0;  // against bosses
  float hero_attack_interval = 0;                   // beside a hero

  int AtkHpVal() const;  // its own value, or else that for the others
  float AtkCdVal() const;
  DESCRIBED(AttackExtraUpConf)
};

struct AttackExtraConf {
  std::string pet_id;
  Rows<AttackExtraUpConf> upgrade_cfgs;

  std::shared_ptr<AttackExtraUpConf> GetUpConf(int level) const;  // or else the first one
  DESCRIBED(AttackExtraConf)
};

class PetRepressConfManager : public BaseConf<PetRepressConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_client_pet_lvrepress-cnf_client_pet_jobrepress-cnf_client_pet_magrepress-"
      "cnf_client_pet_attack_extras";

  Rows<RepressLevelConf> cnf_client_pet_lvrepress;
  Rows<JobRepressConf> cnf_client_pet_jobrepress;
  Rows<MagRepressConf> cnf_client_pet_magrepress;
  Rows<AttackExtraConf> cnf_client_pet_attack_extras;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<RepressLevelConf> GetRepressConf(int repress_lv);  // of the level difference
  // 1 when the sender dominates, -1 when the receiver does.
  int GetJobRepressLevel(PetProfessionType sender, PetProfessionType recver);
  int GetJobRepressRate(int jLv);  // in percent
  Rows<MagRepressConf> Magics(const std::string& pet_id);
  std::shared_ptr<MagRepressConf> GetMagRerepessConf(const std::string& pet_id,
                                                     const std::string& magic_id);
  std::shared_ptr<AttackExtraConf> GetAttackExtraConf(const std::string& pet_id);

 private:
  DESCRIBED(PetRepressConfManager)
};

}  // namespace Conf

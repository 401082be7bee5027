// Some buildings add to the attack of others against certain troops. The sum is flat, not a share.
#pragma once

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct AdditionBuildConf {
  QELObjectID build_type = ID_None;  // who attacks
  int attack = 0;
  DESCRIBED(AdditionBuildConf)
};

struct AdditionAttackConf {
  std::vector<AdditionBuildConf> buildCfgs;
  std::vector<QELObjectID> armies;  // against whom

  int GetAttack(QELObjectID attacker, QELObjectID target) const;
  const AdditionBuildConf* GetBuildConf(QELObjectID attacker) const;
  DESCRIBED(AdditionAttackConf)
};

struct DefenseAdditionUpConf {
  int build_level = 0;
  // Lists of object ids, of values in the same order, and of object ids again.
  std::string benefit_builds, benefit_attacks, anti_armies;

  const AdditionAttackConf& AtkConf() const;
  int GetAdditionAttack(QELObjectID attacker, QELObjectID target) const {
    return AtkConf().GetAttack(attacker, target);
  }

 private:
  Parsed<AdditionAttackConf> mAtkConf;
  DESCRIBED(DefenseAdditionUpConf)
};

struct DefenseAdditionConf {
  QELObjectID build_type = ID_None;  // who gives
  Rows<DefenseAdditionUpConf> upgrade_cfgs;

  std::shared_ptr<DefenseAdditionUpConf> UpConf(int level) const;  // or else the first row
  DESCRIBED(DefenseAdditionConf)
};

}  // namespace Conf

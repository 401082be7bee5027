#include "config/buildings/DefenseAdditionConf.h"

namespace Conf {

DESCRIBE(AdditionBuildConf) { FIELDS(build_type, attack); }

DESCRIBE(AdditionAttackConf) { FIELDS(buildCfgs, armies); }

int AdditionAttackConf::GetAttack(QELObjectID /*attacker*/, QELObjectID /*target*/) const {
  NOT_BUILT();
}

const AdditionBuildConf* AdditionAttackConf::GetBuildConf(QELObjectID /*attacker*/) const {
  NOT_BUILT();
}

DESCRIBE(DefenseAdditionUpConf) {
  FIELDS(build_level, benefit_builds, benefit_attacks, anti_armies);
}

const AdditionAttackConf& DefenseAdditionUpConf::AtkConf() const { NOT_BUILT(); }

DESCRIBE(DefenseAdditionConf) { FIELDS(build_type, upgrade_cfgs); }

std::shared_ptr<DefenseAdditionUpConf> DefenseAdditionConf::UpConf(int /*level*/) const {
  NOT_BUILT();
}

}  // namespace Conf

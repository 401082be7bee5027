#include "config/buildings/DefenseItemBombConf.h"

namespace Conf {

DESCRIBE(DefenseItemBombUpConf) {
  FIELDS(level, attack_val, blast_val, attack_range, extra_tgts, extra_atk_vals, extra_blast_vals);
}

int DefenseItemBombUpConf::GetAttackVal(QELObjectID /*target*/) const { NOT_BUILT(); }

int DefenseItemBombUpConf::GetBlastVal(QELObjectID /*target*/) const { NOT_BUILT(); }

DESCRIBE(DefenseItemBombConf) {
  FIELDS(item_code, equip_ids, once_only, effective_time, repair_type, repair_cost, sell_type,
         sell_cost, upgrade_cfgs);
}

bool DefenseItemBombConf::CanEquip(QELObjectID /*building*/) const { NOT_BUILT(); }

std::shared_ptr<DefenseItemBombUpConf> DefenseItemBombConf::UpConf(int /*level*/) const {
  NOT_BUILT();
}

}  // namespace Conf

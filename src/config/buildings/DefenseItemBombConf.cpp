/*
 * Answers what a bomb does to a target at a given level and on which buildings it can be mounted.
 * UpConf chooses the level's row, whose getters combine general values with exceptions for single
 * targets. The exceptions and the mountable ids are kept as text and parsed when a getter asks for
 * them.
 */
#include "config/buildings/DefenseItemBombConf.h"

#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(DefenseItemBombUpConf) {
  FIELDS(level, attack_val, blast_val, attack_range, extra_tgts, extra_atk_vals, extra_blast_vals);
}

const std::vector<QELObjectID>& DefenseItemBombUpConf::ExtraTgts() const {
  return mExtraTgts.get([this] { return BuildingConf::SplitIds(extra_tgts); });
}

// The target's place in ExtraTgts selects the value, so both lists must keep the same order;
// attack_val is passed as the general value.
int DefenseItemBombUpConf::GetAttackVal(QELObjectID target) const {
  const auto& values = mExtraAtkVals.get([this] { return text::splitInts(extra_atk_vals); });
  return valueAt(ExtraTgts(), target, values, attack_val);
}

// Works like GetAttackVal and shares its target list, but has its own values and blast_val.
int DefenseItemBombUpConf::GetBlastVal(QELObjectID target) const {
  const auto& values = mExtraBlastVals.get([this] { return text::splitInts(extra_blast_vals); });
  return valueAt(ExtraTgts(), target, values, blast_val);
}

DESCRIBE(DefenseItemBombConf) {
  FIELDS(item_code, equip_ids, once_only, effective_time, repair_type, repair_cost, sell_type,
         sell_cost, upgrade_cfgs);
}

bool DefenseItemBombConf::CanEquip(QELObjectID building) const {
  const auto& ids = mEquipIds.get([this] { return BuildingConf::SplitIds(equip_ids); });
  return std::ranges::count(ids, building) > 0;
}

std::shared_ptr<DefenseItemBombUpConf> DefenseItemBombConf::UpConf(int level) const {
  return RowOrFirst(upgrade_cfgs, &DefenseItemBombUpConf::level, level);
}

}  // namespace Conf

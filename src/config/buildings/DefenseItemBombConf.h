// Bombs that are mounted on defences.
#pragma once

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

namespace Conf {

struct DefenseItemBombUpConf {
  int level = 0;
  int attack_val = 0, blast_val = 0;
  float attack_range = 0;
  // Targets with values of their own: object ids, then the values in the same order.
  std::string extra_tgts, extra_atk_vals, extra_blast_vals;

  int GetAttackVal(QELObjectID target) const;
  int GetBlastVal(QELObjectID target) const;

 private:
  const std::vector<QELObjectID>& ExtraTgts() const;

  Parsed<std::vector<QELObjectID>> mExtraTgts;
  Parsed<std::vector<int>> mExtraAtkVals, mExtraBlastVals;
  DESCRIBED(DefenseItemBombUpConf)
};

struct DefenseItemBombConf {
  std::string item_code;
  std::string equip_ids;  // what it can be mounted on
  int once_only = 0;
  int effective_time = 0;
  Resource repair_type = RESOURCE_Gold;
  int repair_cost = 0;
  Resource sell_type = RESOURCE_Gold;
  int sell_cost = 0;
  Rows<DefenseItemBombUpConf> upgrade_cfgs;

  bool CanEquip(QELObjectID building) const;
  std::shared_ptr<DefenseItemBombUpConf> UpConf(int level) const;  // or else the first row

 private:
  Parsed<std::vector<QELObjectID>> mEquipIds;
  DESCRIBED(DefenseItemBombConf)
};

}  // namespace Conf

// One wave of troops that a castle on a challenge's map sends out.
#pragma once

#include "config/core/Rows.h"

namespace ZVTools {
struct DungeonWaveData;
}

namespace Conf {

struct DungeonArmyCellConf {
  std::string map_id;
  int order = 0;  // which castle
  int wave = 0;   // for readers of the table: waves come in its order
  int star = 0;
  int army_id_1 = 0, army_lv_1 = 0, army_num_1 = 0;
  int army_id_2 = 0, army_lv_2 = 0, army_num_2 = 0;
  int army_id_3 = 0, army_lv_3 = 0, army_num_3 = 0;

  const std::shared_ptr<ZVTools::DungeonWaveData>& Data() const;  // none without a first troop

 private:
  Parsed<std::shared_ptr<ZVTools::DungeonWaveData>> mData;
  DESCRIBED(DungeonArmyCellConf)
};

}  // namespace Conf

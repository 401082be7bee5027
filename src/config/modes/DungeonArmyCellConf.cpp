#include "config/modes/DungeonArmyCellConf.h"

namespace Conf {

DESCRIBE(DungeonArmyCellConf) {
  FIELDS(map_id, order, wave, star, army_id_1, army_lv_1, army_num_1, army_id_2, army_lv_2,
         army_num_2, army_id_3, army_lv_3, army_num_3);
}

const std::shared_ptr<ZVTools::DungeonWaveData>& DungeonArmyCellConf::Data() const { NOT_BUILT(); }

}  // namespace Conf

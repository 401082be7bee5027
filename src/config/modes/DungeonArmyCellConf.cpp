/*
 * Turns the flat columns of a row into a DungeonWaveData with one to three armies. The result is
 * held by mData, so the returned reference is good as long as the row is.
 */
#include "config/modes/DungeonArmyCellConf.h"

#include "battle/defences/DungeonCastleData.h"
#include "battle/units/ArmyData.h"

namespace Conf {

DESCRIBE(DungeonArmyCellConf) {
  FIELDS(map_id, order, wave, star, army_id_1, army_lv_1, army_num_1, army_id_2, army_lv_2,
         army_num_2, army_id_3, army_lv_3, army_num_3);
}

const std::shared_ptr<ZVTools::DungeonWaveData>& DungeonArmyCellConf::Data() const {
  return mData.get([this]() -> std::shared_ptr<ZVTools::DungeonWaveData> {
    // An id of 0 or less marks an empty slot.
    if (army_id_1 <= 0) return nullptr;
    const auto wave = std::make_shared<ZVTools::DungeonWaveData>();
    wave->star = star;
    const auto add = [&wave](int id, int level, int count) {
      const auto army = std::make_shared<ArmyData>();
      army->avatar_id = id;
      army->level = level;
      army->num(count);
      wave->solider_list.push_back(army);
    };
    add(army_id_1, army_lv_1, army_num_1);
    // The first empty slot ends the wave: with the ids 5, 0 and 7, only the first army is sent.
    if (army_id_2 <= 0) return wave;
    add(army_id_2, army_lv_2, army_num_2);
    if (army_id_3 > 0) add(army_id_3, army_lv_3, army_num_3);
    return wave;
  });
}

}  // namespace Conf

/*
 * Lists the fields of the base records by name for reflection: EWarBattleData adds three to those
 * it inherits, while EWarNewMapData has no base and lists them all.
 */
#include "alliance/war/EWarMapData.h"

namespace EWarData {

DESCRIBE(EWarMapData) {
  FIELDS(code, nickname, exp, achieve_point, map, castle_soldiers, hero_list, bless);
}

DESCRIBE(EWarBattleData, EWarMapData) { FIELDS(battle_id, my_reward, my_castle_soldiers); }

DESCRIBE(EWarNewMapData) {
  FIELDS(code, nickname, exp, achieve_point, map, castle_soldiers, hero_list, bless, member_data,
         my_left_attacks);
}

}  // namespace EWarData

/*
 * Registers the fields of the badge records by name; there is no logic here.
 */
#include "alliance/war_results/FlagRewards.h"

namespace EWarData {

DESCRIBE(FlagRewards, Gof::ASubject) {
  FIELDS(index, union_id, name, flag, can_reward, gold, rewards);
}

DESCRIBE(BadgeData) { FIELDS(code, bagde_list, first_reward); }

}  // namespace EWarData

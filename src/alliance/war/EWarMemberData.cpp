/*
 * Describes the records of a war house for reflection, and counts and merges the troops in it.
 */
#include "alliance/war/EWarMemberData.h"

#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/objects/QELObjectID.h"

namespace EWarData {

DESCRIBE(EWarArmy, ReinforceArmy) { FIELDS(vol); }

std::shared_ptr<ValueMap> EWarArmy::Map() const {
  return VqJson::JsonDataReflector::Instance()
      ->getJsonDataFromObject(*this)
      .as<std::shared_ptr<ValueMap>>();
}

DESCRIBE(EWarReward) { FIELDS(gold, oil, iron, gem); }

DESCRIBE(EWarMemberData, Gof::ASubject) {
  FIELDS(nickname, level, avatar, avatar_frame, uid, castle_soldiers, index, left_attacks, town,
         attack_rate, total_vol, can_attack, lost_star, star_mult, exp_level, win_reward,
         best_be_atk_index, best_be_atk_name, best_be_atk_battle_id);
}

// Sums number times housing space: 4 troops of space 5 and 10 of space 1 use 30. A kind without a
// configuration row adds nothing.
int EWarMemberData::SoldierCapacity() const {
  int used = 0;
  for (const auto& troops : castle_soldiers) {
    const auto row = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(troops->avatar_id));
    if (row) used += troops->num * row->housingSpace;
  }
  return used;
}

// Kind and level together identify an entry. Its number is replaced, not added to: 5 held and 3
// fresh leave 3. Held entries that the list does not name stay, and a new entry is shared with the
// caller's list.
void EWarMemberData::CopyCastleSoldiers(const std::vector<std::shared_ptr<EWarArmy>>& soldiers) {
  for (const auto& fresh : soldiers) {
    bool known = false;
    for (const auto& held : castle_soldiers) {
      if (held->avatar_id != fresh->avatar_id || held->level != fresh->level) continue;
      held->num = fresh->num;
      known = true;
    }
    if (!known) castle_soldiers.push_back(fresh);
  }
  // Comes after the merge, so an update with number 0 is how an entry gets removed.
  std::erase_if(castle_soldiers, [](const auto& troops) { return troops->num < 1; });
}

}  // namespace EWarData

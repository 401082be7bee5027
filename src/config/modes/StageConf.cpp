/*
 * Tells which units a challenge admits, whether that limit binds, and whether the player has
 * finished a stage. The hero lookup and the limit test both work on the ids that AvailableArmies
 * splits out of armyLimit.
 */
#include "config/modes/StageConf.h"

#include "config/buildings/BuildingConf.h"
#include "core/json/ServerNameAttribute.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerManager.h"
#include "modes/campaign/SinglePlayData.h"

namespace Conf {

DESCRIBE_ENUM(DungeonSK) { MEMBERS(None, Single, Empire, Skin); }

DESCRIBE(ChallengeConf) {
  FIELDS(level, category, challenge_name, is_extra, challenge_id, unlock_stage, pre_challenge_id,
         map_id, townLimit, levelLimit, armyLimit, reward_type, reward_num, difficulty, stage_id,
         obstacle_rate, req_item_code, req_item_level);
  MARK(pre_challenge_id, VqJson::IgnoreNullAttribute{"na"});
}

const std::vector<QELObjectID>& ChallengeConf::AvailableArmies() const {
  return mAvailableArmies.get([this] {
    std::vector<QELObjectID> ids = BuildingConf::SplitIds(armyLimit);
    // ID_None entries are dropped, so a text of nothing but those counts as no limit in
    // IsLimitedArmy.
    std::erase(ids, ID_None);
    return ids;
  });
}

int ChallengeConf::AvailableHero() const {
  for (QELObjectID id : AvailableArmies()) {
    if (isHero(id)) return id;
  }
  return -1;
}

bool ChallengeConf::IsLimitedArmy() const {
  // Ids alone do not bind: a Single challenge below or beside Hero difficulty yields false even
  // with a filled list.
  return !AvailableArmies().empty() &&
         (difficulty == LevelSaveData_Difficulty::Hero || category == DungeonSK::Skin);
}

DESCRIBE(StageConf) {
  FIELDS(name, category, unlock_hero, hero_icon, pre_stage_id, stage_id, stage_idx, challenges,
         ui_x, ui_y);
  MARK(pre_stage_id, VqJson::IgnoreNullAttribute{"na"});
}

std::shared_ptr<ChallengeConf> StageConf::GetChallengeConf(const std::string& challenge_id) const {
  return FirstRow(challenges, &ChallengeConf::challenge_id, challenge_id);
}

bool StageConf::IsComplete() const {
  const std::shared_ptr<SinglePlayData>& played = PlayerManager::instance()->singleData;
  // A stage without challenges counts as complete, since all_of holds for an empty range.
  return std::ranges::all_of(challenges, [&](const std::shared_ptr<ChallengeConf>& challenge) {
    return played && played->GetStar(challenge->challenge_id) >= 1;
  });
}

void StageConf::SortChallenges() { SortByLevel(challenges); }

}  // namespace Conf

#include "config/modes/StageConf.h"

namespace Conf {

DESCRIBE_ENUM(DungeonSK) { MEMBERS(None, Single, Empire, Skin); }

DESCRIBE(ChallengeConf) {
  FIELDS(level, category, challenge_name, is_extra, challenge_id, unlock_stage, pre_challenge_id,
         map_id, townLimit, levelLimit, armyLimit, reward_type, reward_num, difficulty, stage_id,
         obstacle_rate, req_item_code, req_item_level);
}

const std::vector<QELObjectID>& ChallengeConf::AvailableArmies() const { NOT_BUILT(); }

int ChallengeConf::AvailableHero() const { NOT_BUILT(); }

bool ChallengeConf::IsLimitedArmy() const { NOT_BUILT(); }

DESCRIBE(StageConf) {
  FIELDS(name, category, unlock_hero, hero_icon, pre_stage_id, stage_id, stage_idx, challenges,
         ui_x, ui_y);
}

std::shared_ptr<ChallengeConf> StageConf::GetChallengeConf(
    const std::string& /*challenge_id*/) const {
  NOT_BUILT();
}

bool StageConf::IsComplete() const { NOT_BUILT(); }

void StageConf::SortChallenges() { NOT_BUILT(); }

}  // namespace Conf

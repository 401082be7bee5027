#include "heroes/data/PlayerDataExtra.h"

namespace QuvData {

DESCRIBE_ENUM(EmFollowKey) { MEMBERS(None, Master, Follow); }

DESCRIBE(FollowHeroData) { FIELDS(master_hero_id, follow_hero_id); }

DESCRIBE(IFindFollowHero) {}

DESCRIBE(PlayerDataExtra, IFindFollowHero) { FIELDS(smithing_item_list, follow_hero_list); }

std::shared_ptr<FollowHeroData> PlayerDataExtra::GetFollowData(EmFollowKey /*key*/,
                                                               int /*heroId*/) const {
  NOT_BUILT();
}

void PlayerDataExtra::SetFollowHeroRelationships(
    const std::vector<std::shared_ptr<HeroData>>& /*heroes*/) {
  NOT_BUILT();
}

}  // namespace QuvData

/*
 * Finds the pair of master and follower in which a hero stands, and gives heroes access to that
 * lookup.
 */
#include "heroes/data/PlayerDataExtra.h"

#include "config/core/Rows.h"
#include "heroes/data/HeroData.h"

namespace QuvData {

DESCRIBE_ENUM(EmFollowKey) { MEMBERS(None, Master, Follow); }

DESCRIBE(FollowHeroData) { FIELDS(master_hero_id, follow_hero_id); }

DESCRIBE(IFindFollowHero) {}

DESCRIBE(PlayerDataExtra, IFindFollowHero) { FIELDS(smithing_item_list, follow_hero_list); }

std::shared_ptr<FollowHeroData> PlayerDataExtra::GetFollowData(EmFollowKey key, int heroId) const {
  if (!follow_hero_list || key == EmFollowKey::None) return nullptr;
  // The key picks the column to compare. For a pair of master 7 and follower 9, Master with 7 and
  // Follow with 9 both find it.
  return Conf::FirstRow(*follow_hero_list,
                        key == EmFollowKey::Follow ? &FollowHeroData::follow_hero_id
                                                   : &FollowHeroData::master_hero_id,
                        heroId);
}

void PlayerDataExtra::SetFollowHeroRelationships(
    const std::vector<std::shared_ptr<HeroData>>& heroes) {
  // shared_from_this() needs this object to be owned by a shared_ptr already; otherwise it throws.
  for (const std::shared_ptr<HeroData>& hero : heroes) hero->SetIFindFollowHero(shared_from_this());
}

}  // namespace QuvData

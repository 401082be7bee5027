// Which hero follows which, and the levels of smithed items: what the server sends beside the
// player's own record. Both sides of a battle have one.
#pragma once

struct HeroData;
namespace Inv {
struct SmithData;
}

namespace QuvData {

enum class EmFollowKey : int { None = 0, Master = 1, Follow = 2 };  // by which hero to look

struct FollowHeroData {
  int master_hero_id = 0;
  int follow_hero_id = 0;
  DESCRIBED(FollowHeroData)
};

struct IFindFollowHero {
  virtual ~IFindFollowHero() = default;
  virtual std::shared_ptr<FollowHeroData> GetFollowData(EmFollowKey key, int heroId) const = 0;
  DESCRIBED(IFindFollowHero)
};

struct PlayerDataExtra : IFindFollowHero, std::enable_shared_from_this<PlayerDataExtra> {
  std::shared_ptr<std::vector<std::shared_ptr<Inv::SmithData>>> smithing_item_list;
  std::shared_ptr<std::vector<std::shared_ptr<FollowHeroData>>> follow_hero_list;

  std::shared_ptr<FollowHeroData> GetFollowData(EmFollowKey key, int heroId) const override;
  void SetFollowHeroRelationships(const std::vector<std::shared_ptr<HeroData>>& heroes);
  DESCRIBED(PlayerDataExtra)
};

}  // namespace QuvData

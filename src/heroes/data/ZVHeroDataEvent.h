// Turns the souls of a hero into the hero, or into its next star.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

struct HeroData;
namespace Inv {
struct HeroSoul;
struct Item;
}  // namespace Inv

namespace QuvData {

struct ServerHeroSoulData : BaseServerData {
  using SoulList = std::vector<std::shared_ptr<Inv::HeroSoul>>;

  std::shared_ptr<HeroData> hero;
  std::vector<std::shared_ptr<Inv::Item>> used_items;
  SoulList hero_soul_list;                      // changed or gained
  std::shared_ptr<SoulList> ui_hero_soul_list;  // to be shown as ready for use
  ServerResData res;

  // Those, or else copies of what was gained, each with the number gained.
  SoulList UiHeroSouls() const;
  DESCRIBED(ServerHeroSoulData)
};

class ZVHeroDataEvent : public ZVSnsEvent {
 public:
  void SetData(int heroId, const std::vector<std::shared_ptr<Inv::Item>>& usedItems);
  const std::shared_ptr<ServerHeroSoulData>& Data();

 private:
  std::shared_ptr<ServerHeroSoulData> mData;
  DESCRIBED(ZVHeroDataEvent)
};

class ZVHeroCompoundEvent : public ZVHeroDataEvent {
 private:
  static constexpr const char* api_name = "hero.compound";
  DESCRIBED(ZVHeroCompoundEvent)
};

class ZVHeroUpgradeStarEvent : public ZVHeroDataEvent {
 private:
  static constexpr const char* api_name = "hero.upgradeStar";
  DESCRIBED(ZVHeroUpgradeStarEvent)
};

}  // namespace QuvData

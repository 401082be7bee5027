// Souls, which turn into heroes, and the stars that heroes rise by.
#pragma once

#include "config/core/BaseConf.h"
#include "inventory/items/ItemConfig.h"

enum QELObjectID : int;

namespace Conf {

struct HeroSoulConf : ItemConfig {
  std::string submark;
  int hero_id = 0;
  int ui_shop_scale = 0;  // of its card, in percent; 0 leaves the size
  int required_player_level = 0;

  const Type* ItemType() const override;
  DESCRIBED(HeroSoulConf)
};

// What a hero gains by a star, and the items that it costs.
struct HeroStarUpConf {
  int level = 0;
  int max_level = 0;
  int extra_hp = 0, extra_atk = 0;
  std::string item_code_1;  // the hero's souls
  int item_stack_1 = 0;
  std::string item_code_2;
  int item_stack_2 = 0;
  std::string item_code_3;
  int item_stack_3 = 0;
  std::string item_code_4;
  int item_stack_4 = 0;
  std::string item_code_5;
  int item_stack_5 = 0;
  std::string item_code_6;
  int item_stack_6 = 0;
  DESCRIBED(HeroStarUpConf)
};

struct HeroStarConf {
  int hero_id = 0;
  int max_level = 0;
  Rows<HeroStarUpConf> upgrade_cfgs;

  std::shared_ptr<HeroStarUpConf> GetUpConf(int star) const;
  DESCRIBED(HeroStarConf)
};

struct HeroCompoundConf {
  int hero_id = 0;
  std::string hero_soul_id;
  int hero_soul_stack = 0;  // so many souls make the hero
  int decompounds_stack = 0;
  int summon_price = 0;
  std::string require_challenge_id;
  DESCRIBED(HeroCompoundConf)
};

class HeroItemConfManager : public BaseConf<HeroItemConfManager> {
 public:
  static constexpr const char* CFG_KEY =
      "cnf_item_hero_soul-cnf_hero_enhance_star-cnf_hero_compounds";

  Rows<HeroSoulConf> cnf_item_hero_soul;
  Rows<HeroStarConf> cnf_hero_enhance_star;
  Rows<HeroCompoundConf> cnf_hero_compounds;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<HeroSoulConf> GetConf(const std::string& item_code);
  std::shared_ptr<HeroStarConf> GetStarConf(int iid);
  std::shared_ptr<HeroCompoundConf> GetCompoundConf(QELObjectID hid);
  std::vector<std::string> GetUnlockHeroSouls(int player_level);  // item codes

 private:
  DESCRIBED(HeroItemConfManager)
};

}  // namespace Conf

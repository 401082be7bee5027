// Rows of hero skins and of what belongs to them: souls, which compound into a skin, and books,
// which turn one skin into another. cSkinType tells them apart.
#pragma once

#include "config/items/EquipmentConf.h"

namespace Conf {

// A level of a skin, with what the next one costs and what the skin gives when it is broken down.
struct SkinLevelConf {
  int level = 0;
  int atk_val = 0, hp_val = 0;
  float speed_val = 0;
  std::string up_item_code_1;
  int up_item_stack_1 = 0, up_item_level_1 = 0;
  std::string up_item_code_2;
  int up_item_stack_2 = 0, up_item_level_2 = 0;
  Resource up_res_type_1{};
  int up_res_num_1 = 0;
  Resource up_res_type_2{};
  int up_res_num_2 = 0;
  int enhance_rate = 0;  // in hundredths of a percent
  int add_exp = 0;       // for the skin that consumes this one
  int upgrade_exp = 0;
  Resource broken_res_type_1{};
  int broken_res_num_1 = 0;
  Resource broken_res_type_2{};
  int broken_res_num_2 = 0;

  const Rows<RequiredConfig>& UpRequiredItems() const;
  std::vector<ResConfig> UpRequiredReses() const;
  const std::vector<Resouce_BreakdownConfig>& BrokenReses() const;
  bool IsItemUpRequired(const std::string& item_code, int itemLevel) const;

 private:
  Parsed<Rows<RequiredConfig>> mUpRequiredItems;
  Parsed<std::vector<Resouce_BreakdownConfig>> mBrokenReses;
  DESCRIBED(SkinLevelConf)
};

struct SkinConf : EquipmentConf {
  int skin_type = 0;  // QuvData::cSkinType
  std::string atlasName, ename;
  std::string heroes;  // object ids: the main hero, then the others
  int max_level = 0;
  Rows<SkinLevelConf> upLevels;
  std::string refine_item_code;
  int refine_level = 0;
  // Of souls.
  std::string tgt_skin_id;
  std::string required_skin_id;
  int required_skin_stack = 0;  // so many make the skin
  // Of books: the skin they make, the one they take, and their price.
  std::string tgt_item_code;
  std::string req_item_code;
  int req_item_level = 0;
  Resource req_res_type_1{};
  int req_res_num_1 = 0;
  Resource req_res_type_2{};
  int req_res_num_2 = 0;

  const Type* ItemType() const override;
  std::vector<Inv::Item_Benefit> CalculateBenefits(int level) const override;
  const std::vector<BenefitConfig>& Enhance_cfgs() const override;
  QELObjectID MainHero() override;
  std::vector<QELObjectID> ParseHeroes() override;                      // sets `hero` too
  virtual std::vector<std::string> GetSacrificeItems(int level) const;  // item codes

  std::shared_ptr<SkinLevelConf> GetLevelConf(int level) const;  // or else the last one
  std::vector<ResConfig> IntegratedReses() const;
  DESCRIBED(SkinConf)
};

// Shares that a refine would keep. No table has them.
struct SkinRefineConf {
  int retain_atk = 0, retain_hp = 0, retain_armor = 0;
  DESCRIBED(SkinRefineConf)
};

}  // namespace Conf

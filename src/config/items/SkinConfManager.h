// Hero skins and the effects they show.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ItemEffectConf;
struct ItemEffectUpgradeConf;
struct SkinConf;
struct SkinLevelConf;

class SkinConfManager : public BaseConf<SkinConfManager> {
 public:
  // Two table names joined by a hyphen. ParseServerConf asks for each by the same name, so they
  // must change together.
  static constexpr const char* CFG_KEY = "cnf_item_skins-cnf_client_skin_effects";

  Rows<SkinConf> cnf_item_skins;
  Rows<ItemEffectConf> cnf_client_skin_effects;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<SkinConf> GetConf(const std::string& item_code);
  // Null for an unknown skin; a level without a row gets the last one.
  std::shared_ptr<SkinLevelConf> GetSkinLevelConf(const std::string& item_code, int level);
  std::shared_ptr<ItemEffectConf> GetEffectConf(const std::string& item_code);
  std::shared_ptr<ItemEffectUpgradeConf> GetEffectUpgradeConf(const std::string& item_code,
                                                              int level);

 private:
  // Sets `hero` in each skin, so that the field is filled without a call to MainHero.
  void ParseSkinEquipHeroes();
  DESCRIBED(SkinConfManager)
};

}  // namespace Conf

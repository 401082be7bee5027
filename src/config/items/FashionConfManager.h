// Other looks for heroes: textures that take the place of their own.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct FashionUpConf {
  int fashion_index = 0;
  std::string material_name_1, texture_name_1;
  std::string material_name_2, texture_name_2;
  std::string material_name_3, texture_name_3;
  std::string material_name_4, texture_name_4;
  std::string material_name_5, texture_name_5;

  std::string GetTextureName(const std::string& materialName) const;  // empty: keep its own
  DESCRIBED(FashionUpConf)
};

struct FashionConf {
  QELObjectID hero_id = ID_None;
  Rows<FashionUpConf> upgrade_cfgs;

  std::shared_ptr<FashionUpConf> GetUpConf(int fashionIndex) const;  // or else the first one
  DESCRIBED(FashionConf)
};

class FashionConfManager : public BaseConf<FashionConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_hero_fashions";

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<FashionConf> GetConf(int hero_id);
  std::shared_ptr<FashionUpConf> GetFashionUp(int hero_id, int fashionIndex);

 private:
  Rows<FashionConf> cnf_hero_fashions;
  DESCRIBED(FashionConfManager)
};

}  // namespace Conf

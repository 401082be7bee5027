#include "config/items/FashionConfManager.h"

namespace Conf {

DESCRIBE(FashionUpConf) {
  FIELDS(fashion_index, material_name_1, texture_name_1, material_name_2, texture_name_2,
         material_name_3, texture_name_3, material_name_4, texture_name_4, material_name_5,
         texture_name_5);
}

std::string FashionUpConf::GetTextureName(const std::string& /*materialName*/) const {
  NOT_BUILT();
}

DESCRIBE(FashionConf) { FIELDS(hero_id, upgrade_cfgs); }

std::shared_ptr<FashionUpConf> FashionConf::GetUpConf(int /*fashionIndex*/) const { NOT_BUILT(); }

DESCRIBE(FashionConfManager, Conf::AConf) {}

void FashionConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<FashionConf> FashionConfManager::GetConf(int /*hero_id*/) { NOT_BUILT(); }

std::shared_ptr<FashionUpConf> FashionConfManager::GetFashionUp(int /*hero_id*/,
                                                                int /*fashionIndex*/) {
  NOT_BUILT();
}

}  // namespace Conf

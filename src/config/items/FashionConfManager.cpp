/*
 * Finds the textures that another look of a hero puts in place of its own. ParseServerConf fills
 * cnf_hero_fashions, grouped by hero_id, with the looks of a hero in upgrade_cfgs. GetFashionUp
 * goes from the hero to the look, and GetTextureName from a material to its texture.
 */
#include "config/items/FashionConfManager.h"

namespace Conf {

DESCRIBE(FashionUpConf) {
  FIELDS(fashion_index, material_name_1, texture_name_1, material_name_2, texture_name_2,
         material_name_3, texture_name_3, material_name_4, texture_name_4, material_name_5,
         texture_name_5);
}

std::string FashionUpConf::GetTextureName(const std::string& materialName) const {
  // Pairs of references, so that a lookup copies none of the ten names.
  const std::pair<const std::string&, const std::string&> pairs[] = {
      {material_name_1, texture_name_1},
      {material_name_2, texture_name_2},
      {material_name_3, texture_name_3},
      {material_name_4, texture_name_4},
      {material_name_5, texture_name_5}};
  // The first slot with that material wins if two slots name the same one.
  for (const auto& [material, texture] : pairs) {
    if (material == materialName) return texture;
  }
  return "";
}

DESCRIBE(FashionConf) { FIELDS(hero_id, upgrade_cfgs); }

std::shared_ptr<FashionUpConf> FashionConf::GetUpConf(int fashionIndex) const {
  return RowOrFirst(upgrade_cfgs, &FashionUpConf::fashion_index, fashionIndex);
}

DESCRIBE(FashionConfManager, Conf::AConf) {}

void FashionConfManager::ParseServerConf(const std::string& bts) {
  CopyCombatDataToConfList<FashionUpConf>(cnf_hero_fashions, DecodeRows(bts), {"hero_id"},
                                          &FashionConfManager::CheckEnumKeyVal);
}

std::shared_ptr<FashionConf> FashionConfManager::GetConf(int hero_id) {
  return Find<&FashionConf::hero_id>(cnf_hero_fashions, hero_id);
}

// An unknown hero gives null, but an unknown index falls back to the hero's first look, so a
// result doesn't prove that the index exists.
std::shared_ptr<FashionUpConf> FashionConfManager::GetFashionUp(int hero_id, int fashionIndex) {
  const std::shared_ptr<FashionConf> hero = GetConf(hero_id);
  return hero ? hero->GetUpConf(fashionIndex) : nullptr;
}

}  // namespace Conf

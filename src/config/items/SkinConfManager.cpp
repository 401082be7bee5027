/*
 * Reads hero skins and their effects from one set of tables and finds them by item code, then by
 * level. The main heroes are parsed last, because that pass runs over the merged skins.
 */
#include "config/items/SkinConfManager.h"

#include "config/core/TableFile.h"
#include "config/items/ItemEffectConf.h"
#include "config/items/SkinConf.h"

namespace Conf {

DESCRIBE(SkinConfManager, Conf::AConf) { FIELDS(cnf_item_skins, cnf_client_skin_effects); }

void SkinConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  // Rows that share an item_code are merged into one skin, with SkinLevelConf for what differs by
  // level.
  MergeRowsIfThere<SkinLevelConf>(tables, "cnf_item_skins", cnf_item_skins, {"item_code"});
  MergeRowsIfThere<ItemEffectUpgradeConf>(tables, "cnf_client_skin_effects",
                                          cnf_client_skin_effects, {"item_code"});
  ParseSkinEquipHeroes();
}

std::shared_ptr<SkinConf> SkinConfManager::GetConf(const std::string& item_code) {
  return Find<&SkinConf::item_code>(cnf_item_skins, item_code);
}

std::shared_ptr<SkinLevelConf> SkinConfManager::GetSkinLevelConf(const std::string& item_code,
                                                                 int level) {
  const std::shared_ptr<SkinConf> skin = GetConf(item_code);
  return skin ? skin->GetLevelConf(level) : nullptr;
}

std::shared_ptr<ItemEffectConf> SkinConfManager::GetEffectConf(const std::string& item_code) {
  return Find<&ItemEffectConf::item_code>(cnf_client_skin_effects, item_code);
}

std::shared_ptr<ItemEffectUpgradeConf> SkinConfManager::GetEffectUpgradeConf(
    const std::string& item_code, int level) {
  const std::shared_ptr<ItemEffectConf> conf = GetEffectConf(item_code);
  // This is also null when the level lies below every effect's, whereas GetSkinLevelConf falls
  // back to the last row.
  return conf ? conf->UpConf(level) : nullptr;
}

void SkinConfManager::ParseSkinEquipHeroes() {
  // The call is made for its side effect, setting `hero`; the other heroes it returns are dropped.
  for (const std::shared_ptr<SkinConf>& skin : cnf_item_skins) skin->ParseHeroes();
}

}  // namespace Conf

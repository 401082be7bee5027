/*
 * Ties a soul to its config row, found by item_code, and builds from it the text that tells its
 * exp.
 */
#include "pets/collection/PetSoul.h"

#include "config/pets/PetItemConfManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetItemConf.h"

namespace QelPet {

DESCRIBE(PetCoin, Inv::Item) {}

DESCRIBE(PetSoul, Inv::Item) {}

std::shared_ptr<ItemConfig> PetSoul::ItCf() const {
  // Kept after the first success; a failed lookup is tried again next time.
  if (!mSoulCfg) mSoulCfg = Conf::PetItemConfManager::Instance()->GetSoulConf(item_code);
  return mSoulCfg;
}

std::string PetSoul::PropertyDesc(const std::string& spProp, const std::string& spLine) const {
  // Without a fitting row the text shows 0.
  const auto row = std::dynamic_pointer_cast<PetSoulConf>(ItCf());
  return spLine + Conf::LangMappingKeys::Pet_Item_Exp_Name() + spProp +
         std::to_string(row ? row->exp : 0);
}

}  // namespace QelPet

/*
 * Lists the fields of the pet, soul and coin rows by name and pairs each ItemConfig row with the
 * type of its item. ItemType() is virtual, so code that holds a plain ItemConfig still learns
 * whether the row stands for a PetCoin, a PetItem or a PetSoul.
 */
#include "pets/collection/PetItemConf.h"

#include "pets/collection/PetItem.h"
#include "pets/collection/PetSoul.h"

namespace QelPet {

DESCRIBE(CsvPetItem) {
  FIELDS(name, pet_id, alias_name, quality, background, sprite, max_stack, marquee, desc, level,
         enhance_res, enhance_num);
}

DESCRIBE(CsvPetSoul) {
  FIELDS(name, pet_id, item_code, quality, background, sprite, max_stack, marquee, desc, level,
         enhance_res, enhance_num);
}

// A coin row adds no fields of its own to those of ItemConfig.
DESCRIBE(PetCoinConf, ItemConfig) {}

const Type* PetCoinConf::ItemType() const { return &typeOf<PetCoin>(); }

DESCRIBE(PetItemConf, ItemConfig) { FIELDS(alias_name, display_order, pet_id, moshen_sprite); }

const Type* PetItemConf::ItemType() const { return &typeOf<PetItem>(); }

DESCRIBE(PetItemUpgradeConf) { FIELDS(level, enhance_res, enhance_num); }

DESCRIBE(PetSoulConf, ItemConfig) {
  FIELDS(pet_id, soul_type, soul_sprite, exp, fill_type, fill_amount);
}

const Type* PetSoulConf::ItemType() const { return &typeOf<PetSoul>(); }

DESCRIBE_ENUM(PetSoulConf::SoulSk) { MEMBERS(None, Chip, Essence, Manna, Holy); }

}  // namespace QelPet

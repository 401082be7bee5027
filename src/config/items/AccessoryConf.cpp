/*
 * Describes the accessory rows and ties each category's row class to the inventory type that its
 * ItemType returns. The category is described once, on AccessoryConf, and of the derived classes
 * only BuildAccTimeConf adds fields. ItemConfManager::ReadAccessories splits the table by category
 * and reads each part into one of these classes.
 */
#include "config/items/AccessoryConf.h"

#include "inventory/items/Consumable.h"

namespace Conf {

DESCRIBE_ENUM(AccessorySK) { MEMBERS(None, Fast, Recruit, Empire, Hero, WallRune, DefenseItem); }

DESCRIBE(AccessoryConf, ItemConfig) { FIELDS(category); }

DESCRIBE(BuildAccTimeConf, AccessoryConf) { FIELDS(time, icontext); }

const Type* BuildAccTimeConf::ItemType() const { return &typeOf<Inv::BuildAccTime>(); }

DESCRIBE(RecruitConf, AccessoryConf) {}

const Type* RecruitConf::ItemType() const { return &typeOf<Inv::Recruit>(); }

DESCRIBE(EmpireConf, AccessoryConf) {}

const Type* EmpireConf::ItemType() const { return &typeOf<Inv::Empire>(); }

DESCRIBE(HeroMedicationConf, AccessoryConf) {}

const Type* HeroMedicationConf::ItemType() const { return &typeOf<Inv::HeroMedication>(); }

DESCRIBE(WallRuneAcconf, AccessoryConf) {}

const Type* WallRuneAcconf::ItemType() const { return &typeOf<Inv::WallRuneAcc>(); }

DESCRIBE(DefenseItemConf, AccessoryConf) {}

const Type* DefenseItemConf::ItemType() const { return &typeOf<Inv::DefenseItem>(); }

}  // namespace Conf

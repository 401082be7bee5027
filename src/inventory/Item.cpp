/*
 * Lists the data at the root of the bag types. Item carries its guid, code, level, place, position
 * and stack counts, and the types derived from it list only what they add. Benefit pairs an
 * attribute with four values, and Item_CType tells moved from placed.
 */
#include "inventory/Item.h"

namespace Inv {

// Item::Benefit is an alias for Item_Benefit, so the description belongs to that type, which is
// defined outside Item.
DESCRIBE(Item::Benefit) { FIELDS(att, bsVal, upVal, extraVal, smVal); }

// Keep these in step with the enum in Item.h, where None is 0, Moved is 1 and Placed is 2.
DESCRIBE_ENUM(Item_CType) { MEMBERS(None, Moved, Placed); }

// There are no fields to list; deriving from ISacrifice tells something about a type but gives it
// no data.
DESCRIBE(ISacrifice) {}

// Fields listed here are shared by all item kinds, so a field that only some kinds need belongs in
// their own description, as display_code does in Equipment.
DESCRIBE(Item) { FIELDS(item_guid, item_code, level, place, position, stack, add_stack); }

bool Item::IsValid() const { NOT_BUILT(); }

void Item::CopyProperties(const Item& /*cIt*/) { NOT_BUILT(); }

Item::BenefitList Item::LegacyBenefits() const { NOT_BUILT(); }

std::shared_ptr<ItemConfig> Item::ItCf() const { NOT_BUILT(); }

// Shares its name with the getter above. Only the getter is const, so this overload can't be
// called on a const Item.
void Item::ItCf(const std::shared_ptr<ItemConfig>& /*row*/) { NOT_BUILT(); }

bool Item::CanEnhanced() const { NOT_BUILT(); }

bool Item::CanDecomposed() const { NOT_BUILT(); }

std::string Item::PropertyDesc(const std::string& /*spProp*/, const std::string& /*spLine*/) const {
  NOT_BUILT();
}

bool Item::HasItemCfx() const { NOT_BUILT(); }

bool Item::IsBeConsumed() const { NOT_BUILT(); }

bool Item::CanAddToBag() const { NOT_BUILT(); }

int Item::CalculatePlace() const { NOT_BUILT(); }

EConfig::Parts Item::EquipParts() const { NOT_BUILT(); }

int Item::EquipHeroId() const { NOT_BUILT(); }

bool Item::CanEquip() const { NOT_BUILT(); }

bool Item::IsHeroCanEquip(int /*hid*/) const { NOT_BUILT(); }

Item::BenefitList Item::CalculateBenefits() const { NOT_BUILT(); }

std::string Item::TgtHeroCode() const { NOT_BUILT(); }

Item::BenefitList Item::Benefits() const { NOT_BUILT(); }

std::shared_ptr<Item::Benefit> Item::FindBenefitByAtt(const BenefitList& /*srcLst*/,
                                                      EConfig::Attrs /*at*/) {
  NOT_BUILT();
}

void Item::AddSmBenefitToList(BenefitList& /*srcLst*/, EConfig::Attrs /*att*/, int /*aVal*/) {
  NOT_BUILT();
}

std::shared_ptr<SmithData> Item::SmData() const { NOT_BUILT(); }

int Item::SmLevel() const { NOT_BUILT(); }

bool Item::CanSmith() const { NOT_BUILT(); }

std::shared_ptr<HeroData> Item::HData() const { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& Item::Observer() { NOT_BUILT(); }

void Item::Notify() { NOT_BUILT(); }

void Item::NotifyDataChanged() { NOT_BUILT(); }

std::shared_ptr<Item> Item::Clone(const Item& /*srcIt*/) { NOT_BUILT(); }

}  // namespace Inv

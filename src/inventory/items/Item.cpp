/*
 * Holds what all items share: their table row, benefits, smithing, wearer and change notices.
 * Benefits takes its base values from one of two calculations, chosen by a setting, and then adds
 * what smithing gained. Smithing data and the hero are not stored in the item but asked from
 * finders, which have to be set first and are held weakly. Rows are cached, and lookups that fail
 * give null, an empty list or -1.
 */
#include "inventory/items/Item.h"

#include "config/core/GameplayConfManager.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "core/patterns/QelObserverProxy.h"
#include "game/player/IFindItemData.h"
#include "inventory/items/SmithData.h"

namespace Inv {

using Conf::GameplayConfManager;
using Conf::ItemConfManager;

DESCRIBE(Item::Benefit) { FIELDS(att, bsVal, upVal, extraVal, smVal); }

DESCRIBE_ENUM(Item_CType) { MEMBERS(None, Moved, Placed); }

DESCRIBE(ISacrifice) {}

DESCRIBE(Item) { FIELDS(item_guid, item_code, level, place, position, stack, add_stack); }

// Goes through the target's described fields and takes those that the source has under the same
// name. The row, the marks and the finders are not described, so the target keeps its own. The
// cast away from const is only for the reflection; the source is just read.
void Item::CopyProperties(const Item& cIt) {
  const Value::Instance from = Type::instance(typeOf<Item>(), const_cast<Item*>(&cIt));
  const Value::Instance to = Type::instance(typeOf<Item>(), this);
  for (const Field& field : to.type->fields) {
    const Kind kind = field.type->kind;
    const bool plain =
        kind == Kind::Int || kind == Kind::Text || kind == Kind::Bool || kind == Kind::Float;
    const Field* const source = plain ? from.type->field(field.name) : nullptr;
    // The types must match exactly, or the value would be written into a field of another type.
    if (source && source->type == field.type) field.set(to.pointer, source->get(from.pointer));
  }
}

// Each benefit is copied into an object of its own, so that callers can add extras and smithing
// without changing the source.
static Item::BenefitList shared(const std::vector<Item::Benefit>& benefits) {
  Item::BenefitList list;
  for (const Item::Benefit& one : benefits) list.push_back(std::make_shared<Item::Benefit>(one));
  return list;
}

Item::BenefitList Item::LegacyBenefits() const {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(ItCf());
  // Of the column alone, also where the row's class knows better.
  return row ? shared(row->EquipmentConf::CalculateBenefits(level)) : BenefitList();
}

// Only a row that was found is kept; a null one is looked up again. A cached row does not follow a
// changed item_code.
std::shared_ptr<ItemConfig> Item::ItCf() const {
  if (!mItCf) mItCf = ItemConfManager::Instance()->getItemConfig(item_code);
  return mItCf;
}

void Item::ItCf(const std::shared_ptr<ItemConfig>& row) { mItCf = row; }

std::string Item::PropertyDesc(const std::string& /*spProp*/, const std::string& /*spLine*/) const {
  return "";
}

// One level or any smithing data is enough to keep an item from being used up.
bool Item::IsBeConsumed() const { return level < 1 && !SmData(); }

EConfig::Parts Item::EquipParts() const {
  const auto row = ItCf();
  return row ? row->EquipParts() : EConfig::Parts::none;
}

Item::BenefitList Item::CalculateBenefits() const {
  const auto row = ItCf();
  return row ? shared(row->CalculateBenefits(level)) : BenefitList();
}

std::string Item::TgtHeroCode() const { return item_code; }

// The setting decides between the two virtual calculations, so a subclass can answer differently
// for each. Smithing is added after either of them, into smVal, which keeps it apart from the
// base, level and extra values.
Item::BenefitList Item::Benefits() const {
  const bool byRow =
      GameplayConfManager::Instance()->GetConfField(GameplayConfManager::cKeyUseCalcBenefits) >= 1;
  BenefitList list = byRow ? CalculateBenefits() : LegacyBenefits();
  if (const auto smithing = SmData()) {
    const BattleSmithData gained = smithing->CalculateSmithData();
    AddSmBenefitToList(list, EConfig::Attrs::hp, gained.hp);
    AddSmBenefitToList(list, EConfig::Attrs::hit, gained.damage);
    AddSmBenefitToList(list, EConfig::Attrs::defense, gained.armor);
  }
  return list;
}

// Gives the first match only, so a second entry for the same attribute would not be found.
std::shared_ptr<Item::Benefit> Item::FindBenefitByAtt(const BenefitList& srcLst,
                                                      EConfig::Attrs at) {
  const auto found = std::ranges::find(srcLst, at, [](const auto& one) { return one->att; });
  return found == srcLst.end() ? nullptr : *found;
}

// The new entry joins the list before it is returned, so what the caller writes into it shows up
// there.
std::shared_ptr<Item::Benefit> Item::BenefitOf(BenefitList& list, EConfig::Attrs att) {
  if (auto found = FindBenefitByAtt(list, att)) return found;
  return list.emplace_back(std::make_shared<Benefit>(Benefit{.att = att}));
}

// Gains below 1 add no entry, which keeps empty attributes out of the list. The value is set, not
// summed up: calling twice with 5 leaves 5.
void Item::AddSmBenefitToList(BenefitList& srcLst, EConfig::Attrs att, int aVal) {
  if (aVal >= 1) BenefitOf(srcLst, att)->smVal = aVal;
}

// Null when no finder was set, when its owner is gone, or when it knows no smithing for this guid.
// Data that is found gets its table row by item_code before anybody computes with it.
std::shared_ptr<SmithData> Item::SmData() const {
  const auto finder = mSmithFinder.lock();
  const auto found = finder ? finder->GetSmithData(item_guid) : nullptr;
  if (found) found->SetSmithConf(item_code);
  return found;
}

// -1 tells an item without smithing data from one whose level is 0.
int Item::SmLevel() const {
  const auto smithing = SmData();
  return smithing ? smithing->MaxLevel() : -1;
}

bool Item::CanSmith() const {
  return ItemConfManager::Instance()->GetSmithConf(item_code) != nullptr;
}

// The finder is asked only for an item in the hero's place, so one in the bag or the wallet has no
// wearer.
std::shared_ptr<HeroData> Item::HData() const {
  const auto finder = place == InTheHero ? mHeroFinder.lock() : nullptr;
  return finder ? finder->GetHeroData(item_guid) : nullptr;
}

// Made on first use, so Notify works before anybody has asked for the observer.
const std::shared_ptr<Gof::QelObserverProxy>& Item::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void Item::Notify() { Observer()->OnDataChanged(); }

void Item::NotifyDataChanged() { mDataChanged(*this); }

// The check comes first because the object is made by the type's name and handed out as an Item.
std::shared_ptr<Item> Item::NewInstance(const Type& type) {
  return type.is(typeOf<Item>()) ? makeNamed<Item>(type.name) : nullptr;
}

std::shared_ptr<Item> Item::Clone(const Item& srcIt) { return NewInstance(*typeOf(srcIt)); }

}  // namespace Inv

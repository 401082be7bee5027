/*
 * Fills one description block from an item, with an optional worn item to compare against. Refresh
 * sets what all items share, namely icon, name, colour and worn mark, then hands over to
 * RefreshSkin or RefreshEquipment by the item's type. Skins spread their values over separate
 * labels, while equipment gathers them into one text. Both helpers use whiteClr, so they must run
 * after Refresh has set it.
 */
#include "heroes/bag/UIItemDesc.h"

#include "config/items/CompoundsConf.h"
#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemAssets.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

// Lets callers write to every label without checking first, since a template may lack some of
// them.
static void write(const Ref<Label>& line, const std::string& text) {
  if (line) line->text(text);
}

namespace QuvUI {

DESCRIBE(UIItemDesc, Component) {
  PARTS(uiRef, txtName, txtClasses, txtCategory, txtEnhanceLv, txtArmed, txtDesc, txtHp, txtAtk,
        txtDefense, txtSpeed, txtRndHp, txtRndAtk, txtRndDefense, txtRndSpeed);
}

void UIItemDesc::Refresh(const std::shared_ptr<Inv::Item>& it,
                         const std::shared_ptr<Inv::Item>& armedIt) {
  // Visibility is settled before the early return, so a null item hides the block. In that case
  // Data() keeps returning the last item that was shown.
  node().active(it != nullptr);
  if (!it) return;
  mData = it;
  whiteClr = Color::white().hex();
  const std::shared_ptr<ItemConfig> row = it->ItCf();
  if (uiRef) {
    // The icon must hold the new item before refresh draws it.
    uiRef->itRef = it;
    uiRef->refresh(it->stack);  // without its number
  }
  std::string name = QELUtility::GetItemName(it.get());
  // A recipe also names what it makes, in the form "Recipe(Target)".
  if (const auto recipe = std::dynamic_pointer_cast<Conf::CompoundsConf>(row)) {
    name += "(" + QELUtility::GetItemName(recipe->target_item_code) + ")";
  }
  write(txtName, name);
  if (txtName && row) txtName->color = ItemAssets::Instance()->getQualityColor(*row);
  // These are emptied first because the block is reused and the branches below fill at most the
  // category. Without this, a skin shown after equipment would keep the old category.
  for (const Ref<Label>& line : {txtClasses, txtCategory, txtEnhanceLv}) write(line, "");
  if (const auto* const skin = dynamic_cast<const Inv::SkinData*>(it.get())) {
    RefreshSkin(*skin, armedIt.get());
  } else if (const auto* const equipment = dynamic_cast<const Inv::Equipment*>(it.get())) {
    RefreshEquipment(*equipment, armedIt.get());
  }
  if (txtArmed) txtArmed->node().active(it->place == Inv::Item::InTheHero);
}

void UIItemDesc::RefreshSkin(const Inv::SkinData& skin, const Inv::Item* armedIt) {
  struct Line {
    EConfig::Attrs attribute;
    // References to the component's own labels, so the table copies no Ref and must not outlive
    // this call.
    const Ref<Label>&base, &extra;
    int decimals;
  };
  // Ties each attribute to its plain and extra label. Only speed is shown with two decimals, the
  // others with none.
  const Line lines[] = {{EConfig::Attrs::hp, txtHp, txtRndHp, 0},
                        {EConfig::Attrs::hit, txtAtk, txtRndAtk, 0},
                        {EConfig::Attrs::defense, txtDefense, txtRndDefense, 0},
                        {EConfig::Attrs::speed, txtSpeed, txtRndSpeed, 2}};
  const std::string none = LangMappingKeys::EWAR_NONE();
  // Without a SkinConf row, values stays empty, so every line below reads as none and the
  // description is blank.
  const bool hasRow = std::dynamic_pointer_cast<Conf::SkinConf>(skin.ItCf()) != nullptr;
  QuvUIUtility::Benefits compared;
  if (armedIt) compared = armedIt->Benefits();
  std::vector<QuvUIUtility::CompValRef> values;
  if (hasRow) {
    values =
        QuvUIUtility::GetCompPropertyVals(skin.Benefits(), whiteClr, armedIt ? &compared : nullptr);
  }
  for (const Line& line : lines) {
    // Values are looked up by attribute, not by position, so their order does not matter and an
    // absent one writes the "none" text to both labels.
    const auto value = std::ranges::find(values, line.attribute, &QuvUIUtility::CompValRef::att);
    write(line.base, value == values.end() ? none : value->LegacyResult(line.decimals));
    write(line.extra, value == values.end() ? none : value->ExtraResult(line.decimals));
  }
  write(txtDesc, hasRow ? LangMappingKeys::GetString("WI_CanEquipHeroes") + "\n" +
                              QuvUIUtility::GetItemHeroNames(skin.TgtHeroCode())
                        : "");
}

void UIItemDesc::RefreshEquipment(const Inv::Equipment& item, const Inv::Item* armedIt) {
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(item.ItCf());
  // Leaves the category blank, as Refresh has already emptied it.
  if (!row) return;
  write(txtCategory, QuvUIUtility::GetCategoryName(static_cast<int>(row->part)));
  QuvUIUtility::Benefits compared;
  // A null pointer, not an empty set of benefits, tells the comparison below that nothing is worn.
  if (armedIt) compared = armedIt->Benefits();
  std::string lines;
  for (const QuvUIUtility::CompValRef& value :
       QuvUIUtility::GetCompProperties(item.Benefits(), whiteClr, armedIt ? &compared : nullptr)) {
    lines += text::format(
        "[{0}][{1}[-]:{2}\n",
        {whiteClr, QuvUIUtility::GetPropertyName(static_cast<int>(value.att)), value.result});
  }
  write(txtDesc, lines);
}

}  // namespace QuvUI

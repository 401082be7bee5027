/*
 * Shows what a VIP level's gift contains and fits the collider to the text. open does all the work
 * from the pack it is given and keeps no reference to it.
 */
#include "shop/vip/VipPackIntroPanel.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "shop/vip/VipPackPredefineData.h"

using Conf::LangMappingKeys;

DESCRIBE(VipPackIntroPanel, QuvUIBase) {
  PARTS(label_title, trans_iconParent, label_info, trans_collider);
}

void VipPackIntroPanel::open(int level, const VipSinglePackPredefine& pack) {
  static const std::map<Enum_Vip_Pack_ItemType, std::string> names{
      {Enum_Vip_Pack_ItemType::Diamond, "VIP_PACK_GEM"},
      {Enum_Vip_Pack_ItemType::Horn, "VIP_PACK_WHORN"},
      {Enum_Vip_Pack_ItemType::Gold, "VIP_PACK_GOLD"},
      {Enum_Vip_Pack_ItemType::Food, "VIP_PACK_FOOD"}};
  Open(true);
  std::string gifts;
  for (const VipSinglePackItem& gift : pack.list_price) {
    const auto name = names.find(gift.type);
    // A type without a name in the map is left out of the list.
    if (name == names.end()) continue;
    gifts += fmt::format("{} : {}\n\n", LangMappingKeys::GetString(name->second), gift.count);
  }
  label_title->text(text::replace(LangMappingKeys::VIP_PACK_LABEL(), "[x]", std::to_string(level)));
  label_info->text(gifts);
  // Measured only after the new text is set, or the box would fit the old one.
  const Vec2 size = label_info->printedSize();
  if (auto* const area = trans_collider->get<BoxCollider>()) {
    area->size = {size.x, size.y, 0};
    // The box extends right and down from the origin: a text of 200 by 100 gives the center (100,
    // -50).
    area->center = {size.x / 2, -size.y / 2, 0};
  }
}

void VipPackIntroPanel::close() { Close(false); }

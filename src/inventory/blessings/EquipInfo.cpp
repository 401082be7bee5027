/*
 * Fills two labels through one shared helper, a blessing for each; for a null blessing the text is
 * emptied, while the label keeps the colour it had before.
 */
#include "inventory/blessings/EquipInfo.h"

#include "engine/widgets/Label.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingUI.h"

DESCRIBE(EquipInfo, Component) { PARTS(TxtName, TxtLv); }

void EquipInfo::SetInfos(const BlessingItemData* first, const BlessingItemData* second) {
  const auto show = [](Label& label, const BlessingItemData* item) {
    label.text(item ? BlessingUI::GetBlessingLevelVal(*item) : "");
    if (item) label.color = BlessingUI::GetBlessingColor(item->quality);
  };
  show(*TxtName, first);
  show(*TxtLv, second);
}

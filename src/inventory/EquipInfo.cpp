/*
 * Fills two labels from two blessings, either of which may be null. Text and colour both come from
 * BlessingUI, the colour by the quality of the blessing.
 */
#include "inventory/EquipInfo.h"

#include "engine/widgets/Label.h"
#include "inventory/BlessingItemData.h"
#include "inventory/BlessingUI.h"

DESCRIBE(EquipInfo, Component) { PARTS(TxtName, TxtLv); }

void EquipInfo::SetInfos(const BlessingItemData* first, const BlessingItemData* second) {
  // A null item is never dereferenced; its label keeps the colour it had, as there is no quality
  // to take one from.
  const auto show = [](Label& label, const BlessingItemData* item) {
    label.text(item ? BlessingUI::GetBlessingLevelVal(*item) : "");
    if (item) label.color = BlessingUI::GetBlessingColor(item->quality);
  };
  // Whatever the label names suggest, both get the same kind of text, a GetBlessingLevelVal: first
  // goes to TxtName, second to TxtLv.
  show(*TxtName, first);
  show(*TxtLv, second);
}

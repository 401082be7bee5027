#include "inventory/EquipInfo.h"

DESCRIBE(EquipInfo, Component) { PARTS(TxtName, TxtLv); }

void EquipInfo::SetInfos(const BlessingItemData* /*first*/, const BlessingItemData* /*second*/) {
  NOT_BUILT();
}

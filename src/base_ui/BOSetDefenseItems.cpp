/*
 * Describes a QuvUI button with two labels, whose handlers cover a click and the completion of an
 * expiry time.
 */
#include "base_ui/BOSetDefenseItems.h"

namespace QuvUI {

DESCRIBE(BOSetDefenseItems, BuildingOperate) {
  PARTS(lblInfo, lblTime);
  HANDLERS(OnClick, OnExpireTimeCompleted);
}

void BOSetDefenseItems::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOSetDefenseItems::OnClick() { NOT_BUILT(); }

void BOSetDefenseItems::OnExpireTimeCompleted() { NOT_BUILT(); }

}  // namespace QuvUI

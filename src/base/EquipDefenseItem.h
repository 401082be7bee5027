/*
 * Declares the defense item record, which has no base type.
 */
#pragma once

namespace QuvData {

struct EquipDefenseItem {
  DESCRIBED(EquipDefenseItem)
};

}  // namespace QuvData

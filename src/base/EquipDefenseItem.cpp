/*
 * Describes a defense item record of four fields, with methods that return its shared config
 * records and its observer proxy.
 */
#include "base/EquipDefenseItem.h"

namespace QuvData {

DESCRIBE(EquipDefenseItem) { FIELDS(item_code, level, build_id, expire_time); }

std::shared_ptr<Conf::DefenseItemBombConf> EquipDefenseItem::ItCf() { NOT_BUILT(); }

std::shared_ptr<Conf::DefenseItemBombUpConf> EquipDefenseItem::UpConf() { NOT_BUILT(); }

bool EquipDefenseItem::IsEffective() { NOT_BUILT(); }

void EquipDefenseItem::SetBeAttacked(bool /*attacked*/) { NOT_BUILT(); }

// Returns the shared pointer by reference, so no ownership is taken until the caller copies it.
const std::shared_ptr<Gof::QelObserverProxyEx>& EquipDefenseItem::Observer() { NOT_BUILT(); }

void EquipDefenseItem::Notify() { NOT_BUILT(); }

}  // namespace QuvData

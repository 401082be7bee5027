/*
 * Tells whether a mounted item still works, keeps its configuration after the first lookup, and
 * passes changes on to whoever observes it.
 */
#include "base/walls_and_items/EquipDefenseItem.h"

#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/DefenseItemBombConf.h"
#include "net/session/SnsGlobal.h"

namespace QuvData {

DESCRIBE(EquipDefenseItem) { FIELDS(item_code, level, build_id, expire_time); }

std::shared_ptr<Conf::DefenseItemBombConf> EquipDefenseItem::ItCf() {
  if (!mItCnf) mItCnf = Conf::BuildingConfManager::Instance()->GetItemBombConf(item_code);
  return mItCnf;
}

std::shared_ptr<Conf::DefenseItemBombUpConf> EquipDefenseItem::UpConf() {
  return ItCf() ? mItCnf->UpConf(level) : nullptr;
}

bool EquipDefenseItem::IsEffective() {
  // Items that work once do not expire by time, and one without a configuration counts as working
  // too. For the others the last second still counts: expire_time 100 holds at server time 100 and
  // fails at 101.
  if (!ItCf() || mItCnf->once_only >= 1) return true;
  return expire_time >= SnsGlobal::instance()->GetIntServerTimeEx(true);
}

void EquipDefenseItem::SetBeAttacked(bool attacked) {
  if (ItCf() && mItCnf->once_only > 0) mBeAttacked = attacked;
}

const std::shared_ptr<Gof::QelObserverProxyEx>& EquipDefenseItem::Observer() {
  if (!mObserver) {  // it belongs to this item, so it does not keep it alive
    mObserver = Gof::QelObserverProxyEx::NewInstance(
        Value::Instance{&typeOf<EquipDefenseItem>(), this, {}, {}});
  }
  return mObserver;
}

// Creates the observer if nobody has asked for it yet, so it can be called at any time.
void EquipDefenseItem::Notify() { Observer()->OnDataChanged(); }

}  // namespace QuvData

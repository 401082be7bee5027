// An item that a building carries against attackers: it strikes them when the building is hit, and
// blasts them when it falls. Some work once, others for a time and are then repaired.
#pragma once

#include "core/patterns/QelObserverProxy.h"

namespace Conf {
struct DefenseItemBombConf;
struct DefenseItemBombUpConf;
}  // namespace Conf

namespace QuvData {

struct EquipDefenseItem {
  std::string item_code;
  int level = 0;
  int build_id = 0;     // unique id of the building
  int expire_time = 0;  // server time until which it works

  std::shared_ptr<Conf::DefenseItemBombConf> ItCf();
  std::shared_ptr<Conf::DefenseItemBombUpConf> UpConf();
  bool IsEffective();

  bool BeAttacked() const { return mBeAttacked; }
  void SetBeAttacked(bool attacked);  // counts only for items that work once

  const std::shared_ptr<Gof::QelObserverProxyEx>& Observer();  // the building
  void Notify();

 private:
  bool mBeAttacked = false;  // it went off in this battle
  std::shared_ptr<Conf::DefenseItemBombConf> mItCnf;
  std::shared_ptr<Gof::QelObserverProxyEx> mObserver;
  DESCRIBED(EquipDefenseItem)
};

}  // namespace QuvData

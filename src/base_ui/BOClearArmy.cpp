/*
 * Describes a building operation with a number label, a config row that holds one item code, and a
 * server event that takes an item guid and a building id and is answered with a code and an item.
 */
#include "base_ui/BOClearArmy.h"

DESCRIBE(BOClearArmy::EmpireAccConf) { FIELDS(empire_acc_code); }

DESCRIBE(BOClearArmy, BuildingOperate) {
  PARTS(txtNum);
  HANDLERS(OnClick);
}

void BOClearArmy::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOClearArmy::OnClick() { NOT_BUILT(); }

void BOClearArmy::OnReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(BOClearArmy::UseAccSupportEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void BOClearArmy::UseAccSupportEvent::SetData(const std::string& /*item_guid*/, int /*build_id*/) {
  NOT_BUILT();
}

std::shared_ptr<BOClearArmy::UseAccSupportEvent::ServerData>
BOClearArmy::UseAccSupportEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(BOClearArmy::UseAccSupportEvent::ServerData) { FIELDS(code, item); }

/*
 * Spends one item to end the castle's wait for its next troop request. The item's code comes from
 * the gameplay table, the count is written once in Init, and a click sends the item's guid with
 * the castle's id. The reply updates the bag, then the castle, and last the row of buttons, which
 * therefore sees the new state.
 */
#include "base_ui/building_buttons/BOClearArmy.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"

DESCRIBE(BOClearArmy::EmpireAccConf) { FIELDS(empire_acc_code); }

DESCRIBE(BOClearArmy, BuildingOperate) {
  PARTS(txtNum);
  HANDLERS(OnClick);
}

// Read from the table at each use; a missing entry gives an empty code.
static std::string itemCode() {
  const auto conf = Conf::GameplayConfManager::Instance()->GetConfig<BOClearArmy::EmpireAccConf>();
  return conf ? conf->empire_acc_code : "";
}

void BOClearArmy::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  // Null for any other kind of building, in which case OnClick sends nothing.
  mCastle = dynamic_cast<EmpireCastle*>(building);
  txtNum->text(fmt::format("x{}", ItemDataManager::Instance()->getLeftNumber(itemCode())));
}

void BOClearArmy::OnClick() {
  const auto item = ItemDataManager::Instance()->GetFirstItemByCode(itemCode());
  if (!item || !mCastle) return;
  const auto request = std::make_shared<UseAccSupportEvent>();
  request->SetData(item->item_guid, mCastle->uID);
  // The handler holds its own reference to the castle, since the answer arrives later, and checks
  // it before use.
  askBackend(this, request, [castle = mCastle](const auto& answered) {
    if (const auto left = answered->Data()->item) ItemDataManager::Instance()->setRecvItem(left);
    // Clears the time of the last request, from which the wait is counted.
    if (castle) castle->lastRequestTime(0);
    if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>())
      scene->UpdateBuildingOperate();
  });
}

DESCRIBE(BOClearArmy::UseAccSupportEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void BOClearArmy::UseAccSupportEvent::SetData(const std::string& item_guid, int build_id) {
  addJsonData("item_guid", item_guid);
  addJsonData("build_id", build_id);
}

std::shared_ptr<BOClearArmy::UseAccSupportEvent::ServerData>
BOClearArmy::UseAccSupportEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(BOClearArmy::UseAccSupportEvent::ServerData) { FIELDS(code, item); }

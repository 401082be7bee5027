/*
 * Registers the parts and click handlers of a NewBaseUI screen and defines its methods. Apart from
 * the camera list, the method bodies hold NOT_BUILT() alone.
 */
#include "inventory/BlessingUI.h"

// Parts and handlers are listed by member name, so a renamed member has to be renamed here as
// well.
DESCRIBE(BlessingUI, NewBaseUI) {
  PARTS(GodOfBlessing, HoroscopePrefab, PopClickUI, PopTip, PlayerGem, PlayerGold, TxtVipTime,
        GodGird, PrefabGird, BtnMingGe, NoClickPanel, ScreenMask, Btn_Bless);
  HANDLERS(ClickVipBless, ClickPickUpAll, ClickSaleAll, ClickGoBag, OnCloseClick);
}

void BlessingUI::init() { NOT_BUILT(); }

void BlessingUI::Close() { NOT_BUILT(); }

void BlessingUI::onStep() { NOT_BUILT(); }

void BlessingUI::ClickVipBless() { NOT_BUILT(); }

void BlessingUI::ClickPickUpAll() { NOT_BUILT(); }

void BlessingUI::ClickSaleAll() { NOT_BUILT(); }

void BlessingUI::ClickGoBag() { NOT_BUILT(); }

void BlessingUI::OnCloseClick() { NOT_BUILT(); }

Color BlessingUI::GetBlessingColor(int /*quality*/) { NOT_BUILT(); }

std::string BlessingUI::GetBlessingLevelVal(const BlessingItemData& /*item*/) { NOT_BUILT(); }

// This overload needs just a code and a level, so it serves callers that have no BlessingItemData.
std::string BlessingUI::GetBlessingLevelVal(const std::string& /*code*/, int /*level*/) {
  NOT_BUILT();
}

// The event handlers here share this signature, a const shared_ptr to NewBaseEvent, so they fit
// the same kind of callback.
void BlessingUI::onBlessOnceHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

void BlessingUI::onSummonHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

void BlessingUI::onClickHoroscopeHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NOT_BUILT();
}

void BlessingUI::sendBlessSellOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

void BlessingUI::sendBlessToBagOnce(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

void BlessingUI::closePopClickPanel(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }

bool BlessingUI::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void BlessingUI::setGodStatus(const std::vector<std::string>& /*list*/) { NOT_BUILT(); }

bool BlessingUI::checkPlaceIsEnough(BlessingItemManager_ItemPlace /*place*/) { NOT_BUILT(); }

// Takes the item by reference, so a caller holding a pointer must check it for null first.
void BlessingUI::onPickUpHandler(const BlessingItemData& /*item*/) { NOT_BUILT(); }

void BlessingUI::move() { NOT_BUILT(); }

std::vector<Ref<Camera>>& BlessingUI::sSceneCameras() {
  // As a function-local static it is constructed on the first call, so it does not depend on the
  // order in which other files initialise their globals. The returned reference lets callers
  // change the one shared list.
  static Static<std::vector<Ref<Camera>>> cameras;
  return cameras.get();
}

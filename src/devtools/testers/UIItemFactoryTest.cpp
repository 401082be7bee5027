#include "devtools/testers/UIItemFactoryTest.h"

DESCRIBE(UIItemFactoryTest, Component) {
  PARTS(prefabCfCellRef, rootConfigGrids, rootTestItem, sprSelectBox, isAddHero, popupList, txtLbl,
        btnEnhancement);
}

void UIItemFactoryTest::onWake() { NOT_BUILT(); }

void UIItemFactoryTest::onStart() { NOT_BUILT(); }

void UIItemFactoryTest::onFrame() { NOT_BUILT(); }

void UIItemFactoryTest::onDestroy() { NOT_BUILT(); }

void UIItemFactoryTest::onCellClick(UIConfigCellRef* /*cell*/) { NOT_BUILT(); }

void UIItemFactoryTest::onCellDoubleClick(UIConfigCellRef* /*cell*/) { NOT_BUILT(); }

void UIItemFactoryTest::generateItem() { NOT_BUILT(); }

void UIItemFactoryTest::useItem(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIItemFactoryTest::clear() { NOT_BUILT(); }

void UIItemFactoryTest::save() { NOT_BUILT(); }

void UIItemFactoryTest::onBagClear() { NOT_BUILT(); }

void UIItemFactoryTest::onBagSave() { NOT_BUILT(); }

void UIItemFactoryTest::onPreHero() { NOT_BUILT(); }

void UIItemFactoryTest::onNextHero() { NOT_BUILT(); }

void UIItemFactoryTest::onEnterEnhancement(Node* /*button*/) { NOT_BUILT(); }

void UIItemFactoryTest::onLogin() { NOT_BUILT(); }

void UIItemFactoryTest::onGetItems() { NOT_BUILT(); }

void UIItemFactoryTest::onPopupList(const std::string& /*code*/) { NOT_BUILT(); }

void UIItemFactoryTest::onDropItems() { NOT_BUILT(); }

void UIItemFactoryTest::onBuyBag() { NOT_BUILT(); }

void UIItemFactoryTest::onClearItems() { NOT_BUILT(); }

void UIItemFactoryTest::onMoveItems() { NOT_BUILT(); }

void UIItemFactoryTest::onLoadItemComplete(int /*result*/) { NOT_BUILT(); }

bool UIItemFactoryTest::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE_ENUM(UIItemFactoryTest::F_SK) { MEMBERS(Idle, Creating, Ready); }

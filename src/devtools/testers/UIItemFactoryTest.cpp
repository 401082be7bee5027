/*
 * Fills a grid with one cell per item configuration and uses the selected cell to add items to the
 * open bag panel. onFrame() drives the setup through mStatus, from loading over creating cells to
 * the final layout. Beside that it edits the developer's own bag in mBagItemData and sends
 * requests to the server. A login reply comes back through snsReceived(), which keeps the uid that
 * onGetItems() needs.
 */
#include "devtools/testers/UIItemFactoryTest.h"

#include "api/items/BuyItemEvent.h"
#include "api/items/InvGetItemsEvent.h"
#include "boot/login/DTLoginEvent.h"
#include "boot/start/ServerConfig.h"
#include "config/items/ConsumableConf.h"
#include "config/items/ItemConfManager.h"
#include "core/logs/ZVGdb.h"
#include "devtools/testers/UIConfigCellRef.h"
#include "engine/device/DeviceInfo.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Widgets.h"
#include "heroes/bag/UIHerosAndBags.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ItemDataTester.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "ui/windows/UISingletonManager.h"

using ZVTools::ZVGdb;

DESCRIBE(UIItemFactoryTest, Component) {
  PARTS(prefabCfCellRef, rootConfigGrids, rootTestItem, sprSelectBox, isAddHero, popupList, txtLbl,
        btnEnhancement, serverId);
  HANDLERS(generateItem, clear, save, onBagClear, onBagSave, onPreHero, onNextHero, onLogin,
           onGetItems, onDropItems, onBuyBag, onClearItems, onMoveItems);
}

void UIItemFactoryTest::onWake() { UISingletonManager::Instance(); }

void UIItemFactoryTest::onStart() {
  txtLbl->node().parent()->active(true);
  txtLbl->text("Item factory");
  ItemDataTester::checkProfile();
  // Nothing is selected yet, so this hides the selection box.
  updateSelectedUI();
  mStatus = F_SK::Idle;
  btnEnhancement->click = {this, &UIItemFactoryTest::onEnterEnhancement};
  ZVSnsProxy::Instance()->addListener({this, &UIItemFactoryTest::snsReceived});
  // Takes the first entry as the default, so that onDropItems() has a code before anyone picks
  // one. An empty list leaves the code empty.
  if (!popupList->items.empty()) item_code = popupList->items.front();
  popupList->changed += {this, &UIItemFactoryTest::onPopupList};
  ZVGdb::L("yy==>22");
}

void UIItemFactoryTest::onDestroy() {
  // Asks IsCreated() first, so that Instance() is not called during teardown for a proxy that was
  // never made.
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->removeListener(Owner(this));
}

// One cell in each frame: there are hundreds.
void UIItemFactoryTest::onFrame() {
  // The first frame only loads, each later one makes a cell, and one more does the layout. With 3
  // configurations, frame 1 loads, frames 2 to 4 create and frame 5 lays out and sets Ready.
  if (mStatus == F_SK::Idle) {
    initData();
    mStatus = F_SK::Creating;
  } else if (mStatus == F_SK::Creating && mItems.empty()) {
    // The layout waits until the last cell exists, because createConfigCellRef() gives every cell
    // the same position.
    Ref(rootConfigGrids->get<Grid>())->layout();
    mStatus = F_SK::Ready;
  } else if (mStatus == F_SK::Creating) {
    createConfigCellRef(mItems.front());
    mItems.erase(mItems.begin());
  }
  // Reached in every state, after the setup step. The first frame has already set mBagItemData by
  // then. The flag is reset while read, so one tick adds one hero.
  if (!std::exchange(isAddHero, false)) return;
  mBagItemData->heros.push_back(std::make_shared<HeroData>());
  ZVGdb::L(fmt::format("Hero number = {}", mBagItemData->heros.size()));
}

void UIItemFactoryTest::initData() {
  mBagItemData = ItemDataTester::debugBagItemData();
  loadAllConfigs();
}

void UIItemFactoryTest::loadAllConfigs() {
  // mItems is a vector of its own, so taking entries off it in onFrame() leaves the manager's list
  // as it was.
  mItems = Conf::ItemConfManager::Instance()->CachedItemConfigs();
}

void UIItemFactoryTest::createConfigCellRef(const std::shared_ptr<ItemConfig>& config) {
  UIConfigCellRef* const cell = Node::instantiate(prefabCfCellRef.get(), rootConfigGrids);
  // Must be set before refreshUI(), which hides both images of a cell without a configuration.
  cell->itemCf = config;
  cell->evtOnCellClick = {this, &UIItemFactoryTest::onCellClick};
  cell->evtOnDoubleClick = {this, &UIItemFactoryTest::onCellDoubleClick};
  cell->node().active(true);
  cell->refreshUI();
  cell->node().localPosition({});
  cell->node().localScale(Vec3::one());
}

// Cells

void UIItemFactoryTest::updateSelectedUI() {
  sprSelectBox->node().active(mSelectedRef);
  // Copies a local position, so the box meets the cell only if the parents of both share the same
  // origin and scale.
  if (mSelectedRef) sprSelectBox->node().localPosition(mSelectedRef->node().localPosition());
}

void UIItemFactoryTest::onCellClick(UIConfigCellRef* cell) {
  // A second click on the selected cell deselects it.
  mSelectedRef = mSelectedRef == cell ? nullptr : cell;
  updateSelectedUI();
}

void UIItemFactoryTest::onCellDoubleClick(UIConfigCellRef* cell) {
  // Works only while the bag panel exists, and leaves the selection alone.
  if (UIHerosAndBags* const panel = UIHerosAndBags::sInstance()) panel->addItemToBag(cell->itemCf);
}

// What is used up is often wanted more than once, and so stays selected.
void UIItemFactoryTest::generateItem() {
  UIHerosAndBags* const panel = UIHerosAndBags::sInstance();
  if (!panel || !mSelectedRef) return;
  panel->addItemToBag(mSelectedRef->itemCf);
  if (!std::dynamic_pointer_cast<Conf::ConsumableConf>(mSelectedRef->itemCf))
    mSelectedRef = nullptr;
  updateSelectedUI();
}

// The developer's own bag

void UIItemFactoryTest::useItem(UIItemRef* icon) {
  if (!icon) return;
  // Takes one piece off the stack; the last one removes the whole item. A stack of 3 goes to 2,
  // then 1, and the next use removes it from the bag.
  if (icon->itRef->stack < 2) {
    mBagItemData->removeItem(*icon->itRef);
  } else {
    --icon->itRef->stack;
  }
}

// Saves even when no bag has been loaded yet.
void UIItemFactoryTest::clear() {
  if (mBagItemData) mBagItemData->Clear();
  save();
}

void UIItemFactoryTest::save() { ItemDataTester::saveData(); }

void UIItemFactoryTest::onBagClear() {
  if (mBagItemData) mBagItemData->Clear();
  // Called directly to reload the open panel; the argument is ignored there.
  onLoadItemComplete(0);
  onBagSave();
}

void UIItemFactoryTest::onBagSave() {
  ZVGdb::L("=============onBagSave=============");
  save();
}

void UIItemFactoryTest::onPreHero() {
  // Steps back and wraps to the last hero: with 3 heroes, 0 becomes -1 and then 2.
  if (--mCurSelectedHero < 0) mCurSelectedHero = static_cast<int>(mBagItemData->heros.size()) - 1;
}

void UIItemFactoryTest::onNextHero() {
  // Wraps to the first hero: with 3 heroes, 2 becomes 3 and then 0.
  if (++mCurSelectedHero >= static_cast<int>(mBagItemData->heros.size())) mCurSelectedHero = 0;
}

void UIItemFactoryTest::onEnterEnhancement(Node* /*button*/) { Scene::load("ForgeEditor"); }

// Requests

void UIItemFactoryTest::onLogin() {
  askInBackground(
      requestWith<DTLoginEvent>(DeviceInfo::get().hardwareId, ServerConfig::IntSiteID(), serverId));
}

void UIItemFactoryTest::onGetItems() {
  // Uses the uid kept by snsReceived(), which is empty until a login reply has arrived. The answer
  // reloads the panel.
  ItemDataManager::Instance()->getItemsFromServerByUID(
      mPlayerUID, {this, &UIItemFactoryTest::onLoadItemComplete});
}

void UIItemFactoryTest::onPopupList(const std::string& code) {
  item_code = code;
  ZVGdb::L("onPopupList==>" + code);
}

void UIItemFactoryTest::onDropItems() {
  const auto request = std::make_shared<InvDropItemsEvent>();
  request->setItemCode(item_code);
  askInBackground(request);
}

void UIItemFactoryTest::onBuyBag() { ItemDataManager::Instance()->buyBagCapacity(); }

void UIItemFactoryTest::onClearItems() { askInBackground(std::make_shared<InvClearItemsEvent>()); }

void UIItemFactoryTest::onMoveItems() {
  if (UIHerosAndBags* const panel = UIHerosAndBags::sInstance()) panel->uploadMovedItems();
}

void UIItemFactoryTest::onLoadItemComplete(int /*result*/) {
  if (UIHerosAndBags* const panel = UIHerosAndBags::sInstance()) panel->reload(0);
}

bool UIItemFactoryTest::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // The listener gets other events too; the cast picks out the logins.
  if (const auto login = std::dynamic_pointer_cast<DTLoginEvent>(evt)) {
    const Value uid = login->Data() ? login->Data()->get("uid") : Value();
    // A reply without data, or with a uid that is not text, empties mPlayerUID, so the uid of an
    // earlier login is not kept.
    mPlayerUID = uid.get<std::string>() ? uid.text() : "";
    ZVGdb::L("uid==>" + mPlayerUID);
  }
  return true;
}

DESCRIBE_ENUM(UIItemFactoryTest::F_SK) { MEMBERS(Idle, Creating, Ready); }

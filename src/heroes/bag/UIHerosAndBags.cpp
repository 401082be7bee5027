/*
 * Keeps the bag cells, the worn equipment and the icons lying on both in step with the player's
 * item data. onWake takes the data and subscribes to events, onStart collects and binds the cells,
 * and onFrame then builds the icons in steps ruled by mStatus. Page turns, sorting and hero
 * changes mostly just alter an index or the data and set mStatus, so the icons follow on a later
 * frame. Cells have to be collected before they are bound, counted into pages or filled. The pager
 * buttons and the page label are shared by the four tabs, and the visible context decides whose
 * page is meant.
 */
#include "heroes/bag/UIHerosAndBags.h"

#include "battle/units/Hero.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/EquipmentConf.h"
#include "config/items/SkinConf.h"
#include "config/modes/FormulaConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/bag/UIItemPromptBox.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/UIArtifacts.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/UIHeroSoulRef.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UISkinBagView.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/GameInvSort.h"
#include "inventory/items/ItemAssets.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "pets/collection/PetManager.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/grids/UICell.h"

namespace {

// Built once on first use, so subscribing, comparing and unsubscribing work with the same string.
const std::string& hintEvent() {
  static const std::string name = enumText(QuvData::HeroSoulManager::cSoulEvtNames::ShowHint);
  return name;
}

const std::string& itemEvent() {
  static const std::string name = enumText(ItemDataManager::cItemEvtName::Refresh);
  return name;
}

bool hasNewSkins() { return QuvData::SkinDataManager::Instance()->NewSkinSystem(); }

void show(const Ref<Node>& part, bool shown) {
  if (part) part->active(shown);
}

// A tab without a title, or a title without a checkbox, is passed over.
void check(const UIHerosAndBags::UiTabRef& tab) {
  auto* const box = tab.title ? tab.title->get<UICheckboxEx>() : nullptr;
  if (box) box->IsChecked(true);
}

}  // namespace

DESCRIBE(UIHerosAndBags, Component, ZVTools::IEventMessage) {
  PARTS(uiBagTabs, rotateControls, rootHeroCells, rootHeroEquipments, rootBagCells, rootBagItems,
        rootDragging, goPrePage, goNextPage, txtPage, goPreHero, goNextHero, goBlacksmithshop,
        goBagSort, pfbItemRef, pfbHeroSoulRef, goNewHint, cellUiGroup, itemUiGroup);
  FIELDS(rootHeroUI);
  HANDLERS(onHeroClick, onSaveClick, OnItemBagClick, OnArtifactInfoClick, OnPetBag, OnSoulBag,
           OnPetBagClick, OnSoulBagClick, OnSkinBagClick);
}

UIHerosAndBags* UIHerosAndBags::sInstance() { return *live<UIHerosAndBags>; }

void UIHerosAndBags::OnEventReceived(const std::string& evtName, const Value& args) {
  // The presence of an argument is the whole message here: with none the mark is hidden, with one
  // it is shown.
  if (evtName == hintEvent()) goNewHint->active(!args.isNone());
  if (evtName == itemEvent()) RefreshItem(args.as<ItemPtr>());
}

void UIHerosAndBags::onWake() {
  *live<UIHerosAndBags> = this;
  mDataMgr = ItemDataManager::Instance();
  mBagItemData = mDataMgr->SelfData();
  ZVTools::ZVEventManager::Instance()->AddEvent(hintEvent(), this);
  ZVTools::ZVEventManager::Instance()->AddEvent(itemEvent(), this);
  // Comes after both subscriptions, so that a hint event sent during this call would already reach
  // OnEventReceived.
  QuvData::HeroSoulManager::Instance()->CheckHints();
}

void UIHerosAndBags::onStart() {
  goBlacksmithshop->node().active(Conf::GameSettingsConfManager::Instance()->hasBlacksmithshop());
  if (rootHeroUI) rootHeroUI->evtHeroTabClick = {this, &UIHerosAndBags::onHeroTabClick};
  // bindCells and RefreshPage below depend on this call, which fills the cell lists and sets
  // mMaxPage.
  initCells();
  bindCells();
  LoadPetCells();
  for (const Ref<ClickListener>& button : {goPrePage, goNextPage}) {
    button->click = {this, &UIHerosAndBags::onPageClick};
  }
  goBagSort->click = {this, &UIHerosAndBags::onBagSortClick};
  goBlacksmithshop->click = {this, &UIHerosAndBags::OpenBlacksmithshop};
  RefreshPage(mCurPage, mMaxPage);
  uiBagTabs.ShowTitles();
  // Starting from None delays the build: the first onFrame only moves on to Init, the second
  // creates the icons.
  mStatus = HB_SK::None;
}

// Does one step per frame. Init rebuilds both sides, InitHero and InitBag one side each, and all
// three lead to Ready, which notifies the hero data once before Done idles. After a page turn, for
// example, one frame rebuilds the bag, the next notifies, and then nothing runs until mStatus is
// set again.
void UIHerosAndBags::onFrame() {
  switch (mStatus) {
    case HB_SK::None:
      mStatus = HB_SK::Init;
      break;
    case HB_SK::Init:
      // Fetched again so that a full rebuild uses what SelfData returns now; the two partial
      // rebuilds keep the pointer they have.
      mBagItemData = mDataMgr->SelfData();
      initHeroEquipments();
      initBagItems();
      mStatus = HB_SK::Ready;
      break;
    case HB_SK::InitHero:
      initHeroEquipments();
      mStatus = HB_SK::Ready;
      break;
    case HB_SK::InitBag:
      initBagItems();
      mStatus = HB_SK::Ready;
      break;
    case HB_SK::Ready:
      CheckTheSwordCfx();
      mStatus = HB_SK::Done;
      break;
    case HB_SK::Done:
      break;
  }
}

// The manager was handed this object in onWake, so both entries have to go before the object does.
void UIHerosAndBags::onDestroy() {
  ZVTools::ZVEventManager::Instance()->RemoveEvent(hintEvent(), this);
  ZVTools::ZVEventManager::Instance()->RemoveEvent(itemEvent(), this);
}

// The page counts from 0 and is not compared with mMaxPage, so the caller must pass one that
// exists. The label changes at once, the item and equipment icons on the next frame.
void UIHerosAndBags::reload(int page) {
  if (page >= 0) mCurPage = page;
  RefreshPage(mCurPage, mMaxPage);
  RefreshPets();
  RefreshSouls();
  mStatus = HB_SK::Init;
}

// An unknown id keeps the present hero, who is then bound again. The equipment icons are not
// rebuilt here; that takes a status of Init or InitHero.
void UIHerosAndBags::setHeroById(int id) {
  if (!mBagItemData) return;
  const auto& heroes = mBagItemData->heros;
  for (int i = 0; i < std::ssize(heroes); ++i) {
    if (heroes[i]->objectID != id) continue;
    mCurHero = i;
    mCurHeroData = heroes[i];
  }
  BindHeroModel();
  RefreshArtifactCells();
  CheckTheSwordCfx();
  if (mSkinView) mSkinView->SetHeroData(mCurHeroData);
}

void UIHerosAndBags::SetDropCells(const std::shared_ptr<HeroData>& hero) {
  // Collecting the cells replaces both lists and returns to page 0, so the handlers have to be
  // bound again afterwards.
  initCells();
  bindCells();
  for (const Ref<UICell>& cell : mEquipmentCells) {
    // The two artifact cells need a hero with an extra slot; a null hero hides them as well.
    const bool isExtra =
        cell->mParts == EConfig::Parts::artifact01 || cell->mParts == EConfig::Parts::artifact02;
    if (isExtra) cell->node().active(hero && hero->extra_slot > 0);
  }
}

void UIHerosAndBags::refreshBagCapacity(int capacity) {
  // The new capacity must be stored first, since the page count and the locks are both worked out
  // from it. The bag data must be loaded by then.
  mBagItemData->capacity = capacity;
  CountPages();
  checkBagCapacity();
  RefreshPage(mCurPage, mMaxPage);
}

void UIHerosAndBags::addItemToBag(const std::shared_ptr<ItemConfig>& config) {
  const ItemPtr item = mDataMgr->addItemToBag(config);
  if (!item) return;
  // The manager may hand back an item that already has an icon, which then only needs a refresh.
  // Otherwise a new icon is made, provided the item's position has a cell.
  const auto icon = std::ranges::find(mUiItems, item, [](const auto& one) { return one->itRef; });
  if (icon == mUiItems.end()) {
    AddBagIcon(item);
  } else {
    (*icon)->refresh();
  }
}

// They would lie over the last properties.
void UIHerosAndBags::ShowArtifacts(bool show) {
  // Remembered because RefreshArtifactCells also runs when the hero changes, and must not bring
  // the artifacts back while they are meant to be hidden.
  mShowsArtifacts = show;
  itemUiGroup.SetArtifact(show);
  RefreshArtifactCells();
}

// What the hero wears lies around him, or his skins in the same place.
void UIHerosAndBags::ShowWorn(bool equipment, bool skins) {
  // Cells and the icons upon them hang below separate roots, so both groups have to be switched
  // together.
  for (const UiRootGroup* const group : {&cellUiGroup, &itemUiGroup}) {
    group->SetEquip(equipment);
    group->SetSkin(skins, hasNewSkins());
  }
}

void UIHerosAndBags::GoTabItems() {
  ShowArtifacts(true);
  ShowWorn(true, false);
  // Without the new skins the bag's tab is left as it is; only the part around the hero changes.
  if (!hasNewSkins()) return;
  check(uiBagTabs.tabItem);
  SetTabContext(uiBagTabs.tabItem.context);
}

void UIHerosAndBags::GoTabProperties() {
  ShowArtifacts(false);
  ShowWorn(false, false);
}

void UIHerosAndBags::GoTabSkins(int /*heroId*/) {
  ShowArtifacts(true);
  ShowWorn(false, true);
  if (!hasNewSkins()) return;
  check(uiBagTabs.tabSkin);
  SetTabContext(uiBagTabs.tabSkin.context);  // its cells fill only while they are seen
  if (const Ref<QuvUI::UISkinBagView> skins = SkinView()) skins->InitData(mCurHeroData);
}

void UIHerosAndBags::InitLegacySkinSettings() {
  uiBagTabs.tabSkin.title->active(hasNewSkins());
  if (!hasNewSkins()) SetTabContext(uiBagTabs.tabItem.context);
}

// Does no more than call OnDataChanged on the current hero. onFrame does this one frame after a
// rebuild, when the new icons are in place.
void UIHerosAndBags::CheckTheSwordCfx() {
  if (mCurHeroData) mCurHeroData->OnDataChanged();
}

void UIHerosAndBags::onHeroClick(Node* button) {
  const int count = mBagItemData ? static_cast<int>(mBagItemData->heros.size()) : 0;
  if (count == 0) return;
  // Any button other than goPreHero counts as a step forward.
  const int step = goPreHero && button == &goPreHero->node() ? -1 : 1;
  // Adding count keeps the left side of % from going negative: with 3 heroes, stepping back from 0
  // gives (0 - 1 + 3) % 3 = 2. mCurHeroData follows on the next frame, in initHeroEquipments.
  mCurHero = (mCurHero + step + count) % count;
  mStatus = HB_SK::InitHero;
}

void UIHerosAndBags::onBagSortClick(Node* /*button*/) {
  GameInvSort::Instance()->sortBagRefs(mBagItemData->items);
  mStatus = HB_SK::InitBag;
}

void UIHerosAndBags::onSaveClick() { mDataMgr->saveData(); }

void UIHerosAndBags::OnItemBagClick() {
  SetTabContext(uiBagTabs.tabItem.context);
  if (!rootHeroUI) return;
  rootHeroUI->OnTabAvatarClick();
  rootHeroUI->ckAvatar->IsChecked(true);
}

// Gives null for an index out of range or while there is no bag data, so callers need only one
// check.
std::shared_ptr<HeroData> UIHerosAndBags::HeroAt(int index) const {
  const bool exists = mBagItemData && index >= 0 && index < std::ssize(mBagItemData->heros);
  return exists ? mBagItemData->heros[index] : nullptr;
}

void UIHerosAndBags::initCells() {
  mItemCells = mDataMgr->getSortUICells(rootBagCells, true);
  mCurPage = 0;
  // The page size is simply the number of cells found in the layout; positions, locks and page
  // counts are derived from it.
  mNumberInPage = static_cast<int>(mItemCells.size());
  CountPages();

  mEquipmentCells = mDataMgr->getSortUICells(rootHeroCells, false);
  // The artifact and legacy skin cells are appended to the same list so that bindCells reaches
  // them too. Without an artifact root neither kind is added.
  if (!cellUiGroup.artifactUiRoot) return;
  mUiArt = cellUiGroup.artifactUiRoot->get<QuvUI::UIArtifacts>();
  for (const Ref<Node>& root : {cellUiGroup.artifactUiRoot, cellUiGroup.legacySkinUiRoot}) {
    if (!root) continue;
    for (UICell* const cell : root->allBelow<UICell>(true)) mEquipmentCells.push_back(cell);
  }
}

// When the bag fills its pages there is one more, on which cells can be bought.
void UIHerosAndBags::CountPages() {
  mMaxPage = 0;
  // Also keeps the division below from dividing by zero when the layout has no cells.
  if (mNumberInPage == 0 || !mBagItemData) return;
  // With 20 cells a page, a capacity of 40 and a maximum of 60, this is min(3, 3), so the third
  // page is the locked one. At a capacity of 60 it is min(4, 3), and no page is added as nothing
  // is left to buy.
  mMaxPage = std::min(mBagItemData->capacity / mNumberInPage + 1,
                      ItemAssets::Instance()->maxCapacity / mNumberInPage);
}

// Must follow each initCells, which replaces the lists. Equipment cells get only a drop handler,
// as clicks matter just for locked bag cells.
void UIHerosAndBags::bindCells() {
  for (const Ref<UICell>& cell : mItemCells) {
    cell->evtOnCellClick = {this, &UIHerosAndBags::onCellClick};
    cell->evtOnCellDrop = {this, &UIHerosAndBags::onCellDrop};
  }
  for (const Ref<UICell>& cell : mEquipmentCells) {
    cell->evtOnCellDrop = {this, &UIHerosAndBags::onHeroCellDrop};
  }
}

void UIHerosAndBags::checkBagCapacity() {
  for (int i = 0; i < mNumberInPage; ++i) {
    // A cell's position in the whole bag is page times page size plus its index. With 20 cells a
    // page and a capacity of 30, page 1 keeps indexes 0 to 9 open and locks those from 10 on.
    mItemCells[i]->IsLocked(mCurPage * mNumberInPage + i >= mBagItemData->capacity);
  }
}

void UIHerosAndBags::initBagItems() {
  // Cleared before the data is checked, so that missing data leaves an empty bag rather than old
  // icons.
  ClearIcons(mUiItems);
  if (!mBagItemData) return;
  checkBagCapacity();
  for (const ItemPtr& item : mBagItemData->items) {
    if (item->place == Inv::Item::InTheBag) AddBagIcon(item);
  }
}

void UIHerosAndBags::initHeroEquipments() {
  // The index mCurHero leads and the pointer is looked up from it, which is why onHeroClick only
  // has to change the index.
  mCurHeroData = HeroAt(mCurHero);
  ClearIcons(mUiEquipments);
  if (!mCurHeroData) return;
  BindHeroModel();
  RefreshArtifactCells();
  for (const ItemPtr& item : *mCurHeroData->equipment_list) {
    if (item->place == Inv::Item::InTheHero) {
      AddEquipIcon(item);
    } else {
      ZVTools::ZVGdb::L("Item is not in hero.");
    }
  }
  RefreshHeroPet();
}

void UIHerosAndBags::AddBagIcon(const ItemPtr& item) {
  const Ref<UICell> cell = getUICellByPosition(item->position);
  // An item whose position has no cell gets no icon; it stays in the data.
  if (!cell) return;
  const bool isSoul = std::dynamic_pointer_cast<Inv::HeroSoul>(item) && pfbHeroSoulRef;
  // Souls use their own template if there is one and fall back to the common one. With neither, a
  // null template is passed on.
  Node* const pfb = isSoul ? &pfbHeroSoulRef->node() : pfbItemRef ? &pfbItemRef->node() : nullptr;
  const Ref<UIItemRef> icon = mDataMgr->CreateUIItemRefEx(rootBagItems, rootDragging, item, pfb);
  icon->cell = cell;
  icon->evtOnBagRefClick = {this, &UIHerosAndBags::onBagRefClick};
  icon->evtOnBagRefDrop = {this, &UIHerosAndBags::onBagRefDrop};
  icon->refresh();
  mUiItems.push_back(icon);
}

void UIHerosAndBags::AddEquipIcon(const ItemPtr& item) {
  const Ref<UIItemRef> icon = mDataMgr->createUIItemRef(FindEquipRoot(item), rootDragging, item);
  // Unlike in AddBagIcon, the creation itself may yield nothing here.
  if (!icon) return;
  icon->cell = getEquipmentCell(icon);
  icon->evtOnBagRefClick = {this, &UIHerosAndBags::onBagRefClick};
  // Worn icons take drops through onHeroRefDrop, those in the bag through onBagRefDrop, so the
  // handler already knows which side the target is on.
  icon->evtOnBagRefDrop = {this, &UIHerosAndBags::onHeroRefDrop};
  icon->useDrag = icon->useScale = true;
  icon->refresh();
  mUiEquipments.push_back(icon);
}

void UIHerosAndBags::ClearIcons(Icons& icons) {
  // The list is emptied before the first icon is destroyed, so nothing that runs meanwhile can
  // find a dying icon in it.
  for (const Ref<UIItemRef>& icon : std::exchange(icons, {})) Destroy(icon);
}

void UIHerosAndBags::Destroy(const Ref<UIItemRef>& icon) {
  if (!icon) return;
  // Cut first, so that an icon on its way out can no longer call back into the bag.
  icon->evtOnBagRefClick = nullptr;
  icon->evtOnBagRefDrop = nullptr;
  icon->node().destroy();
}

Ref<Node> UIHerosAndBags::FindEquipRoot(const ItemPtr& item) const {
  const std::shared_ptr<ItemConfig> row = item->ItCf();
  const auto equipment = std::dynamic_pointer_cast<Conf::EquipmentConf>(row);
  // The type of the config row is asked first; eq_type decides only for rows that are neither
  // artifact nor skin. Equipment with eq_type 2 is a legacy skin, and whatever is left goes to the
  // common equipment root.
  if (std::dynamic_pointer_cast<Conf::ArtifactConf>(row)) return itemUiGroup.artifactUiRoot;
  if (std::dynamic_pointer_cast<Conf::SkinConf>(row)) return itemUiGroup.newSkinUiRoot;
  const bool isOldSkin = equipment && equipment->eq_type == 2;
  return isOldSkin ? itemUiGroup.legacySkinUiRoot : itemUiGroup.equipUiRoot;
}

void UIHerosAndBags::BindHeroModel() {
  if (!rootHeroUI || !mCurHeroData) return;
  for (Hero* const hero : rootHeroUI->node().allBelow<Hero>(true)) {
    // The models are matched by objectID and the first match ends the search. If none matches, no
    // model changes.
    if (hero->objectID != mCurHeroData->objectID) continue;
    hero->SetHeroData(mCurHeroData);
    return;
  }
}

void UIHerosAndBags::RefreshArtifactCells() {
  if (!mUiArt || !mCurHeroData) return;
  // Two conditions have to hold: the current tab allows artifacts, and the hero has at least one
  // extra slot.
  mUiArt->node().active(mShowsArtifacts && mCurHeroData->extra_slot >= 1);
  mUiArt->SetCellSketches(mCurHeroData->objectID);
}

// The handlers are asked in turn, and the first to return true ends the chain. OnItemPageClick
// does so only while its own context is active.
void UIHerosAndBags::onPageClick(Node* button) {
  (void)(OnItemPageClick(button) || OnPetPageClick(button) || OnSoulPageClick(button) ||
         OnSkinPageClick(button));
}

int UIHerosAndBags::Turned(const Node* button, int page, int maxPage) const {
  if (maxPage < 1) return 0;
  // Turns past either end: of 3 pages, going back from page 0 gives (0 - 1 + 3) % 3 = 2, and going
  // on from page 2 gives 3 % 3 = 0. The check above avoids a remainder by zero.
  return (page + (button == &goPrePage->node() ? -1 : 1) + maxPage) % maxPage;
}

bool UIHerosAndBags::OnItemPageClick(Node* button) {
  if (!uiBagTabs.tabItem.context->active()) return false;
  mCurPage = Turned(button, mCurPage, mMaxPage);
  RefreshPage(mCurPage, mMaxPage);
  // Rebuilding the bag also sets the locks anew, which depend on the page.
  mStatus = HB_SK::InitBag;
  return true;
}

void UIHerosAndBags::RefreshPage(int page, int maxPage) {
  // Pages count from 0 inside and from 1 on screen, so page 0 of 3 reads 1/3.
  txtPage->text(fmt::format("{}/{}", page + 1, maxPage));
}

void UIHerosAndBags::SetTabContext(const Node* context) {
  uiBagTabs.ShowContext(context);
  // The four tabs share one label, so it has to be rewritten with the numbers of the tab now
  // shown.
  if (uiBagTabs.tabItem.context == context) RefreshPage(mCurPage, mMaxPage);
  if (uiBagTabs.tabPet.context == context) RefreshPage(mCurPetPage, mMaxPetPage);
  if (uiBagTabs.tabSoul.context == context) RefreshPage(mCurSoulPage, mMaxSoulPage);
  if (uiBagTabs.tabSkin.context == context) RefreshPage(mCurSkinPage, mMaxSkinPage);
}

void UIHerosAndBags::onHeroTabClick(int tab) {
  rootHeroCells->active(tab == 0);
  rootHeroEquipments->active(tab == 0);
}

void UIHerosAndBags::onCellClick(UICell* cell) {
  UIItemPromptBox* const prompt = UIItemPromptBox::sInstance();
  // Open cells ignore the click; only a locked one offers to buy room.
  if (!cell->IsLocked() || !prompt) return;
  prompt->Open({this, &UIHerosAndBags::OnConfirm}, Conf::LangMappingKeys::ITEM_BuyBagCapacity(),
               RequiredGem());
}

// Worked out from the present capacity on each call, so it changes once room has been bought.
// Needs loaded bag data.
int UIHerosAndBags::RequiredGem() const {
  return rules::priceOfBagRoom(*ItemAssets::Instance(), mBagItemData->capacity,
                               Conf::FormulaConfManager::Instance()->GemFactor());
}

void UIHerosAndBags::OnConfirm(int result) {
  if (result <= 0) return;
  // The price is computed again instead of being kept from the prompt, so the present capacity
  // counts. Exactly enough gems will do.
  if (player().GetGem() < RequiredGem()) {
    QuvGameManager::instance()->gemPrompUI->EnterGemShop();
  } else {
    mDataMgr->buyBagCapacity();
  }
}

DESCRIBE(UIHerosAndBags::UiTabRef) { FIELDS(title, context, pfbPath); }

// Compares nodes by identity, so passing null hides each context that is set.
void UIHerosAndBags::UiTabRef::ShowContext(const Node* shown) const {
  if (context) context->active(context == shown);
}

DESCRIBE(UIHerosAndBags::UiBagTabsRef) { FIELDS(tabItem, tabPet, tabSoul, tabSkin); }

void UIHerosAndBags::UiBagTabsRef::ShowContext(const Node* shown) const {
  for (const UiTabRef* const tab : {&tabItem, &tabPet, &tabSoul, &tabSkin}) tab->ShowContext(shown);
}

void UIHerosAndBags::UiBagTabsRef::ShowTitles() const {
  // Pets and souls depend on the same switch, so their two titles appear or vanish together.
  const bool hasPets = QelPet::PetManager::IsRelease();
  show(tabItem.title, true);
  show(tabPet.title, hasPets);
  show(tabSoul.title, hasPets);
  show(tabSkin.title, hasNewSkins());
}

DESCRIBE(UIHerosAndBags::UiRootGroup) {
  FIELDS(equipUiRoot, artifactUiRoot, legacySkinUiRoot, newSkinUiRoot);
}

// The parameter hides the helper of the same name, hence the leading colons here and in the next
// two methods.
void UIHerosAndBags::UiRootGroup::SetEquip(bool show) const { ::show(equipUiRoot, show); }

void UIHerosAndBags::UiRootGroup::SetArtifact(bool show) const { ::show(artifactUiRoot, show); }

void UIHerosAndBags::UiRootGroup::SetSkin(bool show, bool newSkin) const {
  ::show(newSkin ? newSkinUiRoot : legacySkinUiRoot, show);
}

DESCRIBE_ENUM(UIHerosAndBags::HB_SK) { MEMBERS(None, Init, InitHero, InitBag, Ready, Done); }

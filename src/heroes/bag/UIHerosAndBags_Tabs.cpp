/*
 * Fills the pet, soul and skin tabs of the bag and shows the pet at the hero's side. Opening the
 * pet or soul tab loads its template and cells once, counts the pages, shows the tab and lets
 * RefreshCustomItems lay the current page onto the cells, reusing icons. Pet icons are kept in
 * mUiPetItems or, when worn, in mUiEquipPets, and mArmedPet points to the worn one. Dropping a pet
 * changes the screen first and then reports the worn pet through SendEquipPet; a refusal redraws
 * the pets from PetManager. Souls are rearranged without a request from here.
 */
#include "heroes/bag/UIHerosAndBags.h"

#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UISkinBagView.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/cards/UIPetDialogBox.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pet_modes/cards/UIPetSoulRef.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PetSoul.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/grids/UICell.h"
#include "ui/lists/ZVMovableItemView.h"
#include "ui/windows/QuvUIUtility.h"

namespace {

using ItemPtr = UIHerosAndBags::ItemPtr;

// Null for an item that is not a pet, which the drop handlers use as their test.
std::shared_ptr<QelPet::PetItem> petOf(const ItemPtr& item) {
  return std::dynamic_pointer_cast<QelPet::PetItem>(item);
}

// Rounds up and gives at least one page: with 10 cells, 20 items need 19 / 10 + 1 = 2 pages and 21
// need 3. Testing cells for 0 also prevents a division by zero.
int pagesFor(std::size_t items, std::size_t cells) {
  if (items == 0 || cells == 0) return 1;
  return (static_cast<int>(items) - 1) / static_cast<int>(cells) + 1;
}

Ref<UIItemRef> iconOf(const UIHerosAndBags::Icons& icons, const ItemPtr& item) {
  const auto icon = std::ranges::find(icons, item, [](const auto& one) { return one->itRef; });
  return icon == icons.end() ? nullptr : *icon;
}

// Finds the icon that serves as the pattern for copies and hides it, so that it does not show
// among them. Null if the tab has no context or nothing is found at the path.
template <class T>
Ref<T> FindTemplate(const UIHerosAndBags::UiTabRef& tab) {
  T* const pfb = tab.context ? tab.context->find<T>(tab.pfbPath) : nullptr;
  if (pfb) pfb->node().active(false);
  return pfb;
}

}  // namespace

// Gives no cells when the tab or its root is missing. RefreshCustomItems then has nothing to fill
// and pagesFor answers 1.
UIHerosAndBags::Cells UIHerosAndBags::FindCells(const UiTabRef& tab, const char* root,
                                                const CellDrop& onDrop) const {
  Node* const cellRoot = tab.context ? tab.context->find(root) : nullptr;
  if (!cellRoot) return {};
  Cells cells = mDataMgr->getSortUICells(cellRoot, true);
  // These cells are unlocked here one and all, and each gets the drop handler of its tab.
  for (const Ref<UICell>& cell : cells) {
    cell->IsLocked(false);
    cell->evtOnCellDrop = onDrop;
  }
  return cells;
}

void UIHerosAndBags::ShowEquipment() {
  if (rootHeroUI) {
    rootHeroUI->SelectEquipLabel();
    rootHeroUI->ckAvatar->IsChecked(true);
  }
  ShowArtifacts(true);
  ShowWorn(true, false);
}

// The place of a pet around the hero.
Ref<UICell> UIHerosAndBags::PetCell() const {
  const auto cell = std::ranges::find(mEquipmentCells, EConfig::Parts::pet,
                                      [](const Ref<UICell>& one) { return one->mParts; });
  return cell == mEquipmentCells.end() ? nullptr : *cell;
}

void UIHerosAndBags::PutOnHero(UIItemRef* icon) {
  // Without a pet cell the icon keeps its position but is still shown and counted as worn.
  if (const Ref<UICell> cell = PetCell()) {
    icon->SetToPosition(rootHeroEquipments, cell->node().localPosition());
  }
  icon->refresh();
  icon->node().active(true);
  EquipUiPet(icon);
}

// Copies the template beside itself. The item is set before refresh, which draws from it, and the
// copy is switched on because its template is kept hidden.
Ref<UIItemRef> UIHerosAndBags::NewIcon(const UIItemRef* pfb, const ItemPtr& item) const {
  const Ref<UIItemRef> icon = QuvUIUtility::CreateInstance(pfb, pfb->node().parent());
  icon->setDragParent(rootDragging);
  icon->itRef = item;
  icon->refresh();
  icon->node().active(true);
  return icon;
}

// The order matters: the page count needs the cells from LoadPetCells, and RefreshPets returns at
// once while the tab is inactive, so SetTabContext must come before it.
void UIHerosAndBags::OnPetBag() {
  if (!QelPet::PetManager::IsRelease()) return;
  LoadPetCells();
  const auto* const pets = QelPet::PetManager::Instance()->PlayerPetItems();
  mMaxPetPage = pagesFor(pets ? pets->size() : 0, mPetDropCells.size());
  SetTabContext(uiBagTabs.tabPet.context);
  RefreshPets();
}

void UIHerosAndBags::OnSoulBag() {
  if (!QelPet::PetManager::IsRelease()) return;
  LoadSoulCells();
  const auto* const souls = QelPet::PetManager::Instance()->PlayerPetSouls();
  mMaxSoulPage = pagesFor(souls ? souls->size() : 0, mSoulDropCells.size());
  SetTabContext(uiBagTabs.tabSoul.context);
  RefreshSouls();
}

void UIHerosAndBags::OnPetBagClick() {
  OnPetBag();
  ShowEquipment();
}

void UIHerosAndBags::OnSoulBagClick() {
  OnSoulBag();
  ShowEquipment();
}

void UIHerosAndBags::OnSkinBagClick() {
  SetTabContext(uiBagTabs.tabSkin.context);
  // The bag switches to the skin tab even without a hero screen; the rest only brings that
  // screen's own tabs into line.
  if (!rootHeroUI) return;
  rootHeroUI->OnTabSkinClick();
  if (auto* const box = rootHeroUI->ckSkins->get<UICheckboxEx>()) box->IsChecked(true);
}

void UIHerosAndBags::AutoRefreshPets() {
  const Ref<Node>& pets = uiBagTabs.tabPet.context;
  // A hidden tab is left alone, since OnPetBag would bring it to the front. It is filled anew when
  // it is opened.
  if (pets && pets->active()) OnPetBag();
}

// Moves the hero's pet cell to a given point, converted to the coordinates of the cell's parent.
// The depth is set to 0.
void UIHerosAndBags::CopyPetItemPosition(float x, float y, float z) {
  const Ref<UICell> cell = PetCell();
  if (!cell) return;
  const Vec3 place = cell->node().parent()->toLocal({x, y, z});
  cell->node().localPosition({place.x, place.y, 0});
}

void UIHerosAndBags::RefreshHeroPet() {
  // Everything is hidden before the early returns, so a hero without a pet does not show the pet
  // of the hero before.
  for (const Ref<UIItemRef>& icon : mUiEquipPets) icon->node().active(false);
  if (mArmedPet) mArmedPet->node().active(false);
  if (!mCurHeroData || !QelPet::PetManager::IsRelease()) return;
  const auto pet = QelPet::PetManager::Instance()->GetPetItemByHero(true, mCurHeroData->objectID);
  if (!pet) return;
  // The pet tab may not have been opened yet, and GetHeroEquipItem cannot make an icon without the
  // template loaded here.
  LoadPetCells();
  mArmedPet = GetHeroEquipItem(pet);
  if (mArmedPet) PutOnHero(mArmedPet);
}

// Shows one page of items on the cells. Icons are a pool: each is released first, then reused for
// the items of the page, and make is called only when no free one is left.
void UIHerosAndBags::RefreshCustomItems(Icons& icons, const ItemList& items, const Cells& cells,
                                        const NewUiItem& make, const IsItemDataValid& filter,
                                        int page) const {
  for (const Ref<UIItemRef>& icon : icons) {
    // A null itRef marks an icon as free for the search below.
    icon->itRef = nullptr;
    icon->node().active(false);
  }
  // With 12 cells, page 2 begins at item 24. The loop ends at the last cell or the last item,
  // whichever comes first.
  const int first = page * static_cast<int>(cells.size());
  for (int i = 0; i < std::ssize(cells) && first + i < std::ssize(items); ++i) {
    const ItemPtr& item = items[first + i];
    // A filtered item leaves its cell empty, because the cell index moves on with the item index.
    // An empty filter lets every item through.
    if (filter && !filter(item)) continue;
    auto free = std::ranges::find(icons, nullptr, [](const auto& one) { return one->itRef; });
    if (free == icons.end()) {
      const Ref<UIItemRef> made = make(item);
      if (!made) continue;
      // insert may move the list in memory, so the iterator it returns is used from here on.
      free = icons.insert(icons.end(), made);
    }
    const Ref<UIItemRef> icon = *free;
    icon->cell = cells[i];
    icon->SetToPosition(icon->node().parent(), cells[i]->node().localPosition());
    icon->itRef = item;
    // The position becomes the item's index in the list: cell 3 on page 1 with 12 cells is 15.
    item->position = first + i;
    icon->refresh();
    icon->node().active(true);
  }
}

void UIHerosAndBags::LoadPetCells() {
  // The template doubles as the mark that loading is done. If it was not found, the next call
  // tries again.
  if (pfbPetItem || !QelPet::PetManager::IsRelease()) return;
  pfbPetItem = FindTemplate<QelPet::UIPetItemRef>(uiBagTabs.tabPet);
  mPetDropCells = FindCells(uiBagTabs.tabPet, sPetCellRoot, {this, &UIHerosAndBags::OnPetCellDrop});
}

void UIHerosAndBags::LoadSoulCells() {
  if (pfbSoul || !QelPet::PetManager::IsRelease()) return;
  pfbSoul = FindTemplate<QelPet::UIPetSoulRef>(uiBagTabs.tabSoul);
  mSoulDropCells =
      FindCells(uiBagTabs.tabSoul, sSoulCellRoot, {this, &UIHerosAndBags::OnSoulCellDrop});
}

void UIHerosAndBags::RefreshPets() {
  const auto* const pets = QelPet::PetManager::Instance()->PlayerPetItems();
  if (!uiBagTabs.tabPet.context || !uiBagTabs.tabPet.context->active() || !pfbPetItem) return;
  // A worn pet is left out, since RefreshHeroPet below shows it beside the hero.
  const IsItemDataValid isFree = {this, [](const ItemPtr& item) {
                                    const auto pet = petOf(item);
                                    return pet && !pet->IsEquip();
                                  }};
  RefreshCustomItems(mUiPetItems, pets ? ItemList(pets->begin(), pets->end()) : ItemList(),
                     mPetDropCells, {this, &UIHerosAndBags::NewPetIcon}, isFree, mCurPetPage);
  RefreshHeroPet();
}

void UIHerosAndBags::RefreshSouls() {
  const auto* const souls = QelPet::PetManager::Instance()->PlayerPetSouls();
  if (!uiBagTabs.tabSoul.context || !uiBagTabs.tabSoul.context->active() || !pfbSoul) return;
  RefreshCustomItems(mUiSoulItems, souls ? ItemList(souls->begin(), souls->end()) : ItemList(),
                     mSoulDropCells, {this, &UIHerosAndBags::NewSoulIcon}, {}, mCurSoulPage);
  // Done here for souls, so OnSoulPageClick does not repeat it; for pets OnPetPageClick does it.
  RefreshPage(mCurSoulPage, mMaxSoulPage);
}

Ref<UIItemRef> UIHerosAndBags::NewPetIcon(const ItemPtr& pet) {
  const Ref<UIItemRef> icon = NewIcon(pfbPetItem, pet);
  icon->evtOnBagRefClick = {this, &UIHerosAndBags::OnPetItemRefClick};
  icon->evtOnBagRefDrop = {this, &UIHerosAndBags::OnPetItemRefDrop};
  return icon;
}

Ref<UIItemRef> UIHerosAndBags::NewSoulIcon(const ItemPtr& soul) {
  const Ref<UIItemRef> icon = NewIcon(pfbSoul, soul);
  icon->evtOnBagRefClick = {this, &UIHerosAndBags::OnPetSoulRefClick};
  icon->evtOnBagRefDrop = {this, &UIHerosAndBags::OnPetSoulRefDrop};
  return icon;
}

// The result tells whether the pet tab is showing, not whether the page changed. On the first or
// last page the click still counts as handled if the page stays the same.
bool UIHerosAndBags::OnPetPageClick(Node* button) {
  if (!uiBagTabs.tabPet.context || !uiBagTabs.tabPet.context->active()) return false;
  const int page = Turned(button, mCurPetPage, mMaxPetPage);
  if (page != mCurPetPage) {
    mCurPetPage = page;
    RefreshPets();
    RefreshPage(mCurPetPage, mMaxPetPage);
  }
  return true;
}

bool UIHerosAndBags::OnSoulPageClick(Node* button) {
  if (!uiBagTabs.tabSoul.context || !uiBagTabs.tabSoul.context->active()) return false;
  const int page = Turned(button, mCurSoulPage, mMaxSoulPage);
  if (page != mCurSoulPage) {
    mCurSoulPage = page;
    RefreshSouls();
  }
  return true;
}

bool UIHerosAndBags::OnSkinPageClick(Node* button) {
  if (!uiBagTabs.tabSkin.context || !uiBagTabs.tabSkin.context->active()) return false;
  const int page = Turned(button, mCurSkinPage, mMaxSkinPage);
  if (page != mCurSkinPage) {
    mCurSkinPage = page;
    // The skin view draws its own page, so it is told the new number instead of being filled from
    // here.
    if (const Ref<QuvUI::UISkinBagView> skins = SkinView()) skins->OnPageChanged(mCurSkinPage);
    RefreshPage(mCurSkinPage, mMaxSkinPage);
  }
  return true;
}

// True means that the drop is dealt with. A pet that is not on defense gives true even on a wrong
// cell, where nothing happens; other items and defending pets are left to onHeroCellDrop.
bool UIHerosAndBags::CheckHeroPetCellDrop(UICell* cell, UIItemRef* dragged) {
  const auto pet = petOf(dragged->itRef);
  if (!pet || pet->IsDefense()) return false;
  if (cell->mParts == EConfig::Parts::pet || IsCustomCell(*cell, EConfig::Parts::pet)) {
    ArmedHeroPet(dragged);
  }
  return true;
}

// Makes the icon's pet the worn one. The icon must hold a pet, as the last line uses the result of
// petOf without a test.
void UIHerosAndBags::ArmedHeroPet(UIItemRef* icon) {
  if (mArmedPet == icon || !mCurHeroData) return;
  // The pet worn so far takes the place the new one leaves, both on the screen and in its position
  // number.
  if (const Ref<UIItemRef> old = mArmedPet; old && old->itRef) {
    old->SetToPosition(pfbPetItem->node().parent(), icon->LastPos());
    old->itRef->position = icon->itRef->position;
    old->refresh();
    UnEquipUiPet(old);
  }
  mArmedPet = icon;
  PutOnHero(icon);
  SendEquipPet(petOf(icon->itRef)->pet_id);
}

void UIHerosAndBags::SendEquipPet(const std::string& petId) {
  if (!mCurHeroData) return;
  QelPet::PetManager::Instance()->SendEquipHeroPet(petId, mCurHeroData->objectID,
                                                   {this, &UIHerosAndBags::OnEquipHeroPetReceived});
}

void UIHerosAndBags::OnEquipHeroPetReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (evt->code != ServerErrorCode::OK) {
    tellRefusal("", static_cast<int>(evt->code));
    // The icons were moved before the answer, so a refusal has to redraw them from the pets
    // PetManager holds.
    RefreshPets();
  }
  CheckTheSwordCfx();
}

void UIHerosAndBags::OnPetCellDrop(UICell* cell, UIItemRef* icon) {
  const auto pet = petOf(icon->itRef);
  if (!pet) return;
  const auto index = std::ranges::find(mPetDropCells, cell, &Ref<UICell>::get);
  icon->SetToPosition(pfbPetItem->node().parent(), cell->node().localPosition());
  // Remembered because mArmedPet is cleared below, while the request goes out last.
  const bool wasWorn = mArmedPet == icon;
  if (wasWorn) {
    UnEquipUiPet(icon);
    mArmedPet = nullptr;
  }
  // Cell 3 on page 2 with 12 cells gives 3 + 2 * 12 = 27. The cell has to be one of mPetDropCells.
  pet->position = static_cast<int>(index - mPetDropCells.begin()) +
                  mCurPetPage * static_cast<int>(mPetDropCells.size());
  icon->refresh();
  // A worn pet that goes back to the bag leaves no pet to name, so "-1" is sent in place of an id.
  // A move within the bag sends nothing.
  if (wasWorn) SendEquipPet("-1");
}

void UIHerosAndBags::OnPetItemRefClick(UIItemRef* icon) {
  QelPet::UIPetDialogBox::Open(icon->itRef);
}

// Swaps two pets. If one of them is the worn pet, the other becomes worn and the server is told;
// otherwise just their places and positions change.
void UIHerosAndBags::OnPetItemRefDrop(UIItemRef* target, UIItemRef* dragged) {
  const auto one = petOf(target->itRef), two = petOf(dragged->itRef);
  if (!one || !two) return;
  const bool changes = mArmedPet == target || mArmedPet == dragged;
  // Defense matters only when the worn pet would change. Two pets in the bag may swap places even
  // if one is defending.
  if (changes && (one->IsDefense() || two->IsDefense())) {
    return showTip("已驻防");
  }
  // This is the pet that will be worn after the swap, so it is the one that is not mArmedPet now.
  // It stays null for a swap inside the bag.
  const Ref<UIItemRef> worn = !changes ? nullptr : mArmedPet == dragged ? target : dragged;
  const Ref<UIItemRef> free = worn == target ? dragged : target;
  // Saved because the next line already moves the target.
  const Vec3 place = target->LastPos();
  target->SetToPosition(target->node().parent(), dragged->LastPos());
  dragged->SetToPosition(dragged->node().parent(), place);
  std::swap(one->position, two->position);
  if (worn) {
    mArmedPet = worn;
    UnEquipUiPet(free);
    // The pet taken off goes back under the parent of the bag icons, as it was beside the hero
    // until now.
    free->SetToPosition(pfbPetItem->node().parent(), free->LastPos());
    PutOnHero(worn);
  }
  target->refresh();
  dragged->refresh();
  if (worn) SendEquipPet(petOf(worn->itRef)->pet_id);
}

void UIHerosAndBags::OnSoulCellDrop(UICell* cell, UIItemRef* icon) {
  if (!std::dynamic_pointer_cast<QelPet::PetSoul>(icon->itRef)) return;
  const auto index = std::ranges::find(mSoulDropCells, cell, &Ref<UICell>::get);
  icon->SetToPosition(pfbSoul->node().parent(), cell->node().localPosition());
  icon->cell = cell;
  // Counted as for pets: the cell's index plus the cells of the pages before it.
  icon->itRef->position = static_cast<int>(index - mSoulDropCells.begin()) +
                          mCurSoulPage * static_cast<int>(mSoulDropCells.size());
  icon->refresh();
}

void UIHerosAndBags::OnPetSoulRefClick(UIItemRef* icon) {
  QelPet::UIPetDialogBox::Open(icon->itRef);
}

void UIHerosAndBags::OnPetSoulRefDrop(UIItemRef* target, UIItemRef* dragged) {
  if (!std::dynamic_pointer_cast<QelPet::PetSoul>(dragged->itRef)) return;
  const Vec3 place = target->LastPos();
  target->SetToPosition(target->node().parent(), dragged->LastPos());
  dragged->SetToPosition(dragged->node().parent(), place);
  std::swap(target->cell, dragged->cell);
  target->refresh();
  dragged->refresh();
}

// Keeps an icon in one of the two lists: it is erased from the other and added only if not there
// yet, so repeated calls make no duplicates.
void UIHerosAndBags::SetEquipUiPet(UIItemRef* icon, bool equip) {
  if (!icon) return;
  Icons& to = equip ? mUiEquipPets : mUiPetItems;
  std::erase(equip ? mUiPetItems : mUiEquipPets, icon);
  if (std::ranges::find(to, icon, &Ref<UIItemRef>::get) == to.end()) to.push_back(icon);
}

Ref<UIItemRef> UIHerosAndBags::GetPetUI(const ItemPtr& item) const {
  return iconOf(mUiPetItems, item);
}

Ref<UIItemRef> UIHerosAndBags::GetSoulUI(const ItemPtr& item) const {
  return iconOf(mUiSoulItems, item);
}

// Prefers the icon made for this pet earlier. Gives null while the template is not loaded, and
// RefreshHeroPet tests for that.
Ref<UIItemRef> UIHerosAndBags::GetHeroEquipItem(const ItemPtr& pet) {
  if (const Ref<UIItemRef> icon = iconOf(mUiEquipPets, pet)) return icon;
  return pfbPetItem ? NewPetIcon(pet) : nullptr;
}

Ref<QuvUI::UISkinBagView> UIHerosAndBags::SkinView() {
  // The view is looked up until it is found and then kept. The page count below is worked out on
  // that first find, from the fixed maximum of skins and not from the number the player owns.
  if (mSkinView) return mSkinView;
  mSkinView = get<QuvUI::UISkinBagView>();
  if (!mSkinView || !mSkinView->bagView) return mSkinView;
  mMaxSkinPage = pagesFor(QuvData::SkinDataManager::cMaxSkins, mSkinView->bagView->uiCells.size());
  RefreshPage(mCurSkinPage, mMaxSkinPage);
  return mSkinView;
}

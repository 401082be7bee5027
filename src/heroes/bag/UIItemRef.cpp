/*
 * Draws an item as an icon and keeps it in step with the item's data. refresh is the centre: it
 * listens to the item, sends the icon home and sets picture, count, level, effect and smith badge.
 * A drag begins with OnPress, moves with OnDrag and ends with the release, which leaves the status
 * at Drop. The next onFrame then refreshes, which clears the status and puts the icon back.
 */
#include "heroes/bag/UIItemRef.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Tween.h"
#include "engine/widgets/UiRoot.h"
#include "game/QELUtility.h"
#include "heroes/bag/UIItemDialogBox.h"
#include "heroes/data/UIHeroSoulDialogBox.h"
#include "heroes/screens/UISkinDialogView.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/SmithData.h"
#include "pet_modes/cards/UIPetDialogBox.h"
#include "pets/collection/PetSoul.h"
#include "ui/grids/UICell.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE_ENUM(DragSK) { MEMBERS(None, Drag, Drop, Released); }

DESCRIBE(UIItemRef, Component) {
  PARTS(dragRoot, spriteQuality, spriteIcon, txtQty, txtLv, rootHammer, useDrag, useScale, scaleTo,
        duration);
  FIELDS(itRef, cell);
  PARTS(sIconBox, gpSmith, txtSmLv, pfbHammer);
  PROPERTIES(IsSelected, LastPos);
  HANDLERS(OnClick, OnPress, OnDrag, OnDrop);
  FUNCTIONS(refresh, Refresh, SetCustomLevel, ShowAddStack, SetShowQuantity);
}

Ref<UIItemRef> UIItemRef::Create(const ItemPtr& item) {
  const Ref<UIItemRef> icon = NewUiItemRef(nullptr);
  // NewUiItemRef has just switched dragging off, so it is switched on again here.
  icon->useDrag = true;
  icon->itRef = item;
  icon->refresh();
  return icon;
}

Ref<UIItemRef> UIItemRef::Create(const std::string& item_code, int level, int stack) {
  const ItemPtr sample = ItemDataManager::Instance()->newDefaultItem(item_code, level);
  // The caller gets null when no item can be made for the code.
  if (!sample) return nullptr;
  sample->stack = stack;
  return Create(sample);
}

Ref<UIItemRef> UIItemRef::NewUiItemRef(Node* root) { return NewUiItemRefEx(root, nullptr); }

Ref<UIItemRef> UIItemRef::NewUiItemRefEx(Node* root, const UIItemRef* pfb) {
  const Ref<UIItemRef> icon =
      QuvUIUtility::CreateInstance(pfb ? pfb : FindPrefab(nullptr).get(), root);
  // Overrides what the template says; the caller sets itRef and calls refresh.
  icon->useDrag = icon->useScale = false;
  return icon;
}

// Unlike NewUiItemRefEx, this keeps the useDrag and useScale of the template, and the icon is
// drawn at once.
Ref<UIItemRef> UIItemRef::NewCustomItemRef(Node* root, const ItemPtr& item, const UIItemRef* pfb) {
  const Ref<UIItemRef> icon =
      QuvUIUtility::CreateInstance(pfb ? pfb : FindPrefab(item).get(), root);
  icon->itRef = item;
  icon->refresh();
  return icon;
}

Ref<UIItemRef> UIItemRef::FindPrefab(const ItemPtr& item) {
  // A null item fails all three casts and so gets the shared template; NewUiItemRefEx relies on
  // this.
  const Inv::Item* const shown = item.get();
  if (dynamic_cast<const QelPet::PetSoul*>(shown))
    return Resources::load<UIItemRef>("Prefabs/UIPetSoulRef");
  if (dynamic_cast<const Inv::HeroSoul*>(shown))
    return Resources::load<UIItemRef>("Prefabs/UIHeroSoulRef");
  if (dynamic_cast<const Inv::SkinData*>(shown))
    return Resources::load<UIItemRef>("Prefabs/UISkinRef");
  return PrefabAssets::Instance()->prefabUIItemRef;
}

void UIItemRef::refresh(int exNum) {
  mStatus = DragSK::None;
  // Comes before the check for null, so that an emptied icon stops listening to its former item.
  Observe(itRef);
  if (!itRef) return;
  GoHome();
  const std::shared_ptr<ItemConfig> row = itRef->ItCf();
  if (row) ShowPicture(*row);
  // A stack of 5 with exNum 2 shows x3. A count of 1 or less hides the label unless mAlwaysShowQty
  // is set.
  const int count = itRef->stack - exNum;
  if (txtQty) {
    txtQty->node().parent()->active(mAlwaysShowQty || count > 1);
    txtQty->text(fmt::format("x{}", count));
  }
  SetCustomLevel();
  ShowEffect(itRef->HasItemCfx());
  const auto smithing = gpSmith ? itRef->SmData() : nullptr;
  if (gpSmith) gpSmith->active(smithing != nullptr);
  // The badge counts one above MaxLevel: 2 is shown as 3.
  if (smithing && txtSmLv) txtSmLv->text(std::to_string(smithing->MaxLevel() + 1));
}

// Back from a drag: to its parent, its cell and its size.
void UIItemRef::GoHome() {
  if (useDrag && mCachedParent) node().parent(mCachedParent);
  SetDepths();
  if (useScale) TweenScale::begin(node(), duration, Vec3::one());
  // The cell's local position is taken over unchanged, so the icon's parent and the cell's parent
  // must share an origin.
  if (cell) node().localPosition(cell->node().localPosition());
}

void UIItemRef::ShowPicture(const ItemConfig& row) {
  if (spriteQuality) {
    // A background named in the row wins; otherwise the frame's name is the prefix followed by the
    // quality.
    spriteQuality->picture(row.background.empty() ? PreItemStr + enumText(row.quality)
                                                  : row.background);
    spriteQuality->naturalSize();
  }
  spriteIcon->picture(row.sprite);
  spriteIcon->naturalSize();
  if (sIconBox) QELUtility::SetSpritePerfectScale(spriteIcon, sIconBox->size());
  spriteIcon->grey = itRef->IsValid() ? 0 : 1;
}

// The effect is loaded when it is first needed and afterwards just switched on and off. If its
// original cannot be loaded, the icon goes without.
void UIItemRef::ShowEffect(bool show) {
  if (show && !mGoCfx) {
    const Node* const original = Resources::load<Node>(cCfxArtifactName);
    if (!original) return;
    mGoCfx = Node::instantiate(original, &node());
    mGoCfx->localPosition({});
    mGoCfx->localScale(Vec3::one());
    QELUtility::SetLayer(mGoCfx, node().layer);
  }
  if (mGoCfx) mGoCfx->active(show);
}

void UIItemRef::SetCustomLevel() {
  if (!txtLv) return;
  txtLv->node().parent()->active(itRef->level > 0);
  txtLv->text(fmt::format("+{}", itRef->level));
}

void UIItemRef::Refresh(int exNum, bool moreLv) {
  // Must come first, because it writes the plain level: "+3" is then replaced by ">=3".
  refresh(exNum);
  if (moreLv && txtLv && itRef->level > 0) txtLv->text(fmt::format(">={}", itRef->level));
}

void UIItemRef::ShowAddStack() {
  // An add_stack below 1 counts as the whole stack: with a stack of 4 it becomes 4 and "x4" is
  // shown. The value is written into the item itself, so others who hold the item see it too.
  if (itRef->add_stack < 1) itRef->add_stack = itRef->stack;
  txtQty->text(fmt::format("x{}", itRef->add_stack));
}

void UIItemRef::IsSelected(bool selected) {
  mSelected = selected;
  setHammer(pfbHammer ? pfbHammer : PrefabAssets::Instance()->prefabHammer, selected);
}

void UIItemRef::setHammer(const Node* pfb, bool show) {
  // The mark is made once and kept. A later call with another template just shows or hides the
  // first one.
  if (show && !mTransHammer && pfb) {
    mTransHammer = Node::instantiate(pfb, rootHammer);
    mTransHammer->localPosition({});
    mTransHammer->localScale(Vec3::one());
  }
  rootHammer->active(show);
}

// Nothing moves here. The parent takes effect in the next GoHome, and the position is kept for
// LastPos.
void UIItemRef::SetToPosition(Node* parent, Vec3 position) {
  mCachedParent = parent;
  mLastPos = position;
}

void UIItemRef::setParent(Node* parent, bool immediately) { SetCachedParent(parent, immediately); }

void UIItemRef::SetCachedParent(Node* parent, bool immediately) {
  // The same home again changes nothing, even with immediately set.
  if (mCachedParent == parent) return;
  mCachedParent = parent;
  if (!immediately) return;
  node().parent(parent);
  SetDepths();
}

void UIItemRef::setDragParent(Node* parent) { mDragParent = parent; }

void UIItemRef::RefreshPosition() {
  // Without a position delegate the icon stays where GoHome has put it.
  if (!mCalUiDlg) return;
  const Vec3 place = mCalUiDlg(itRef);
  const Ref<Node> parent = mIFindRoot ? mIFindRoot(itRef) : mCachedParent;
  // The parent is set before the position, since a local position counts from the parent.
  if (parent) node().parent(parent);
  node().localPosition(place);
}

void UIItemRef::OnClick() {
  // A handler set by the screen replaces all that follows.
  if (evtOnBagRefClick) return evtOnBagRefClick(this);
  UIItemDialogBox* const dialog = UIItemDialogBox::sInstance();
  if (!dialog || !itRef || !itRef->CanAddToBag()) return;
  // Souls, pets and skins have dialogs of their own. They are tried in this order, and the first
  // that opens ends the search; the general dialog is for the rest.
  const bool shown = QuvUI::UIHeroSoulDialogBox::Open(itRef, {}) ||
                     QelPet::UIPetDialogBox::Open(itRef) ||
                     QuvUI::UISkinDialogView::Open(itRef, nullptr);
  if (!shown) dialog->OpenDialogWithItem(this);
}

void UIItemRef::OnPress(bool pressed) {
  if (!useDrag) return;
  mIsDragging = false;
  // So that the release reaches what lies below.
  if (auto* const box = get<BoxCollider>()) box->enabled(!pressed);
  // A release without any drag comes here too, and the next onFrame then redraws the icon in its
  // place.
  if (!pressed) mStatus = DragSK::Drop;
}

void UIItemRef::OnDrag(Vec2 delta) {
  if (!useDrag) return;
  // The exchange returns the former value, so BeginDrag runs on the first movement after a press
  // and not on the later ones.
  if (!std::exchange(mIsDragging, true)) BeginDrag();
  // Turns pixels into units of the UI: at 0.5 units per pixel, a move of 10 pixels shifts the icon
  // by 5.
  const float unit = mRoot ? mRoot->unitsPerPixel() : 1;
  node().localPosition(node().localPosition() + delta * unit);
}

void UIItemRef::BeginDrag() {
  mStatus = DragSK::Drag;
  // The new parent comes first, because the root is then searched among its ancestors.
  if (mDragParent) node().parent(mDragParent);
  mRoot = node().nearestAbove<UiRoot>();
  const Vec3 place = node().localPosition();
  node().localPosition({place.x, place.y, 0});
  SetDepths();
  if (!useScale) return;
  auto& tween = TweenScale::begin(node(), duration, scaleTo);
  tween.easeIn = tween.easeOut = true;
}

void UIItemRef::OnDrop(Node* dropped) {
  // The icon that receives the drop raises the event, with itself as target. Dropped nodes that
  // are not item icons are ignored.
  if (auto* const icon = dropped ? dropped->get<UIItemRef>() : nullptr) evtOnBagRefDrop(this, icon);
}

void UIItemRef::onWake() { dragRoot = &node(); }

void UIItemRef::onStart() { Observe(itRef); }

void UIItemRef::onFrame() {
  if (mStatus != DragSK::Drop) return;
  // Sets the status back to None, so this runs once for a release. RefreshPosition follows, so
  // that the screen's delegate has the last word over GoHome.
  refresh();
  RefreshPosition();
}

// An icon that is hidden under the finger hears no release.
void UIItemRef::onDisable() {
  // A collider that is still off means that a press has not ended; the release is made up here,
  // which also switches it on again.
  const auto* const box = get<BoxCollider>();
  if (box && !box->enabled()) OnPress(false);
}

// The item may outlive the icon and must not call it afterwards.
void UIItemRef::onDestroy() { Observe(nullptr); }

// Icons are used again for other items.
void UIItemRef::Observe(const ItemPtr& item) {
  // Returning here keeps the icon from subscribing twice to one item, as refresh comes by often.
  if (mObserved == item) return;
  if (mObserved) mObserved->sOnDataChanged() -= {this, &UIItemRef::OnItemChanged};
  mObserved = item;
  if (item) item->sOnDataChanged() += {this, &UIItemRef::OnItemChanged};
}

void UIItemRef::OnItemChanged(const Inv::Item& /*item*/) { refresh(); }

void UIItemRef::SetDepths() {
  constexpr int step = 10;
  for (Widget* const widget : node().allBelow<Widget>(true)) {
    // A depth of 10 or more counts as raised, so repeated calls do not add up: 3 becomes 13 for
    // the drag, stays 13, and returns to 3. This needs resting depths from 0 to 9.
    const bool raised = widget->depth >= step;
    if (raised != mIsDragging) widget->depth += mIsDragging ? step : -step;
  }
}

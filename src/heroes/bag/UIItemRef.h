// The icon of an item, wherever items are shown: picture, frame, number, level, marks. It can be
// dragged onto cells and other icons and goes home when nobody takes it there. What a drop or a
// click means is up to the screen; without a word from it, a click opens the item's dialog.
//
// A screen sets itRef and calls refresh.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class UICell;
class UiRoot;
struct ItemConfig;
namespace Inv {
struct Item;
}

enum class DragSK : int { None = 0, Drag = 1, Drop = 2, Released = 3 };

// Where the icon of an item belongs, and below which node.
using CalculateUiPosition = Delegate<Vec3(const std::shared_ptr<Inv::Item>& item)>;
using IFindItemRoot = Delegate<Ref<Node>(const std::shared_ptr<Inv::Item>& item)>;

class UIItemRef : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  static constexpr const char* PreItemStr = "ITEM_";  // begins the names of frames
  static constexpr const char* cCfxArtifactName = "cfx_artifact";

  Ref<Node> dragRoot;  // what moves: its own node
  Ref<Image> spriteQuality, spriteIcon;
  Ref<Label> txtQty, txtLv;  // hidden with their parents
  Ref<Node> rootHammer;      // holds the mark of a selected item
  bool useDrag = true;
  bool useScale = false;  // it grows while it is dragged
  Vec3 scaleTo = Vec3::one();
  float duration = 1;  // of growing, in seconds
  ItemPtr itRef;       // what it shows
  Ref<UICell> cell;    // on which it lies
  Delegate<void(UIItemRef* icon)> evtOnBagRefClick;
  Delegate<void(UIItemRef* target, UIItemRef* dragged)> evtOnBagRefDrop;
  Ref<Image> sIconBox;  // its scale is the room for the picture
  Ref<Node> gpSmith;    // the badge of smithed items
  Ref<Label> txtSmLv;
  Ref<Node> pfbHammer;  // the mark; else the one that all share

  // Icons made from the shared template, or from the one for this kind of item.
  static Ref<UIItemRef> Create(const ItemPtr& item);
  static Ref<UIItemRef> Create(const std::string& item_code, int level = 0, int stack = 1);
  static Ref<UIItemRef> NewUiItemRef(Node* root);  // not to be dragged
  static Ref<UIItemRef> NewUiItemRefEx(Node* root, const UIItemRef* pfb);
  static Ref<UIItemRef> NewCustomItemRef(Node* root, const ItemPtr& item, const UIItemRef* pfb);
  static Ref<UIItemRef> FindPrefab(const ItemPtr& item);

  void onDestroy() override;
  virtual void refresh(int exNum = 0);  // exNum: so many fewer are shown
  virtual void SetCustomLevel();
  virtual void SetToPosition(Node* parent, Vec3 position);

  void Refresh(int exNum, bool moreLv);  // moreLv: this level or higher
  void ShowAddStack();                   // the number that has just been gained
  void SetShowQuantity(bool show) { mAlwaysShowQty = show; }  // of single items too
  bool IsSelected() const { return mSelected; }
  void IsSelected(bool selected);
  void setHammer(const Node* pfb, bool show);  // the mark alone

  // Where it goes when it is not dragged.
  void setParent(Node* parent, bool immediately);
  void SetCachedParent(Node* parent, bool immediately);
  void setDragParent(Node* parent);
  Vec3 LastPos() const { return mLastPos; }
  void SetUiPositionDelegate(const CalculateUiPosition& position) { mCalUiDlg = position; }
  void SetFindItemRoot(const IFindItemRoot& find) { mIFindRoot = find; }
  void RefreshPosition();

  void OnClick();
  void OnPress(bool pressed);
  void OnDrag(Vec2 delta);
  void OnDrop(Node* dropped);

  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDisable() override;

 protected:
  Vec3 mLastPos;

 private:
  void BeginDrag();
  void GoHome();
  void ShowPicture(const ItemConfig& row);
  void ShowEffect(bool show);
  void Observe(const ItemPtr& item);  // instead of the one before
  void OnItemChanged(const Inv::Item& item);
  void SetDepths();  // in front of all others while it is dragged

  ItemPtr mObserved;
  Ref<Node> mTransHammer;
  Ref<Node> mCachedParent;  // its home
  Ref<Node> mDragParent;
  bool mIsDragging = false;
  DragSK mStatus{};
  Ref<UiRoot> mRoot;
  Ref<Node> mGoCfx;
  bool mSelected = false;
  bool mAlwaysShowQty = false;
  CalculateUiPosition mCalUiDlg;
  IFindItemRoot mIFindRoot;
  DESCRIBED(UIItemRef)
};

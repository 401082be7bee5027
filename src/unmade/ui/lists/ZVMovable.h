// Elements that the player drags, and places to drop them. One that is dropped goes home; what the
// drop means is up to the screen.
#pragma once

#include "engine/object/Component.h"
#include "heroes/bag/UIItemRef.h"

class Node;
class UiRoot;

namespace QuvUI {

class ZVDropContainer : public Component {
 public:
  virtual void OnDrop(Node* dropped);
  DESCRIBED(ZVDropContainer)
};

class ZVMovable : public ZVDropContainer {
 public:
  bool useDrag = true;
  bool useScale = false;  // it grows while it is held
  Vec3 scaleTo = Vec3::one();
  float duration = 1;  // of growing, in seconds
  Ref<Node> dragRoot;  // what moves and grows; by default its own node

  virtual void OnMovableChanged();  // goes home and grows back
  void SetDragParent(Node* parent);
  void SetParent(Node* parent, bool immediately);
  void SetData(const Value& data) { mData = data; }
  const Value& Data() const { return mData; }
  void SetMovableDrop(ZVDropContainer* container);

  void OnPress(bool pressed);
  void OnDrag(Vec2 delta);
  void onWake() override;
  void onFrame() override;

 private:
  void BeginDrag();
  void Grow(bool larger);  // or back

  bool mIsDragging = false;
  DragSK mStatus = DragSK::None;
  Ref<UiRoot> mRoot;
  Ref<Node> mDragParent;    // while it is dragged
  Ref<Node> mCachedParent;  // its home
  Value mData;
  DESCRIBED(ZVMovable)
};

}  // namespace QuvUI

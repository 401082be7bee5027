#include "heroes/bag/UIItemRef.h"

#include "engine/object/Node.h"

DESCRIBE(UIItemRef, Component) {
  PARTS(dragRoot, spriteQuality, spriteIcon, txtQty, txtLv, rootHammer, useDrag, useScale, scaleTo,
        duration);
  FIELDS(itRef, cell);
  PARTS(sIconBox, gpSmith, txtSmLv, pfbHammer);
  HANDLERS(OnClick, OnPress, OnDrag, OnDrop);
}

Ref<UIItemRef> UIItemRef::Create(const ItemPtr& /*item*/) { NOT_BUILT(); }

Ref<UIItemRef> UIItemRef::Create(const std::string& /*item_code*/, int /*level*/, int /*stack*/) {
  NOT_BUILT();
}

Ref<UIItemRef> UIItemRef::NewUiItemRef(Node* /*root*/) { NOT_BUILT(); }

Ref<UIItemRef> UIItemRef::NewUiItemRefEx(Node* /*root*/, const UIItemRef* /*pfb*/) { NOT_BUILT(); }

Ref<UIItemRef> UIItemRef::NewCustomItemRef(Node* /*root*/, const ItemPtr& /*item*/,
                                           const UIItemRef* /*pfb*/) {
  NOT_BUILT();
}

Ref<UIItemRef> UIItemRef::FindPrefab(const ItemPtr& /*item*/) { NOT_BUILT(); }

void UIItemRef::onDestroy() { NOT_BUILT(); }

void UIItemRef::refresh(int /*exNum*/) { NOT_BUILT(); }

void UIItemRef::SetCustomLevel() { NOT_BUILT(); }

void UIItemRef::SetToPosition(Node* /*parent*/, Vec3 /*position*/) { NOT_BUILT(); }

void UIItemRef::Refresh(int /*exNum*/, bool /*moreLv*/) { NOT_BUILT(); }

void UIItemRef::ShowAddStack() { NOT_BUILT(); }

void UIItemRef::IsSelected(bool /*selected*/) { NOT_BUILT(); }

void UIItemRef::setHammer(const Node* /*pfb*/, bool /*show*/) { NOT_BUILT(); }

void UIItemRef::setParent(Node* /*parent*/, bool /*immediately*/) { NOT_BUILT(); }

void UIItemRef::SetCachedParent(Node* /*parent*/, bool /*immediately*/) { NOT_BUILT(); }

void UIItemRef::setDragParent(Node* parent) { mDragParent = parent; }

void UIItemRef::RefreshPosition() { NOT_BUILT(); }

void UIItemRef::OnClick() { NOT_BUILT(); }

void UIItemRef::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void UIItemRef::OnDrag(Vec2 /*delta*/) { NOT_BUILT(); }

void UIItemRef::OnDrop(Node* /*dropped*/) { NOT_BUILT(); }

void UIItemRef::onStart() { NOT_BUILT(); }

void UIItemRef::onFrame() { NOT_BUILT(); }

Ref<Node> UIItemRef::cPfbCfxArtifact() { NOT_BUILT(); }

void UIItemRef::OnItemChanged(const Inv::Item& /*item*/) { NOT_BUILT(); }

void UIItemRef::SetDepths() { NOT_BUILT(); }

/*
 * Describes a scrolling list that is filled from a vector of Values, with a callback for its
 * items. Data comes in through InitData, or through LuaInitData when a script supplies the
 * callback. After that, items can be added, looked up or removed one at a time, or the whole list
 * reset.
 */
#include "ui/InfiniteScrollView.h"

// Sits outside ZVTools, unlike the view itself, so other code names it without that prefix.
DESCRIBE_ENUM(ItemPivot) { MEMBERS(Center, Top); }

namespace ZVTools {

DESCRIBE(InfiniteScrollView, Component) {
  PARTS(iType, preNumber, OutViewNumber, pfbReused, toggleLockView, sizeScale);
}

InfiniteScrollView* InfiniteScrollView::NewInstance(Node* /*object*/) { NOT_BUILT(); }

void InfiniteScrollView::SetPrefabRoot(Node* /*root*/) { NOT_BUILT(); }

void InfiniteScrollView::InitData(const std::vector<Value>& /*datas*/, ScrollItem* /*prefab*/,
                                  const ItemDlg& /*onItem*/) {
  NOT_BUILT();
}

// Takes a ScrollPrefabDlg in place of the single prefab.
void InfiniteScrollView::InitData(const std::vector<Value>& /*datas*/,
                                  const ScrollPrefabDlg& /*prefabs*/, const ItemDlg& /*onItem*/) {
  NOT_BUILT();
}

// Takes the data as JSON text; the overload below takes Values already made.
void InfiniteScrollView::LuaInitData(const std::string& /*json*/, Node* /*prefab*/,
                                     const ScriptFunction& /*onItem*/) {
  NOT_BUILT();
}

void InfiniteScrollView::LuaInitData(const std::vector<Value>& /*datas*/, Node* /*prefab*/,
                                     const ScriptFunction& /*onItem*/) {
  NOT_BUILT();
}

void InfiniteScrollView::ResetData(const std::vector<Value>& /*datas*/) { NOT_BUILT(); }

void InfiniteScrollView::AddItem(const Value& /*data*/) { NOT_BUILT(); }

Ref<ScrollItem> InfiniteScrollView::GetScrollItem(const Value& /*data*/) const { NOT_BUILT(); }

void InfiniteScrollView::RemoveItem(const Value& /*data*/) { NOT_BUILT(); }

// For a caller that has the row in hand; the overload above goes by the data instead.
void InfiniteScrollView::RemoveItem(ScrollItem* /*row*/) { NOT_BUILT(); }

void InfiniteScrollView::Clear() { NOT_BUILT(); }

void InfiniteScrollView::MoveToEnd() { NOT_BUILT(); }

void InfiniteScrollView::onFrame() { NOT_BUILT(); }

}  // namespace ZVTools

/*
 * Moves a short run of live rows along a longer list of data. Fill stores the data and the
 * template and leaves the rows to onFrame, which makes the first ones and then exchanges rows at
 * the two ends while the panel glides. The live rows stay in the order of the data with
 * consecutive indices, and a new row is placed from the position and size of its neighbour.
 * RemoveItem depends on both: it uses a row's index to erase its data, then moves and renumbers
 * the rows behind it.
 */
#include "ui/lists/InfiniteScrollView.h"

#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/script/ScriptFunction.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Widget.h"
#include "ui/lists/ScrollItem.h"

DESCRIBE_ENUM(ItemPivot) { MEMBERS(Center, Top); }

namespace ZVTools {

DESCRIBE(InfiniteScrollView, Component) {
  PARTS(iType, preNumber, OutViewNumber, pfbReused, toggleLockView, sizeScale);
  PROPERTIES(IsEmpty, ViewList);
  FUNCTIONS(NewInstance, SetPrefabRoot, ResetData, AddItem, GetScrollItem, Clear, MoveToEnd);
  // Overloaded functions are given with their signatures, as the name alone would not tell which
  // one is meant.
  FUNCTION(LuaInitData, void(const std::string&, Node*, const ItemFunc&));
  FUNCTION(LuaInitData, void(const std::vector<Value>&, Node*, const ItemFunc&));
  FUNCTION(RemoveItem, void(const Value&));
}

InfiniteScrollView* InfiniteScrollView::NewInstance(Node* object) {
  return object->getOrAdd<InfiniteScrollView>();
}

// Counts for rows made from now on; rows that exist, hidden ones included, keep their parent.
void InfiniteScrollView::SetPrefabRoot(Node* root) { mPfbRoot = root; }

void InfiniteScrollView::InitData(const std::vector<Value>& datas, ScrollItem* prefab,
                                  const ItemDlg& onItem) {
  Fill(datas, &prefab->node(), {}, onItem);
}

void InfiniteScrollView::InitData(const std::vector<Value>& datas, const ScrollPrefabDlg& prefabs,
                                  const ItemDlg& onItem) {
  Fill(datas, nullptr, prefabs, onItem);
}

void InfiniteScrollView::LuaInitData(const std::string& json, Node* prefab,
                                     const ItemFunc& onItem) {
  const Value datas = VqJson::RuntimeJSON::jsonDecode(json);
  if (!datas.list()) Log::warning("A list is to show data that are no JSON array: {}", json);
  // Text that is no array still empties the list, since the filling goes on with no data.
  LuaInitData(datas.list() ? *datas.list() : ValueList(), prefab, onItem);
}

void InfiniteScrollView::LuaInitData(const std::vector<Value>& datas, Node* prefab,
                                     const ItemFunc& onItem) {
  mItemFunc = onItem;
  Fill(datas, prefab, {}, {});
}

void InfiniteScrollView::Fill(const std::vector<Value>& datas, Node* prefab,
                              const ScrollPrefabDlg& prefabs, const ItemDlg& onItem) {
  // Must come first: it empties the data and destroys the hidden rows, which would otherwise be
  // used again under a new template.
  Clear();
  pfbObj = prefab;
  mPfbDlg = prefabs;
  mItemDlg = onItem;
  mItemDatas = datas;
  mDragPanel = get<ScrollPanel>();
}

// Keeps the template and the callbacks. With no row left alive, the next frame begins again at
// index 0; a locked view is not scrolled back.
void InfiniteScrollView::ResetData(const std::vector<Value>& datas) {
  mItemDatas = datas;
  for (const Ref<ScrollItem>& row : std::exchange(mUiItems, {})) TakeAway(row);
}

void InfiniteScrollView::AddItem(const Value& data) {
  // Equal data would make two rows that GetScrollItem cannot tell apart, so the second is ignored.
  // The row itself comes with a later frame.
  if (std::ranges::find(mItemDatas, data) == mItemDatas.end()) mItemDatas.push_back(data);
}

Ref<ScrollItem> InfiniteScrollView::GetScrollItem(const Value& data) const {
  // Searches the live rows alone, so data that is scrolled out of reach gives none.
  const auto row = std::ranges::find_if(
      mUiItems, [&](const Ref<ScrollItem>& one) { return one->Data() == data; });
  return row == mUiItems.end() ? nullptr : *row;
}

void InfiniteScrollView::RemoveItem(const Value& data) { RemoveItem(GetScrollItem(data).get()); }

void InfiniteScrollView::RemoveItem(ScrollItem* row) {
  const auto found = std::ranges::find(mUiItems, Ref<ScrollItem>(row));
  if (!row || found == mUiItems.end()) return;
  mItemDatas.erase(mItemDatas.begin() + row->Index());

  // The rows behind it close the gap.
  Place before = PlaceOf(*row);
  if (found == mUiItems.begin()) {
    // An imagined row of the same size in front of the removed one, so that the next row starts at
    // the same edge. With centred rows, one at y 0 with size -100 gives 100; a next row of size
    // -60 then lands at 100 - 80 = 20, and both have their top at 50.
    before.position = Before(before, before.size);
  } else {
    before = PlaceOf(**std::prev(found));
  }
  for (auto next = mUiItems.erase(found); next != mUiItems.end(); ++next) {
    const Vec3 size = PlaceOf(**next).size;
    (*next)->Reposition((*next)->Index() - 1, After(before, size));
    // Read again after the move, so that the next row follows the new place and not the old one.
    before = PlaceOf(**next);
  }
  // The next frame may add rows, and without the lock AddFirstRows would throw the user back to
  // the start.
  toggleLockView = true;
  row->node().active(false);  // what is to be destroyed still counts as content in this frame
  row->node().destroy();
  FillUp();
  if (mDragPanel) mDragPanel->refit(false);
}

// One row for the one that is gone: behind the others, or before them at the end of the data.
void InfiniteScrollView::FillUp() {
  if (mUiItems.empty()) return;
  const ScrollItem& last = *mUiItems.back();
  // When the data end here, a row is put in front instead. When there is none there either, the
  // list stays one row shorter.
  if (const Ref<ScrollItem> row = NewRow(last.Index() + 1, PlaceOf(last))) {
    mUiItems.push_back(row);
  } else if (const Ref<ScrollItem> first = NewFirstRow()) {
    mUiItems.insert(mUiItems.begin(), first);
  }
}

Ref<ScrollItem> InfiniteScrollView::NewFirstRow() {
  const Place first = PlaceOf(*mUiItems.front());
  const int index = mUiItems.front()->Index() - 1;
  const Ref<ScrollItem> row = NewRow(index, first);
  // The size is known only once the row shows its data, so NewRow puts it behind the neighbour at
  // first, and it is moved in front here.
  if (row) row->Reposition(index, Before(first, PlaceOf(*row).size));
  return row;
}

void InfiniteScrollView::Clear() {
  for (const Ref<ScrollItem>& row : std::exchange(mUiItems, {})) {
    // At once, because a row that waits for its destruction would still count as content beside
    // the new ones in this frame.
    if (row) row->node().destroyNow();
  }
  for (const Ref<Node>& unused : std::exchange(mUnusedGos, {})) {
    if (unused) unused->destroyNow();
  }
  mItemDatas.clear();
  toggleLockView = false;
}

void InfiniteScrollView::MoveToEnd() {
  if (mDragPanel) mDragPanel->position(mDragPanel->factor);
}

void InfiniteScrollView::onFrame() {
  AddFirstRows();
  // Without a panel the first rows are still made, but none are exchanged.
  if (!mDragPanel) return;
  RecycleAlong(&Vec3::y);
  RecycleAlong(&Vec3::x);
}

void InfiniteScrollView::AddFirstRows() {
  const int live = static_cast<int>(mUiItems.size());
  if (live >= preNumber) return;
  // With preNumber 10 and 3 data there are 3 rows. After AddItem the end is 4, and one more row is
  // made behind them.
  const int end = std::min(preNumber, static_cast<int>(mItemDatas.size()));
  int index = live > 0 ? mUiItems.back()->Index() + 1 : 0;
  for (; index < end; ++index) {
    const Place last = mUiItems.empty() ? Place() : PlaceOf(*mUiItems.back());
    const Ref<ScrollItem> row = NewRow(index, last);
    // Going on would leave a gap in the indices. The next frame tries this index again.
    if (!row) break;
    mUiItems.push_back(row);
  }
  if (static_cast<int>(mUiItems.size()) == live || toggleLockView || !mDragPanel) return;
  mDragPanel->reset();
  // Taken after the reset, as the zero point from which RecycleAlong measures.
  draggableClipping = mDragPanel->clipCenter;
}

// One row at most in each frame, once the row at OutViewNumber has passed where it stood at first.
// The window's centre goes against the content: it falls while a list moves up.
void InfiniteScrollView::RecycleAlong(float Vec3::*axis) {
  // The row that serves as the mark has to exist, so preNumber must be greater than OutViewNumber
  // for rows to be exchanged at all.
  if (static_cast<int>(mUiItems.size()) <= OutViewNumber) return;
  const float speed = mDragPanel->momentum().*axis;
  if (Vec3(mDragPanel->factor).*axis < 0.001f || std::fabs(speed) <= 0.001f) return;
  const ScrollItem& mark = *mUiItems[static_cast<std::size_t>(OutViewNumber)];
  const float scrolled = Vec3(mDragPanel->clipCenter - draggableClipping).*axis;
  const float place = mark.node().localPosition().*axis;
  if (axis == &Vec3::y) {
    // With the mark at y -200, a centre that has gone from 0 to -210 has passed it, and a row is
    // added behind. The mark is then the next row, at -300.
    if (speed > 0 && scrolled < place) StepForward();
    if (speed < 0 && scrolled > place) StepBack();
  } else {
    if (speed < 0 && scrolled > place) StepForward();
    // The way back waits for the width of a row: with the mark at x 300 and a width of 100,
    // scrolled must fall below 200.
    if (speed > 0 && scrolled + SizeOf(mark).x < place) StepBack();
  }
}

void InfiniteScrollView::StepForward() {
  const ScrollItem& last = *mUiItems.back();
  // Made before the first row is taken away, so that at the end of the data nothing changes and no
  // row is lost.
  const Ref<ScrollItem> row = NewRow(last.Index() + 1, PlaceOf(last));
  if (!row) return;
  TakeAway(mUiItems.front());
  mUiItems.erase(mUiItems.begin());
  mUiItems.push_back(row);
}

void InfiniteScrollView::StepBack() {
  const Ref<ScrollItem> row = NewFirstRow();
  if (!row) return;
  TakeAway(mUiItems.back());
  mUiItems.pop_back();
  mUiItems.insert(mUiItems.begin(), row);
}

// None outside the data, where the list ends.
Ref<ScrollItem> InfiniteScrollView::NewRow(int index, const Place& neighbour) {
  if (index < 0 || index >= static_cast<int>(mItemDatas.size())) return nullptr;
  // A copy, so that it stays valid when a callback changes the list of data.
  const Value data = mItemDatas[static_cast<std::size_t>(index)];
  Node* const object = NewObject(data);
  if (!object) return nullptr;
  object->active(true);
  object->localPosition(neighbour.position);
  const Ref<ScrollItem> row = object->getOrAdd<ScrollItem>();
  // A row that cannot show its data keeps its place, so that the others are shown.
  guarded("a row of " + node().path(), [&] {
    row->Init(data, index);
    mItemDlg(row);
    if (mItemFunc) mItemFunc->call({Value::from(row)});
  });
  // Only now, since Init and the callbacks may have changed the size. The row at index 0 has
  // nothing before it and takes the given position as it is.
  row->Reposition(index, index > 0 ? After(neighbour, PlaceOf(*row).size) : neighbour.position);
  return row;
}

Node* InfiniteScrollView::NewObject(const Value& data) {
  // Hidden rows are kept only while there is one template for all, so any of them fits.
  if (!mUnusedGos.empty()) {
    const Ref<Node> unused = mUnusedGos.front();
    mUnusedGos.erase(mUnusedGos.begin());
    if (unused) return unused;
  }
  const Node* prefab = pfbObj;
  if (!prefab) {
    const Ref<ScrollItem> chosen = mPfbDlg(data);
    if (!chosen) return nullptr;
    prefab = &chosen->node();
  }
  Node* const made = Node::instantiate(prefab, ParentFor(*prefab));
  made->localScale(Vec3::one());
  return made;
}

// A template may stand outside of what scrolls, or in no scene at all.
Node* InfiniteScrollView::ParentFor(const Node& prefab) const {
  if (mPfbRoot) return mPfbRoot;
  return prefab.parent() && prefab.isBelow(&node()) ? prefab.parent() : &node();
}

// Rows with templates of their own do not fit other data.
void InfiniteScrollView::TakeAway(const Ref<ScrollItem>& row) {
  if (!row) return;
  if (pfbReused && pfbObj) {
    row->node().active(false);
    mUnusedGos.emplace_back(&row->node());
  } else {
    row->node().destroy();
  }
}

InfiniteScrollView::Place InfiniteScrollView::PlaceOf(const ScrollItem& row) const {
  // With the default scale a height of 100 becomes -100. After therefore goes down and Before goes
  // up, with the same sums for both axes.
  return {row.node().localPosition(), Vec3::scaled(SizeOf(row), sizeScale)};
}

// A row that tells no size is as long as what it shows.
Vec3 InfiniteScrollView::SizeOf(const ScrollItem& row) const {
  if (row.Size() != Vec3() || !mDragPanel) return row.Size();
  const Vec3 shown = Widget::boundsBelow(row.node()).size();
  const Vec2 moves = mDragPanel->factor;
  // The axis that does not scroll is left out, or the rows of a vertical list would also step
  // sideways: 300 by 80 becomes (0, 80).
  return {moves.x == 0 ? 0 : shown.x, moves.y == 0 ? 0 : shown.y};
}

Vec3 InfiniteScrollView::After(const Place& neighbour, Vec3 size) const {
  return neighbour.position +
         (iType == ItemPivot::Center ? (neighbour.size + size) / 2 : neighbour.size);
}

Vec3 InfiniteScrollView::Before(const Place& neighbour, Vec3 size) const {
  return neighbour.position - (iType == ItemPivot::Center ? (neighbour.size + size) / 2 : size);
}

}  // namespace ZVTools

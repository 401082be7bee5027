// A list of any length in a scroll panel, with only a few rows alive: a row that leaves the view on
// one side is taken away, and one for the next data is made on the other. It stands beside the
// scroll panel.
#pragma once

#include "engine/object/Component.h"

class Node;
class ScriptFunction;
class ScrollPanel;
namespace ZVTools {
class ScrollItem;
}

enum class ItemPivot : int { Center = 0, Top = 1 };  // where the position of a row lies on it

// The template of the row for some data.
using ScrollPrefabDlg = Delegate<Ref<ZVTools::ScrollItem>(const Value& data)>;

namespace ZVTools {

class InfiniteScrollView : public Component {
 public:
  using ItemDlg = Delegate<void(ScrollItem* row)>;
  using ItemFunc = std::shared_ptr<ScriptFunction>;

  // Set before the list is filled.
  ItemPivot iType = ItemPivot::Center;
  int preNumber = 10;           // rows that are alive
  int OutViewNumber = 2;        // the place of the row that must pass before one is exchanged
  bool pfbReused = false;       // rows are hidden and used again
  bool toggleLockView = false;  // filling it does not scroll back to the start
  Vec3 sizeScale{1, -1, 1};     // the way from row to row, in sizes

  static InfiniteScrollView* NewInstance(Node* object);  // the object's own, or a new one
  void SetPrefabRoot(Node* root);
  void InitData(const std::vector<Value>& datas, ScrollItem* prefab, const ItemDlg& onItem);
  void InitData(const std::vector<Value>& datas, const ScrollPrefabDlg& prefabs,
                const ItemDlg& onItem);
  void LuaInitData(const std::string& json, Node* prefab, const ItemFunc& onItem);
  void LuaInitData(const std::vector<Value>& datas, Node* prefab, const ItemFunc& onItem);
  void ResetData(const std::vector<Value>& datas);
  void AddItem(const Value& data);
  Ref<ScrollItem> GetScrollItem(const Value& data) const;
  void RemoveItem(const Value& data);
  void RemoveItem(ScrollItem* row);
  void Clear();
  void MoveToEnd();
  bool IsEmpty() const { return mUiItems.empty(); }
  const std::vector<Ref<ScrollItem>>& ViewList() const { return mUiItems; }

  void onFrame() override;

 private:
  // Where a row lies, and how far it reaches along the list.
  struct Place {
    Vec3 position, size;
  };

  void Fill(const std::vector<Value>& datas, Node* prefab, const ScrollPrefabDlg& prefabs,
            const ItemDlg& onItem);
  void AddFirstRows();
  void RecycleAlong(float Vec3::*axis);
  void StepForward();
  void StepBack();
  void FillUp();
  Ref<ScrollItem> NewRow(int index, const Place& neighbour);
  Ref<ScrollItem> NewFirstRow();  // before the others; none at the beginning of the data
  Node* NewObject(const Value& data);
  Node* ParentFor(const Node& prefab) const;
  void TakeAway(const Ref<ScrollItem>& row);
  Place PlaceOf(const ScrollItem& row) const;
  Vec3 SizeOf(const ScrollItem& row) const;
  Vec3 After(const Place& neighbour, Vec3 size) const;
  Vec3 Before(const Place& neighbour, Vec3 size) const;

  Ref<ScrollPanel> mDragPanel;
  std::vector<Value> mItemDatas;
  Ref<Node> pfbObj;                       // none when each row has its own template
  std::vector<Ref<ScrollItem>> mUiItems;  // the live rows
  Vec2 draggableClipping;                 // centre of the panel's window at the start
  ScrollPrefabDlg mPfbDlg;
  ItemDlg mItemDlg;
  ItemFunc mItemFunc;
  Ref<Node> mPfbRoot;                 // of new rows; none is the parent of their template
  std::vector<Ref<Node>> mUnusedGos;  // to be used again
  DESCRIBED(InfiniteScrollView)
};

}  // namespace ZVTools

// Items of the bag, page by page, on the blacksmith's tabs. One icon appears each frame.
#pragma once

class Component;
class Node;
class UICell;
class UIItemRef;
class UIPageNavigator;
namespace Inv {
struct Item;
}

class ItemPages {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;

  bool changed = false;               // the owner shows its items anew
  std::vector<Ref<UIItemRef>> icons;  // of the page

  void init(Node* cells, Node* iconRoot, Node* dragRoot);
  void open(Component* owner, UIPageNavigator* navigator);  // on the page reached
  void show(const std::vector<ItemPtr>& items);
  Ref<UIItemRef> next();  // none when all are there

 private:
  Ref<Node> iconRoot_, dragRoot_;  // where icons lie, and while they are dragged
  Ref<UIPageNavigator> navigator_;
  std::vector<Ref<UICell>> cells_;
  std::vector<ItemPtr> items_;
  int page_ = 0;
};

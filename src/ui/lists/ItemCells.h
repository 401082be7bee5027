// What the item grids have in common whose icons stand where their items say: the bag position, or
// the part of a hero's equipment. An icon either shows one item or is free and hidden.
#pragma once

class Component;
class Node;
class Routine;
class UICell;
class UIItemRef;
namespace Inv {
struct Item;
}

struct ItemCells {
  using Item = std::shared_ptr<Inv::Item>;
  using Items = std::vector<Item>;
  using Icons = std::vector<Ref<UIItemRef>>;
  using Cells = std::vector<Ref<UICell>>;

  // The first in the bag at that position; none when it is empty.
  static Item inBag(const Items& items, int position);
  static Vec3 placeOf(const Cells& cells, int position);  // zero when no cell has it

  // Icons whose item does not belong here any more are free, and free ones are hidden.
  static void free(const Icons& icons, const std::function<bool(const Item&)>& belongs);
  // Gives each cell the icon of its item. New icons come one after another, so that a full page
  // does not hold up a frame. The icons belong to the component that runs this.
  struct Filling {
    Cells cells;
    Icons* icons = nullptr;
    std::function<Item(UICell*)> itemOf;
    std::function<Ref<UIItemRef>(const Item&)> newIcon;  // added to the icons; or none
    bool redrawn = true;                                 // also those that are there already
  };
  static Routine fill(Filling filling);
  static Ref<UIItemRef> newIcon(Icons& icons, const UIItemRef* prefab, Node* root);

  // Whether its item is of one of these classes. One that is not goes back at once.
  static bool accepts(const std::vector<std::string>& classes, UIItemRef* icon);
};

// Puts the items of the bag in order: by kind, quality, level.
#pragma once

namespace Inv {
struct Item;
}

struct GameInvSort {
  static GameInvSort* Instance();

  // Gives the items in the bag new cells, and marks as moved those that change theirs.
  void sortBagRefs(const std::vector<std::shared_ptr<Inv::Item>>& bagIts);
  DESCRIBED(GameInvSort)
};

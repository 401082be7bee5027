// Puts the items of the bag in order: by kind, quality, level.
#pragma once

class UIItemRef;

struct GameInvSort {
  static GameInvSort* Instance();

  void sortBagRefs(std::vector<Ref<UIItemRef>>& bagIts);
  DESCRIBED(GameInvSort)
};

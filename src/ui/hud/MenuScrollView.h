// The side menu of the home base: its entries come out one after another. Selecting a building
// closes it, and opening it drops what is selected.
#pragma once

#include "engine/object/Component.h"

class Image;
class Node;

class MenuScrollView : public Component {
 public:
  std::vector<Ref<Node>> MenuList;
  Ref<Node> MenuBG;
  Ref<Image> SP_Menu;  // shows the direction

  void OnClick();
  void closeMenuList();
  void onStart() override;
  void onDisable() override;

 private:
  Routine Show(int i);  // one entry, in its turn
  Routine Hide(int i);
  void Place(int i, bool shown);
  void Finish();

  bool isShow = true;      // the next click opens it
  bool isMoveOver = true;  // nothing moves
  DESCRIBED(MenuScrollView)
};

// The blacksmith's window: tabs to improve, break down, combine and refine equipment. It is made
// once and then only shown and hidden.
#pragma once

#include "engine/object/Component.h"

class Node;
class UIPageNavigator;

class UIBlacksmithshopCreator : public Component {
 public:
  Ref<UIPageNavigator> pageNavigator;  // of whichever tab is shown
  Ref<Node> ckGoRefine;                // the tab for refining, which few players have

  static UIBlacksmithshopCreator* sInstance();
  static void create();
  void Open();
  static void Close();
  void OnCloseClick();
  void OnOpenBag();

  void onWake() override;
  void onEnable() override;
  DESCRIBED(UIBlacksmithshopCreator)
};

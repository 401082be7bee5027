// The two looks of a tab, and a node that is there only while the server has a feature on.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Image;

class TabControl : public Component {
 public:
  Ref<Image> backGround, foreGround;

  void SetForGround();
  void SetBackGround();
  DESCRIBED(TabControl)
};

class ToggleController : public Component {
 public:
  std::string sType;  // the feature

  void onStart() override;

 private:
  Routine LayOutLater(Ref<Grid> grid);
  DESCRIBED(ToggleController)
};

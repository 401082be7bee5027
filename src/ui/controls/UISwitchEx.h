// A button with several states, each with a picture of its own; a click goes to the next.
#pragma once

#include "ui/controls/UIHoverEx.h"

class Image;

class UISwitchEx : public UIHoverEx {
 public:
  Delegate<void(UISwitchEx* toggle)> onStateChanged;  // by a click
  std::vector<Ref<Image>> selectedSprites;            // one for each state; by default all below it

  int SelectedIndex() const { return mSelIndex; }
  void setSelected(int index);

  void OnClick();
  void OnHover(bool over);
  void onWake() override;

 private:
  void ShowState();

  int mSelIndex = 0;
  DESCRIBED(UISwitchEx)
};

// A check box that shows and hides things with its state. Under a common root only one can be
// checked, and only another one can change that.
#pragma once

#include "ui/controls/UIHoverEx.h"

class Image;

class UICheckboxEx : public UIHoverEx {
 public:
  enum class Ck_Status : int { Normal = 0, Checked = 1 };

  Delegate<void(UICheckboxEx* checkbox)> onStateChanged;
  std::vector<Ref<Node>> goDisplays;  // while it is checked
  bool startsChecked = true;
  Ref<Node> radioButtonRoot;
  Ref<Image> backgroundSprite;
  Ref<Image> checkSprite;    // while it is checked
  bool showUIFirst = false;  // before onStateChanged is called, not after

  bool IsChecked() const { return mChecked; }
  void IsChecked(bool checked);
  void ResetRadios();  // others have joined it

  void OnClick();
  void OnHover(bool over);
  void onWake() override;
  void onStart() override;

 private:
  void Set(bool checked);
  void Refresh();

  bool mChecked = false;
  std::vector<Ref<UICheckboxEx>> radioCks;  // itself among them
  DESCRIBED(UICheckboxEx)
};

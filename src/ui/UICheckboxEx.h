// A check box that shows and hides things with its state. Under a common root only one can be
// checked, and only another one can change that.
#pragma once

#include "engine/object/Component.h"

class Image;
class Node;

class UICheckboxEx : public Component {
 public:
  enum class Ck_Status : int { Normal = 0, Checked = 1 };

  Delegate<void(UICheckboxEx* checkbox)> onStateChanged;
  std::vector<Ref<Node>> goDisplays;  // while it is checked
  bool startsChecked = true;
  Ref<Node> radioButtonRoot;
  Ref<Image> backgroundSprite;
  Ref<Image> checkSprite;  // while it is checked
  float duration = 0.2f;   // of the change when it is pointed at, in seconds
  bool useScale = true;
  Vec3 scaleFrom = Vec3::one(), scaleTo{1.05f, 1.05f, 1};
  Ref<Node> tweenScaleTarget;  // by default its own node
  bool useColor = false;
  Color colorFrom, colorTo{0, 1, 0, 1};
  Ref<Node> tweenColorTarget;  // by default its own node
  bool showUIFirst = false;    // before onStateChanged is called, not after

  bool IsChecked() const { return mChecked; }
  void IsChecked(bool checked);
  void ResetRadios();  // others have joined it

  void OnClick();
  void OnHover(bool over);
  void onWake() override;
  void onStart() override;

 private:
  void Set(bool checked);

  bool mChecked = false;
  std::vector<Ref<UICheckboxEx>> radioCks;  // itself among them
  Vec3 mScale = Vec3::one();                // at rest
  DESCRIBED(UICheckboxEx)
};

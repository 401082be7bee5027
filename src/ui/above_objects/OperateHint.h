// Texts above scene objects: what a building of the player waits for, and short news of any object.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Node;
class UILabelEx;

class OperateHint : public QELObjectUI {
 public:
  void Init(float yOffset, const std::string& content);  // a text key, or "!!!"
  void UpdateWorldPos() override;
  void Clear() override;
  void onFrame() override;

 private:
  Ref<UILabelEx> mNameLabel;
  DESCRIBED(OperateHint)
};

namespace QuvUI {

class TextEffectHint : public QELObjectUI {
 public:
  static Ref<TextEffectHint> NewHint(Node* object, float yOffset, const std::string& text);

  void Init(float yOffset, const std::string& text);  // waits for none: a running one stays
  void Clear() override;

 private:
  bool mInUsed = false;
  DESCRIBED(TextEffectHint)
};

}  // namespace QuvUI

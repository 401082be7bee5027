// A badge of the menus, and the one that counts answered feedback.
#pragma once

#include "engine/object/Component.h"

class Label;
namespace QuvUI {
struct PromptData;
}

namespace QuvUI {

class PromptToggle : public Component {
 public:
  std::shared_ptr<PromptData> data;

  void onStart() override;
  virtual void OnInitToggle() {}  // shows its present state
  void OnClick();
  DESCRIBED(PromptToggle)
};

class FeedbackPrompt : public PromptToggle {
 public:
  static constexpr int PromptType = 10;

  Ref<Label> txtNum;  // its parent is the badge

  void onWake() override;
  void OnInitToggle() override;
  DESCRIBED(FeedbackPrompt)
};

}  // namespace QuvUI

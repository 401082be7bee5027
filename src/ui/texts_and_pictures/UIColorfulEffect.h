// Colours that run through a text, letter by letter. Two names for one thing: templates use both.
#pragma once

#include "engine/object/Component.h"

class Label;

class UIColorfulEffect : public Component {
 public:
  float flashTime = 1;  // seconds between two steps
  Ref<Label> mLabel;

  void onStart() override;
  void onFrame() override;

 private:
  std::string Recolored(const std::string& text) const;

  float mUsedTime = 0;
  std::vector<std::string> mCurColors;  // colour codes as labels read them
  DESCRIBED(UIColorfulEffect)
};

class UIColorfulLabel : public UIColorfulEffect {
 public:
  DESCRIBED(UIColorfulLabel)
};

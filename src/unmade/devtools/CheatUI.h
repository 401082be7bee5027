// Placeholders that scenes of developers still carry. They do nothing.
#pragma once

#include "engine/object/Component.h"

class CheatPrefs : public Component {
 public:
  DESCRIBED(CheatPrefs)
};

class CheatUI : public Component {
 public:
  static Ref<CheatUI> sInstance() { return *live<CheatUI>; }  // none
  DESCRIBED(CheatUI)
};

class GoalCheat : public Component {
 public:
  DESCRIBED(GoalCheat)
};

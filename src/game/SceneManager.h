/*
 * Gives GemEventType its fixed numbers, 0 to 8, and declares GemExchangeResDelegate and the
 * SceneManager component.
 */
#pragma once

#include "engine/object/Component.h"

enum class GemEventType : int {
  None = 0,
  Build = 1,
  Upgrade = 2,
  Train = 3,
  Research = 4,
  FreeUp = 5,
  FindOpponent = 6,
  Repair = 7,
  RepairAll = 8
};

struct GemExchangeResDelegate {
  DESCRIBED(GemExchangeResDelegate)
};

class SceneManager : public Component {
 public:
  DESCRIBED(SceneManager)
};

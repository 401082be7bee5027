/*
 * Declares the dungeon screen as a Component with a nested struct for one stage.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class NewDungeonsUI : public Component {
 public:
  struct UIStageRef {
    DESCRIBED(UIStageRef)
  };
  DESCRIBED(NewDungeonsUI)
};

}  // namespace QuvUI

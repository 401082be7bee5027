#pragma once

#include "engine/object/Component.h"
#include "heroes/data/SmithingManager.h"

namespace QuvUI {

class UISmithingManager : public Component, public QuvData::ISmithAdapter {
 public:
  DESCRIBED(UISmithingManager)
};

}  // namespace QuvUI

/*
 * Declares the card component and a listener interface that can be deleted through its base.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class ACustomCard : public Component {
 public:
  DESCRIBED(ACustomCard)
};

struct ITouchListener {
  virtual ~ITouchListener() = default;
  DESCRIBED(ITouchListener)
};

}  // namespace QuvUI

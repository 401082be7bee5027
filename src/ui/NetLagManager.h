/*
 * Declares the lag component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class NetLagManager : public Component {
 public:
  DESCRIBED(NetLagManager)
};

}  // namespace QuvUI

/*
 * Declares UISplashAndTitle as a described Component in the QuvUI namespace.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class UISplashAndTitle : public Component {
 public:
  DESCRIBED(UISplashAndTitle)
};

}  // namespace QuvUI

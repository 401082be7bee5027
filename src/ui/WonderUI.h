/*
 * Declares WonderUI, which is both a Component and a Gof::IQelObserver.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QuvUI {

class WonderUI : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(WonderUI)
};

}  // namespace QuvUI

/*
 * Declares the mimic war settings screen as both a Component and an observer of changed data.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace MimicWar {

class MimicWarSettingsUI : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(MimicWarSettingsUI)
};

}  // namespace MimicWar

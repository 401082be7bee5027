/*
 * Declares WonderBuilding as both a building and an observer.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "game/QELBuilding.h"

namespace QuvLua {

// With two bases, the address of the observer part can differ from that of the building, so
// convert between them with a proper cast and not by reinterpreting the pointer.
class WonderBuilding : public QELBuilding, public Gof::IQelObserver {
 public:
  DESCRIBED(WonderBuilding)
};

}  // namespace QuvLua

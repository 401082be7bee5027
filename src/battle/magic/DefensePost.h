/*
 * Declares DefensePost as a building that can also be used as a Gof::IQelObserver.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "game/QELBuilding.h"

class DefensePost : public QELBuilding, public Gof::IQelObserver {
 public:
  DESCRIBED(DefensePost)
};

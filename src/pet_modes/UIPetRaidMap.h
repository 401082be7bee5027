/*
 * Declares the raid map, which is both a Component and an IQelObserver, with a nested record for
 * paging.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelPet {

class UIPetRaidMap : public Component, public Gof::IQelObserver {
 public:
  struct ServerPetRaidModelDecorator {
    DESCRIBED(ServerPetRaidModelDecorator)
  };
  DESCRIBED(UIPetRaidMap)
};

}  // namespace QelPet

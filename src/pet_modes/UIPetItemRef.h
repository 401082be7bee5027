/*
 * Declares an item view that is also an observer.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "heroes/bag/UIItemRef.h"

namespace QelPet {

class UIPetItemRef : public UIItemRef, public Gof::IQelObserver {
 public:
  DESCRIBED(UIPetItemRef)
};

}  // namespace QelPet

/*
 * Declares a component that is also an observer, together with the nested ExpRef value.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelPet {

class UIPetCultivateLevelUpView : public Component, public Gof::IQelObserver {
 public:
  struct ExpRef {
    DESCRIBED(ExpRef)
  };
  DESCRIBED(UIPetCultivateLevelUpView)
};

}  // namespace QelPet

/*
 * Declares a component that is also an observer of data.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelPet {

class UIPetCultivateTempleteView : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(UIPetCultivateTempleteView)
};

}  // namespace QelPet

#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelPet {

class UISetPetTowerProductive : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(UISetPetTowerProductive)
};

}  // namespace QelPet

/*
 * Declares the pet card and IPetCardLister, the interface that pages with cards implement.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

struct IPetCardLister {
  virtual ~IPetCardLister() = default;
  DESCRIBED(IPetCardLister)
};

class UIPetCard : public Component {
 public:
  DESCRIBED(UIPetCard)
};

}  // namespace QelPet

/*
 * Declares the component with its nested records, and a second component that it reaches under the
 * alias ACultivate.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

// Declared ahead because the alias inside the manager names it before its definition.
class UIPetCultivateManager_ACultivate;

class UIPetCultivateManager : public Component {
 public:
  using ACultivate = UIPetCultivateManager_ACultivate;
  struct KeyRef {
    DESCRIBED(KeyRef)
  };
  struct ObjectPosCurvesData {
    DESCRIBED(ObjectPosCurvesData)
  };
  struct TextColorRef {
    DESCRIBED(TextColorRef)
  };
  DESCRIBED(UIPetCultivateManager)
};

class UIPetCultivateManager_ACultivate : public Component {
 public:
  DESCRIBED(UIPetCultivateManager_ACultivate)
};

}  // namespace QelPet

/*
 * Declares the level view as a Component and observer, with its group types and two enums nested
 * inside and its property row defined after the class.
 */
#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelPet {

// Declared ahead because the alias inside the class needs the name before the struct is defined
// below.
struct UIPetCultivateLevelDescView_UIPropertyRef;

class UIPetCultivateLevelDescView : public Component, public Gof::IQelObserver {
 public:
  enum class DescPrtSk : int {};
  enum class TitlePrtSk : int {};
  struct UIGroupPropertyRef {
    DESCRIBED(UIGroupPropertyRef)
  };
  using UIPropertyRef = UIPetCultivateLevelDescView_UIPropertyRef;
  struct UIUnitGroup {
    DESCRIBED(UIUnitGroup)
  };
  DESCRIBED(UIPetCultivateLevelDescView)
};

struct UIPetCultivateLevelDescView_UIPropertyRef {
  // Virtual because other rows derive from this one, such as the one in UICultivateMoshen.
  virtual ~UIPetCultivateLevelDescView_UIPropertyRef() = default;
  DESCRIBED(UIPetCultivateLevelDescView_UIPropertyRef)
};

}  // namespace QelPet

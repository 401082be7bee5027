/*
 * Declares the ad button controller and its nested button reference type.
 */
#pragma once

#include "engine/object/Component.h"

namespace MobAd {

class UIMobAdController : public Component {
 public:
  struct UIBtnAdRef {
    DESCRIBED(UIBtnAdRef)
  };
  DESCRIBED(UIMobAdController)
};

}  // namespace MobAd

#pragma once

#include "engine/object/Component.h"
#include "heroes/screens/HeroIcon.h"

namespace QuvUI {

class UIFollowHeroView : public Component, public HeroIcon_IFollowVerify {
 public:
  DESCRIBED(UIFollowHeroView)
};

}  // namespace QuvUI

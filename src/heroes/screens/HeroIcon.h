#pragma once

#include "engine/object/Component.h"

enum class HeroIcon_EmClickType : int;
struct HeroIcon_IFollowVerify;

enum class HeroIcon_EmClickType : int {};

class HeroIcon : public Component {
 public:
  using EmClickType = HeroIcon_EmClickType;
  using IFollowVerify = HeroIcon_IFollowVerify;
  DESCRIBED(HeroIcon)
};

struct HeroIcon_IFollowVerify {
  virtual ~HeroIcon_IFollowVerify() = default;
  DESCRIBED(HeroIcon_IFollowVerify)
};

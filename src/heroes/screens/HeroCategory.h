#pragma once

namespace QuvUI {

struct HeroCategory {
  DESCRIBED(HeroCategory)
};

}  // namespace QuvUI

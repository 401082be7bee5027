// A group of heroes, with the name of its mark on the screens.
#pragma once

namespace QuvUI {

struct HeroCategory {
  std::string name;
  std::string uiName;
  std::vector<int> heroes;
  DESCRIBED(HeroCategory)
};

}  // namespace QuvUI

// For developers: a button that opens the strip for a gift, without one in the bag.
#pragma once

#include "engine/object/Component.h"

class UIFortune;

class UIFortuneTest : public Component {
 public:
  Ref<UIFortune> fortune;
  std::string item_code = "4020001";
  std::string page;  // where new versions are

  void onFrame() override;
  void OpenPage();
  DESCRIBED(UIFortuneTest)
};

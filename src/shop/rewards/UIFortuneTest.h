// Tries the strip with items of the table.
#pragma once

#include "engine/object/Component.h"

class UIFortune;

class UIFortuneTest : public Component {
 public:
  Ref<UIFortune> fortune;
  std::string item_code;

  void onStart() override;
  DESCRIBED(UIFortuneTest)
};

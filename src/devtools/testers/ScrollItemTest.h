// Fills a recycling list with sample rows.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ScrollItem;

class ScrollItemTest : public Component {
 public:
  struct Data {
    std::string name;
    int age = 0;
    DESCRIBED(Data)
  };
  Ref<ScrollItem> pfbItem;
  void onStart() override;
  DESCRIBED(ScrollItemTest)
};

}  // namespace ZVTools

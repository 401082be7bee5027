// Fills the recycling list beside it with sample rows.
#pragma once

#include "ui/lists/ScrollItem.h"

class Label;

namespace ZVTools {

class ScrollItemTest : public Component {
 public:
  struct Data {
    std::string name;
    int age = 0;
    DESCRIBED(Data)
  };
  class Row : public ScrollItem {
   public:
    Ref<Label> txtName, txtAge;
    void Init(const Value& data, int index) override;
    DESCRIBED(Row)
  };
  Ref<ScrollItem> pfbItem;
  void onStart() override;
  DESCRIBED(ScrollItemTest)
};

}  // namespace ZVTools

// A row with a title and a text, as high as the text.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;

namespace ZVTools {

struct CustomTextData {
  std::string title, desc;
  DESCRIBED(CustomTextData)
};

class ZVCustomTextCard : public ScrollItem {
 public:
  float spaceHeight = 10;  // more than the text
  Ref<Image> sprBg;
  Ref<Label> txtTitle, txtDesc;

  void Init(const Value& data, int index) override;
  void RecalculateSize();
  DESCRIBED(ZVCustomTextCard)
};

}  // namespace ZVTools

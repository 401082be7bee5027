// Label does this now.
// A label whose links can be touched.
#pragma once

#include "engine/widgets/Label.h"

class UIRichLabel : public Label {
 public:
  std::string GetUrlAtPosition(Vec3 world) const { return linkAt(world); }
  std::string GetUrlAtCharacterIndex(int index) const { return linkAt(index); }
  void onEnable() override;

 protected:
  void onTextChanged() override;
  DESCRIBED(UIRichLabel)
};

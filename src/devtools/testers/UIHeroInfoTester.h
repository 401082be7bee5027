// A board of text with the values of all heroes.
#pragma once

#include "engine/object/Component.h"

class Label;

class UIHeroInfoTester : public Component {
 public:
  Ref<Label> txtDebug;

  static Ref<UIHeroInfoTester> Instance();
  void onWake() override;
  void addDebugLog(const std::string& text);
  void showHeroInfos();
  void onClear();
  DESCRIBED(UIHeroInfoTester)
};

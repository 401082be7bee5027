// A board of text with the battle values of the first hero of each side. A line in the file of a
// scene with battles shows it there, "HeroBoard": {"from": "HeroBoard"} beside BuildUI in 2dtest.
#pragma once

#include "engine/object/Component.h"

class Label;

class UIHeroInfoTester : public Component {
 public:
  Ref<Label> txtDebug;

  static Ref<UIHeroInfoTester> Instance();
  void onWake() override;
  void addDebugLog(const std::string& text);  // one more line
  void showHeroInfos();
  void onClear();
  DESCRIBED(UIHeroInfoTester)
};

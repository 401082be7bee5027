// Colours and limits of broadcasts.
#pragma once

#include "engine/store/DataAsset.h"
#include "social/broadcast/UIMsgSelector.h"

struct GlobalMessageAsset_LimitedConfig {
  UIMsgSelector_GlobalMsgType type = UIMsgSelector_GlobalMsgType::IBI_COMMON_MESSAGE;
  float limitedTime = 0;  // seconds between two
  DESCRIBED(GlobalMessageAsset_LimitedConfig)
};

struct GlobalMessageAsset : DataAsset {
  using LimitedConfig = GlobalMessageAsset_LimitedConfig;

  std::vector<Color> predefinedColors, predefinedNameColors;
  // getLimitedTime chooses among these by name and does not look at the type inside them, so the
  // two must agree.
  LimitedConfig commonCf, empireCf, colorfulCf, dynamicCf;
  int maxMessages = 30;
  float maxBlockedTime = 30;
  int maxScrollingTimes = 2;

  // Takes the kind as a plain number; what it does not know counts as dynamic.
  float getLimitedTime(int kind) const;
  Color NameColor(int index) const;  // the first one for an unknown index
  DESCRIBED(GlobalMessageAsset)
};

class GlobalMessageHelper {
 public:
  static GlobalMessageHelper* Instance();
  // The asset stays owned by the helper, which holds it in mAsset; the caller gets a plain
  // pointer.
  GlobalMessageAsset* GlobalMessageDefs();

 private:
  Ref<GlobalMessageAsset> mAsset;
  DESCRIBED(GlobalMessageHelper)
};

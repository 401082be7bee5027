/*
 * Gives the colours and waiting times of broadcasts from a data asset. GlobalMessageHelper loads
 * the asset when it is first asked for and keeps it; callers then ask the asset for the time of a
 * kind or the colour of a name.
 */
#include "social/broadcast/GlobalMessageAsset.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(GlobalMessageAsset::LimitedConfig) { FIELDS(type, limitedTime); }

DESCRIBE(GlobalMessageAsset, DataAsset) {
  FIELDS(predefinedColors, predefinedNameColors, commonCf, empireCf, colorfulCf, dynamicCf,
         maxMessages, maxBlockedTime, maxScrollingTimes);
}

float GlobalMessageAsset::getLimitedTime(int kind) const {
  using Kind = UIMsgSelector_GlobalMsgType;
  switch (Kind(kind)) {
    case Kind::IBI_COMMON_MESSAGE:
      return commonCf.limitedTime;
    case Kind::IBI_EMPIRE_MESSAGE:
      return empireCf.limitedTime;
    case Kind::IBI_COLORFUL_MESSAGE:
      return colorfulCf.limitedTime;
    // Takes the dynamic kind and also numbers that match no kind.
    default:
      return dynamicCf.limitedTime;
  }
}

Color GlobalMessageAsset::NameColor(int index) const {
  if (predefinedNameColors.empty()) return Color::white();
  // With 3 colours, 0 to 2 are known; -1 and 3 both give colour 0. The empty list is dealt with
  // before, so colour 0 exists here.
  const bool known = index >= 0 && index < static_cast<int>(predefinedNameColors.size());
  return predefinedNameColors[known ? index : 0];
}

DESCRIBE(GlobalMessageHelper) {}

GlobalMessageHelper* GlobalMessageHelper::Instance() {
  static Static<GlobalMessageHelper> only;
  return &only.get();
}

GlobalMessageAsset* GlobalMessageHelper::GlobalMessageDefs() {
  // Asks again on the next call if loading gave nothing.
  if (!mAsset) mAsset = GameDataLoader::Load<GlobalMessageAsset>("GlobalMessageAsset");
  return mAsset;
}

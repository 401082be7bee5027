#include "social/broadcast/GlobalMessageAsset.h"

DESCRIBE(GlobalMessageAsset::LimitedConfig) { FIELDS(type, limitedTime); }

DESCRIBE(GlobalMessageAsset, DataAsset) {
  FIELDS(predefinedColors, predefinedNameColors, commonCf, empireCf, colorfulCf, dynamicCf,
         maxMessages, maxBlockedTime, maxScrollingTimes);
}

float GlobalMessageAsset::getLimitedTime(int /*kind*/) const { NOT_BUILT(); }

DESCRIBE(GlobalMessageHelper) {}

GlobalMessageHelper* GlobalMessageHelper::Instance() { NOT_BUILT(); }

GlobalMessageAsset* GlobalMessageHelper::GlobalMessageDefs() { NOT_BUILT(); }

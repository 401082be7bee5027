#include "engine/device/DeviceInfo.h"

DESCRIBE_ENUM(DeviceLanguage) {
  MEMBERS(Unknown, Arabic, Chinese, ChineseSimplified, ChineseTraditional, Czech, Danish, Dutch,
          English, Finnish, French, German, Greek, Hebrew, Hungarian, Indonesian, Italian, Japanese,
          Korean, Norwegian, Polish, Portuguese, Romanian, Russian, Spanish, Swedish, Thai, Turkish,
          Ukrainian, Vietnamese);
}

DESCRIBE_ENUM(DeviceOrientation) {
  MEMBERS(Unknown, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight, FaceUp, FaceDown);
}

DESCRIBE(DeviceInfo) {
  FIELDS(hardwareId, brand, model, systemRelease, memorySize, graphicsMemorySize, language,
         orientation, subscriber);
}

DeviceInfo& DeviceInfo::get() { NOT_BUILT(); }

MemoryUse MemoryUse::now() { NOT_BUILT(); }

void MemoryUse::scriptsUse(std::function<std::int64_t()> /*ask*/) { NOT_BUILT(); }

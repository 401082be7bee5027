// The device that the game runs on. Everything can be missing: a text is empty then, a number 0.
#pragma once

#include "engine/reflect/Type.h"

enum class DeviceLanguage {
  Unknown,
  Arabic,
  Chinese,
  ChineseSimplified,
  ChineseTraditional,
  Czech,
  Danish,
  Dutch,
  English,
  Finnish,
  French,
  German,
  Greek,
  Hebrew,
  Hungarian,
  Indonesian,
  Italian,
  Japanese,
  Korean,
  Norwegian,
  Polish,
  Portuguese,
  Romanian,
  Russian,
  Spanish,
  Swedish,
  Thai,
  Turkish,
  Ukrainian,
  Vietnamese,
};

enum class DeviceOrientation {
  Unknown,
  Portrait,
  PortraitUpsideDown,
  LandscapeLeft,
  LandscapeRight,
  FaceUp,
  FaceDown,
};

struct DeviceInfo {
  std::string hardwareId;  // 32 hexadecimal digits, the same in every run
  std::string brand, model, systemRelease;
  int memorySize = 0, graphicsMemorySize = 0;  // MB
  DeviceLanguage language = DeviceLanguage::Unknown;
  DeviceOrientation orientation = DeviceOrientation::Unknown;
  std::optional<std::string> subscriber;  // of the telephone service; none without one

  // Read from the system on first use. The host may change it: it gives tests another device.
  static DeviceInfo& get();
  // False when the disk had no room for what makes the hardware's id the same in the next run.
  static bool isIdKept();
  DESCRIBED(DeviceInfo)
};

// Bytes in use, for support and for those who look for leaks.
struct MemoryUse {
  std::int64_t allocated = 0;  // by the whole process
  std::int64_t heap = 0;

  static MemoryUse now();
};

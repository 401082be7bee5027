/*
 * Declares the entry type LogData and the console component beside it.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

struct LogData {
  DESCRIBED(LogData)
};

class ZVMobileConsole : public Component {
 public:
  DESCRIBED(ZVMobileConsole)
};

}  // namespace ZVTools

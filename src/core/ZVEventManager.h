/*
 * Declares a listener interface and a manager that passes itself to Gof::Singleton, so Instance()
 * returns a ZVEventManager pointer.
 */
#pragma once

#include "core/Singleton.h"

namespace ZVTools {

struct IEventMessage {
  virtual ~IEventMessage() = default;
  DESCRIBED(IEventMessage)
};

struct ZVEventManager : Gof::Singleton<ZVEventManager> {
  DESCRIBED(ZVEventManager)
};

}  // namespace ZVTools

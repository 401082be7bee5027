/*
 * Declares CSysTools as a singleton that passes itself to its own base.
 */
#pragma once

#include "core/Singleton.h"

namespace ZVTools {

struct CSysTools : Gof::Singleton<CSysTools> {
  DESCRIBED(CSysTools)
};

}  // namespace ZVTools

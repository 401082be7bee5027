/*
 * Declares DefenseItemManager as a singleton by passing the class itself to the Gof::Singleton
 * template.
 */
#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct DefenseItemManager : Gof::Singleton<DefenseItemManager> {
  DESCRIBED(DefenseItemManager)
};

}  // namespace QuvData

/*
 * Declares UICustomQueueManager as a plain struct, not a component.
 */
#pragma once

namespace QuvUI {

struct UICustomQueueManager {
  DESCRIBED(UICustomQueueManager)
};

}  // namespace QuvUI

#include "ui/UICustomQueueManager.h"

namespace QuvUI {

DESCRIBE(UICustomQueueManager) {}

}  // namespace QuvUI

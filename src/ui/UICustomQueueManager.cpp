/*
 * Describes UICustomQueueManager, a plain type with neither a base nor fields.
 */
#include "ui/UICustomQueueManager.h"

namespace QuvUI {

DESCRIBE(UICustomQueueManager) {}

void UICustomQueueManager::Add(Node* /*ui*/) { NOT_BUILT(); }

// Two bools stand side by side, so a swapped autoDel and bPopup still compiles.
void UICustomQueueManager::Remove(Node* /*ui*/, bool /*autoDel*/, bool /*bPopup*/) { NOT_BUILT(); }

void UICustomQueueManager::SetTopUi(bool /*show*/) { NOT_BUILT(); }

void UICustomQueueManager::Clear() { NOT_BUILT(); }

}  // namespace QuvUI

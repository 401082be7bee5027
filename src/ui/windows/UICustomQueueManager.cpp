/*
 * Keeps open screens in a list whose last entry is on top; Add and Remove change the list and use
 * SetTopUi to hide or show the screen beneath.
 */
#include "ui/windows/UICustomQueueManager.h"

#include "engine/object/Node.h"

namespace QuvUI {

DESCRIBE(UICustomQueueManager) {}

void UICustomQueueManager::Add(Node* ui) {
  if (!ui) return;
  // A screen already listed keeps its place and is merely switched on.
  if (std::find(mUiQueue.begin(), mUiQueue.end(), ui) == mUiQueue.end()) {
    SetTopUi(false);
    mUiQueue.push_back(ui);
  }
  ui->active(true);
}

void UICustomQueueManager::Remove(Node* ui, bool /*autoDel*/, bool bPopup) {
  if (!ui || std::erase(mUiQueue, ui) == 0) return;
  ui->destroy();
  if (bPopup) SetTopUi(true);
}

void UICustomQueueManager::SetTopUi(bool show) {
  if (!mUiQueue.empty() && mUiQueue.back()) mUiQueue.back()->active(show);
}

void UICustomQueueManager::Clear() {
  // The list is emptied before anything is destroyed, so a Remove called meanwhile finds nothing.
  const auto queue = std::exchange(mUiQueue, {});
  for (auto ui = queue.rbegin(); ui != queue.rend(); ++ui) {
    if (*ui) (*ui)->destroy();
  }
}

}  // namespace QuvUI

// A stack of screens: opening one hides the one below it, closing it may show that again.
#pragma once

#include "core/patterns/Singleton.h"

class Node;

namespace QuvUI {

class UICustomQueueManager : public Gof::Singleton<UICustomQueueManager> {
 public:
  const std::vector<Ref<Node>>& UiQueue() const { return mUiQueue; }  // bottom first
  bool IsEmpty() const { return mUiQueue.empty(); }
  void Add(Node* ui);
  void Remove(Node* ui, bool autoDel, bool bPopup);  // autoDel changes nothing
  void SetTopUi(bool show);
  void Clear();

 private:
  std::vector<Ref<Node>> mUiQueue;
  DESCRIBED(UICustomQueueManager)
};

}  // namespace QuvUI

/*
 * Keeps one pop-up open at a time. A pop-up that opens shows itself and then calls its event; the
 * manager, which set that event at the start, closes the others.
 */
#include "social/broadcast/AUiPop.h"

#include "engine/object/Node.h"

DESCRIBE(AUiPop, Component) { PARTS(rootGo); }

void AUiPop::open() {
  setVisible(true);
  closedMutexDialogs();
}

// Does not call the event, so closing the others cannot start another round.
void AUiPop::close() { setVisible(false); }

void AUiPop::setVisible(bool visible) { rootGo->active(visible); }

bool AUiPop::IsVisible() const { return rootGo->active(); }

void AUiPop::closedMutexDialogs() { evtClosedMutexDialog(this); }

DESCRIBE(UIPopManager, Component) {}

Ref<UIPopManager> UIPopManager::Instance() { return *live<UIPopManager>; }

void UIPopManager::onWake() { *live<UIPopManager> = this; }

void UIPopManager::onStart() {
  // Pop-ups are gathered once. One that is added below this node later is neither told of nor
  // closed by the manager.
  for (AUiPop* const pop : node().all<AUiPop>()) {
    pop->evtClosedMutexDialog = {this, &UIPopManager::closeOthers};
    mUiPops.push_back(pop);
  }
}

void UIPopManager::closeOthers(AUiPop* opened) {
  for (const Ref<AUiPop>& pop : mUiPops) {
    if (pop != opened) pop->close();
  }
}

// No pop-up equals null, so none is spared.
void UIPopManager::closeAllDialogs() { closeOthers(nullptr); }

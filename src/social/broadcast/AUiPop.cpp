#include "social/broadcast/AUiPop.h"

DESCRIBE(AUiPop, Component) { PARTS(rootGo); }

void AUiPop::open() { NOT_BUILT(); }

void AUiPop::close() { NOT_BUILT(); }

void AUiPop::setVisible(bool /*visible*/) { NOT_BUILT(); }

bool AUiPop::IsVisible() const { NOT_BUILT(); }

void AUiPop::closedMutexDialogs() { NOT_BUILT(); }

DESCRIBE(UIPopManager, Component) {}

Ref<UIPopManager> UIPopManager::Instance() { NOT_BUILT(); }

void UIPopManager::onWake() { NOT_BUILT(); }

void UIPopManager::closeAllDialogs() { NOT_BUILT(); }

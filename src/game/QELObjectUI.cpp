/*
 * Defines the UI component for game objects, including accessors that hand out references.
 */
#include "game/QELObjectUI.h"

DESCRIBE(QELObjectUI, Component) {}

void QELObjectUI::UpdateWorldPos() { NOT_BUILT(); }

void QELObjectUI::onFrame() { NOT_BUILT(); }

void QELObjectUI::Clear() { NOT_BUILT(); }

void QELObjectUI::Show() { NOT_BUILT(); }

void QELObjectUI::Hide() { NOT_BUILT(); }

void QELObjectUI::onWake() { NOT_BUILT(); }

bool QELObjectUI::active() const { NOT_BUILT(); }

// Returned by reference, so what a caller adds or removes changes the list itself.
std::vector<Ref<QELObjectUI>>& QELObjectUI::uiHintList() { NOT_BUILT(); }

bool QELObjectUI::inHintList() const { NOT_BUILT(); }

void QELObjectUI::InitObjectUI(ObjectUIType /*type*/) { NOT_BUILT(); }

Ref<UiRoot>& QELObjectUI::mRoot() { NOT_BUILT(); }

// Assigning to the result writes the referred int.
int& QELObjectUI::mUICameraHeight() { NOT_BUILT(); }

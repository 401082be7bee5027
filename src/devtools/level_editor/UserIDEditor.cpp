#include "devtools/level_editor/UserIDEditor.h"

DESCRIBE(UserIDEditor, Component) {}

Ref<UserIDEditor> UserIDEditor::Instance() { NOT_BUILT(); }

void UserIDEditor::onWake() { NOT_BUILT(); }

void UserIDEditor::onFrame() { NOT_BUILT(); }

DESCRIBE(EditPlus, Component) { PARTS(dtID, txtHardID, showList, users, scrV2); }

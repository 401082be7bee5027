/*
 * Draws a text field and a button; pressing the button hides the editor and loads scene 1.
 */
#include "devtools/level_editor/UserIDEditor.h"

#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/widgets/DebugGui.h"
#include "engine/widgets/TextInput.h"

DESCRIBE(UserIDEditor, Component) {}

Ref<UserIDEditor> UserIDEditor::Instance() { return *live<UserIDEditor>; }

void UserIDEditor::onWake() {
  *live<UserIDEditor> = this;
  node().top()->survivesScenes = true;
}

void UserIDEditor::onFrame() {
  DebugGui::panel(*this, [this] {
    DebugGui::at(txtRc);
    mUser = DebugGui::textField(mUser);
    DebugGui::at(btnRc);
    if (!DebugGui::button("EnterGame")) return;
    // Hidden, not destroyed, so UserID can still be read in the next scene.
    node().active(false);
    Scene::load(1);
  });
}

DESCRIBE(EditPlus, Component) { PARTS(dtID, txtHardID, showList, users, scrV2); }

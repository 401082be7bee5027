#include "devtools/panels/DebugMode.h"

DESCRIBE(DebugMode, Component) {
  PARTS(txtHardID, panLogin);
  HANDLERS(OnLoginEditor, OnLoginGame, OnLoginPlus);
}

void DebugMode::onStart() { NOT_BUILT(); }

void DebugMode::OnLoginEditor() { NOT_BUILT(); }

void DebugMode::OnLoginGame() { NOT_BUILT(); }

void DebugMode::OnLoginPlus() { NOT_BUILT(); }

void DebugMode::InitBasicLumgui() { NOT_BUILT(); }

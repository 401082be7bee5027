#include "devtools/level_editor/DebugBuildMain.h"

DESCRIBE(DebugBuild, Component) {
  PARTS(mObjectID, m_Label);
  HANDLERS(OnClick);
}

void DebugBuild::Init(QELObjectID /*objectId*/) { NOT_BUILT(); }

void DebugBuild::OnClick() { NOT_BUILT(); }

DESCRIBE(DebugBuildMain, Component) { PARTS(debugBuildPrefab, parent, items); }

void DebugBuildMain::onStart() { NOT_BUILT(); }

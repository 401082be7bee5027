#include "ui/UIDraggableColliderPanel.h"

DESCRIBE(UIDragPanelColliderContents, Component) {}

DESCRIBE(UIDraggableColliderPanel, Component) {}

DESCRIBE_ENUM(UIDraggableColliderPanel::DragEffect) { MEMBERS(); }

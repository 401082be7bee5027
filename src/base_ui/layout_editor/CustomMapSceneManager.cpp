#include "base_ui/layout_editor/CustomMapSceneManager.h"

DESCRIBE(CustomMapSceneManager, LowLimitSceneManager) {}

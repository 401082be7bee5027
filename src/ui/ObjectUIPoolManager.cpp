#include "ui/ObjectUIPoolManager.h"

DESCRIBE(ObjectUIPoolManager, Component) {}

DESCRIBE(ObjectUIPrefab) {}

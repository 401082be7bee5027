#include "ui/PLIXCameraAlphaBlend.h"

DESCRIBE(PLIXCameraAlphaBlend, Component) {}

DESCRIBE(UICameraColorHelper, Component) {}

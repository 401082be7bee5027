#include "ui/FullScreenHelper.h"

DESCRIBE(FullScreenHelper, Component) {}

DESCRIBE_ENUM(FullScreenHelper::ImgMode) { MEMBERS(); }

DESCRIBE(PixelPerfecter, Component) {}

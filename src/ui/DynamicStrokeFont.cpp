#include "ui/DynamicStrokeFont.h"

DESCRIBE(DynamicStrokeFont, DataAsset) {}

DESCRIBE(DynamicStrokeFontHelper, Component) {}

DESCRIBE(UIDynamicFontPlugins, Component) {}

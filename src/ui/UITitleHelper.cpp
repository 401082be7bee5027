/*
 * Describes UITitleHelper by four parts, with no handlers listed.
 */
#include "ui/UITitleHelper.h"

DESCRIBE(UITitleHelper, Component) { PARTS(goTitle, isNativeSize, texturePos, textureSize); }

void UITitleHelper::onStart() { NOT_BUILT(); }

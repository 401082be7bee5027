/*
 * Describes UISpriteAnimationEx on top of FrameAnimation and adds no parts.
 */
#include "ui/UISpriteAnimationEx.h"

DESCRIBE(UISpriteAnimationEx, FrameAnimation) {}

void UISpriteAnimationEx::RegisterOwner(QELObjectUI* /*owner*/) { NOT_BUILT(); }

void UISpriteAnimationEx::onLateFrame() { NOT_BUILT(); }

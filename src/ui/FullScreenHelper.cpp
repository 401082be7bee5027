/*
 * Describes two components. FullScreenHelper has a mode and separate calls for full-screen and
 * fixed size, and its ImgMode values are named None, Fullscreen and FixedSize. PixelPerfecter has
 * no parts, just a start hook.
 */
#include "ui/FullScreenHelper.h"

DESCRIBE(FullScreenHelper, Component) { PARTS(mode); }

void FullScreenHelper::SetFullScreenSize() { NOT_BUILT(); }

void FullScreenHelper::SetFixedSize() { NOT_BUILT(); }

Ref<UiRoot> FullScreenHelper::TopUIRoot() { NOT_BUILT(); }

Vec3 FullScreenHelper::ActiveSize() { NOT_BUILT(); }

void FullScreenHelper::onWake() { NOT_BUILT(); }

void FullScreenHelper::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(FullScreenHelper::ImgMode) { MEMBERS(None, Fullscreen, FixedSize); }

DESCRIBE(PixelPerfecter, Component) {}

void PixelPerfecter::onStart() { NOT_BUILT(); }

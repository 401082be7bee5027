/*
 * Describes two camera components. The first has a texture part and an Alpha call that takes a
 * float; the second has a call to set the background colour up again.
 */
#include "ui/PLIXCameraAlphaBlend.h"

DESCRIBE(PLIXCameraAlphaBlend, Component) { PARTS(m_GUITexture); }

void PLIXCameraAlphaBlend::Alpha(float /*alpha*/) { NOT_BUILT(); }

void PLIXCameraAlphaBlend::onStart() { NOT_BUILT(); }

void PLIXCameraAlphaBlend::onDestroy() { NOT_BUILT(); }

DESCRIBE(UICameraColorHelper, Component) {}

void UICameraColorHelper::ReinitBackgroundColor() { NOT_BUILT(); }

void UICameraColorHelper::onWake() { NOT_BUILT(); }

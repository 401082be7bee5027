/*
 * Describes a component by six parts, one of them a mode whose enum has its own description at the
 * end.
 */
#include "ui/UITextureHelper.h"

DESCRIBE(UITextureHelper, Component) {
  PARTS(texName, inReviewTexName, bServerControl, needClip, mode, bUseRemote);
}

void UITextureHelper::Load() { NOT_BUILT(); }

void UITextureHelper::LoadOld() { NOT_BUILT(); }

void UITextureHelper::Unload() { NOT_BUILT(); }

void UITextureHelper::SetPerfectSize() { NOT_BUILT(); }

void UITextureHelper::onWake() { NOT_BUILT(); }

void UITextureHelper::onStart() { NOT_BUILT(); }

void UITextureHelper::onDestroy() { NOT_BUILT(); }

// These names and their order are the same as in ZVCustomSizeScaler::ScaleMode, yet the two are
// separate enum types.
DESCRIBE_ENUM(UITextureHelper::ImgMode) {
  MEMBERS(None, Fullscreen, FixedSize, PerfectX, PerfectY);
}

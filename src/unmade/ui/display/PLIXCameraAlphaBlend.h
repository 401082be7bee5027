// Draws what its camera sees into a picture that can be faded.
#pragma once

#include "engine/object/Component.h"

class Camera;
class PictureTarget;
class TextureImage;

class PLIXCameraAlphaBlend : public Component {
 public:
  Ref<TextureImage> m_GUITexture;

  void Alpha(float alpha);

  void onStart() override;
  void onDestroy() override;

 private:
  Ref<Camera> mCamera;
  Ref<PictureTarget> mRenderTexture;
  DESCRIBED(PLIXCameraAlphaBlend)
};

// The background of the camera beside it, by the site that the game comes from.
class UICameraColorHelper : public Component {
 public:
  void ReinitBackgroundColor();
  void onWake() override;
  DESCRIBED(UICameraColorHelper)
};

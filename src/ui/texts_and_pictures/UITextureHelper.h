// Nothing makes one here.
// Fills a texture widget with a large picture, by name or from the server's address, and fits it to
// the display. The picture goes with it.
#pragma once

#include "engine/object/Component.h"

class Texture;
class TextureImage;
class UiRoot;

class UITextureHelper : public Component {
 public:
  enum class ImgMode : int { None = 0, Fullscreen = 1, FixedSize = 2, PerfectX = 3, PerfectY = 4 };

  std::string texName;          // or the field of the server's settings that holds the address
  std::string inReviewTexName;  // while the build is under review
  bool bServerControl = false;  // the server may name another picture
  bool needClip = false;
  ImgMode mode = ImgMode::None;
  bool bUseRemote = false;

  void Load();
  void LoadOld();  // at once, from the resources only
  void Unload();
  void SetPerfectSize();

  void onWake() override;
  void onStart() override;
  void onDestroy() override;

 private:
  void Show(const Ref<Texture>& picture);

  Ref<UiRoot> mUIRoot;
  Ref<TextureImage> mTgtTex;
  std::string mLoaded;  // the name under which its picture is kept
  DESCRIBED(UITextureHelper)
};

// The panel in which the player shares a text, with a picture of the home base. It grows out of its
// button and takes the picture as it opens.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class TextInput;
class Texture;
class TextureImage;
class Tween;
class TweenScale;
enum class ShareSDKNetwork : int;

class ShareSDKUIRoot : public Component {
 public:
  Ref<Node> m_ShareMainRoot;  // with a tween for its place and one for its size
  Ref<TextInput> m_Input;
  Ref<Node> m_OpenShareBtn;
  Ref<Node> m_TsfMainRootBackground;
  Ref<TextureImage> m_ScreenshotTexture;
  Ref<Node> m_ScreenshotBackground;
  Ref<Node> m_ScreenshotEnlargeBackground;  // while the picture is enlarged
  Ref<TweenScale> m_TweenScreenshotRoot;
  Ref<CheckBox> m_ChkBoxIncludeScreenshot;

  static ShareSDKUIRoot* sInstance();
  // The layers of the mask, of all cameras that show one of them.
  static Ref<Texture> TakeScreenshot(unsigned visibleLayers, int width, int height);

  void OnOpenShareClick();
  void OpenShareAndTakeScreenshot(Node* sender);  // its name is the key of an invitation
  void OnCloseShareClick();
  void OnShareClick(ShareSDKNetwork plat);
  void OnScreenshotTextureClick();
  void TweenFinish(Tween* tween);
  void OnScreenshotTextureTweenFinish(Tween* tween);

  void onWake() override;
  void onSceneLoaded(const std::string& name) override;

 private:
  static constexpr int kScreenshotThumbHeight = 160, kScreenshotMaxHeight = 480;
  static constexpr int kScreenshotBackgroundBorderWidth = 10;
  static std::string kLastScreenshotPath();  // of the picture's file

  void Open(Vec3 from);
  void Move(Vec3 from, Vec3 to, Vec3 fromScale, Vec3 toScale);

  Vec3 mVecMinScale;  // of the closed panel
  Vec3 mVecScreenshotFinalScale{3, 3, 1};
  int mScreenshotMaxWidth = 0;
  DESCRIBED(ShareSDKUIRoot)
};

class ShareSDKShareBtn : public Component {
 public:
  ShareSDKNetwork m_Platform{};
  Ref<Node> m_EventReceiver;  // none: the panel around it

  void OnClick();
  DESCRIBED(ShareSDKShareBtn)
};

/*
 * Describes the share panel and its buttons and defines their handlers. The panel opens with or
 * without a new screenshot, shows it in a texture that can be enlarged, and shares to the network
 * passed to OnShareClick. A button component holds its network and an event receiver.
 */
#include "channels/ShareSDKUIRoot.h"

DESCRIBE(ShareSDKUIRoot, Component) {
  PARTS(m_ShareMainRoot, m_Input, m_OpenShareBtn, m_TsfMainRootBackground, m_ScreenshotTexture,
        m_ScreenshotBackground, m_ScreenshotEnlargeBackground, m_TweenScreenshotRoot,
        m_ChkBoxIncludeScreenshot);
  // Handlers are listed by name and differ in signature: OnShareClick takes a network, the tween
  // handlers take the Tween and OpenShareAndTakeScreenshot takes the sending Node. A caller has to
  // pass what the chosen one expects.
  HANDLERS(OnOpenShareClick, OnCloseShareClick, OnShareClick, OnScreenshotTextureClick,
           OnScreenshotTextureTweenFinish, OpenShareAndTakeScreenshot, TweenFinish);
}

ShareSDKUIRoot* ShareSDKUIRoot::sInstance() { NOT_BUILT(); }

// The picture comes back as a Ref, while its size and the visible layers are up to the caller.
Ref<Texture> ShareSDKUIRoot::TakeScreenshot(unsigned /*visibleLayers*/, int /*width*/,
                                            int /*height*/) {
  NOT_BUILT();
}

void ShareSDKUIRoot::OnOpenShareClick() { NOT_BUILT(); }

void ShareSDKUIRoot::OpenShareAndTakeScreenshot(Node* /*sender*/) { NOT_BUILT(); }

void ShareSDKUIRoot::OnCloseShareClick() { NOT_BUILT(); }

void ShareSDKUIRoot::OnShareClick(ShareSDKNetwork /*plat*/) { NOT_BUILT(); }

void ShareSDKUIRoot::OnScreenshotTextureClick() { NOT_BUILT(); }

void ShareSDKUIRoot::TweenFinish(Tween* /*tween*/) { NOT_BUILT(); }

void ShareSDKUIRoot::OnScreenshotTextureTweenFinish(Tween* /*tween*/) { NOT_BUILT(); }

void ShareSDKUIRoot::onWake() { NOT_BUILT(); }

void ShareSDKUIRoot::onSceneLoaded(const std::string& /*name*/) { NOT_BUILT(); }

std::string ShareSDKUIRoot::kLastScreenshotPath() { NOT_BUILT(); }

DESCRIBE(ShareSDKShareBtn, Component) {
  PARTS(m_Platform, m_EventReceiver);
  HANDLERS(OnClick);
}

void ShareSDKShareBtn::OnClick() { NOT_BUILT(); }

/*
 * Runs the share panel, which grows out of its button and shrinks back into it. Open takes a
 * picture of the scene, shows it small, writes it to a file and starts the tweens; OnShareClick
 * hands the text and, if wanted, the path of that file to ShareSDKDevParams. Opening and closing
 * both go through Move, and TweenFinish tells them apart by the scale that was reached. Enlarging
 * the picture is a tween of its own. onWake has to come first, as it computes the sizes and
 * connects the tweens.
 */
#include "channels/sharing/ShareSDKUIRoot.h"

#include "channels/sharing/ShareSDKDevParams.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Layers.h"
#include "engine/draw/Display.h"
#include "engine/draw/PictureTarget.h"
#include "engine/object/Node.h"
#include "engine/store/Files.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/Tween.h"
#include "l10n/LangMappingKeys.h"
#include "social/alliance_social/InvitationManager.h"
#include "ui/windows/PrefabAssets.h"

DESCRIBE(ShareSDKUIRoot, Component) {
  PARTS(m_ShareMainRoot, m_Input, m_OpenShareBtn, m_TsfMainRootBackground, m_ScreenshotTexture,
        m_ScreenshotBackground, m_ScreenshotEnlargeBackground, m_TweenScreenshotRoot,
        m_ChkBoxIncludeScreenshot);
  // ShareSDKShareBtn sends "OnShareClick" by its name, so that handler cannot be renamed here
  // alone.
  HANDLERS(OnOpenShareClick, OnCloseShareClick, OnShareClick, OnScreenshotTextureClick,
           OnScreenshotTextureTweenFinish, OpenShareAndTakeScreenshot, TweenFinish);
}

ShareSDKUIRoot* ShareSDKUIRoot::sInstance() { return *live<ShareSDKUIRoot>; }

std::string ShareSDKUIRoot::kLastScreenshotPath() { return Files::data() + "/u_screenshot.png"; }

void ShareSDKUIRoot::onWake() {
  *live<ShareSDKUIRoot> = this;
  m_ShareMainRoot->active(false);
  m_ShareMainRoot->getOrAdd<TweenScale>()->finished = {this, &ShareSDKUIRoot::TweenFinish};
  m_TweenScreenshotRoot->finished = {this, &ShareSDKUIRoot::OnScreenshotTextureTweenFinish};
  for (ShareSDKShareBtn* const button : node().allBelow<ShareSDKShareBtn>(true)) {
    // A receiver that was set beforehand is kept; the other buttons report to this node.
    if (!button->m_EventReceiver) button->m_EventReceiver = &node();
  }
  // Scaled by this factor, the background is as high as the button: a button of 60 and a
  // background of 480 give 0.125. The background's height must not be zero.
  const float closed = m_OpenShareBtn->localScale().y / m_TsfMainRootBackground->localScale().y;
  mVecMinScale = {closed, closed, 1};

  const Vec2 screen = Display::size();
  const float aspect = screen.x / screen.y;
  const float width = aspect * kScreenshotThumbHeight, border = kScreenshotBackgroundBorderWidth;
  // A screen of 1280 by 720 gives a picture of 853 by 480 and a thumbnail about 284 wide and 160
  // high. The border adds 10 to each measure in all, not on each side.
  mScreenshotMaxWidth = num::round(aspect * kScreenshotMaxHeight);
  m_ScreenshotTexture->node().localScale({width, kScreenshotThumbHeight, 1});
  m_ScreenshotBackground->localScale({width + border, kScreenshotThumbHeight + border, 1});
}

Ref<Texture> ShareSDKUIRoot::TakeScreenshot(unsigned visibleLayers, int width, int height) {
  std::vector<Camera*> cameras = Camera::all();
  // One common layer is enough to keep a camera: a layerMask of binary 0100 passes for
  // visibleLayers of 0110.
  std::erase_if(cameras, [&](const Camera* one) { return !(one->layerMask & visibleLayers); });
  const Ref<PictureTarget> target = PictureTarget::create("screenshot", width, height);
  target->draw(cameras);
  // The pixels must be read before the target is unloaded. The texture returned is the caller's to
  // unload, as Open does with the previous one.
  const Ref<Texture> picture = target->read({0, 0, float(width), float(height)});
  target->unload();
  return picture;
}

void ShareSDKUIRoot::OnOpenShareClick() { Open(m_OpenShareBtn->localPosition()); }

void ShareSDKUIRoot::Open(Vec3 from) {
  m_OpenShareBtn->active(false);  // it is not to be seen in the picture
  const unsigned layers = Layers::mask({"Ground", "Obstacles", "Pop"});
  if (m_ScreenshotTexture->texture) m_ScreenshotTexture->texture->unload();
  m_ScreenshotTexture->texture = TakeScreenshot(layers, mScreenshotMaxWidth, kScreenshotMaxHeight);
  m_ScreenshotTexture->node().active(true);
  // The path is the same for all pictures, so the file is the one of the latest opening.
  Files::write(kLastScreenshotPath(), m_ScreenshotTexture->texture->png());
  ZVTools::ZVGdb::L("Screenshot saved to " + kLastScreenshotPath());
  // Activated only after the picture was taken, so that an opening panel does not cover the scene
  // in it.
  m_ShareMainRoot->active(true);
  Move(from, {}, mVecMinScale, Vec3::one());
}

void ShareSDKUIRoot::OpenShareAndTakeScreenshot(Node* sender) {
  // Grows from the origin, where the panel also ends, so only its size changes.
  Open({});
  const PrefabAssets& assets = *PrefabAssets::Instance();
  // The text's placeholders are filled in this order: product name, invitation code, link.
  m_Input->text(text::format(
      Conf::LangMappingKeys::GetString(sender->name),
      {assets.productName, InvitationManager::Instance()->my_invitationCode, assets.productLink}));
}

void ShareSDKUIRoot::OnCloseShareClick() {
  Move({}, m_OpenShareBtn->localPosition(), Vec3::one(), mVecMinScale);
}

void ShareSDKUIRoot::Move(Vec3 from, Vec3 to, Vec3 fromScale, Vec3 toScale) {
  TweenPosition& place = *m_ShareMainRoot->getOrAdd<TweenPosition>();
  // onWake has already added this tween, with its finish handler; the one for the place is made at
  // the first move.
  TweenScale& scale = *m_ShareMainRoot->get<TweenScale>();
  place.from = from;
  place.to = to;
  scale.from = fromScale;
  scale.to = toScale;
  for (Tween* tween : std::initializer_list<Tween*>{&place, &scale}) {
    // Without the reset a tween that has run before would not start from its new beginning.
    tween->reset();
    tween->forward();
  }
}

void ShareSDKUIRoot::TweenFinish(Tween* /*tween*/) {
  // Called after opening too, when the scale is one and everything stays visible. Only at the
  // closed scale is the panel hidden and its button shown again.
  if (m_ShareMainRoot->localScale() != mVecMinScale) return;
  m_OpenShareBtn->active(true);
  m_ShareMainRoot->active(false);
  m_ScreenshotTexture->node().active(false);
}

void ShareSDKUIRoot::OnShareClick(ShareSDKNetwork plat) {
  // With no text nothing is sent, and the panel stays as it is.
  if (m_Input->text().empty()) return;
  ShareSDKDevParams::Share(plat, m_Input->text(),
                           m_ChkBoxIncludeScreenshot->checked() ? kLastScreenshotPath() : "");
}

// Enlarges the picture, or makes it small again.
void ShareSDKUIRoot::OnScreenshotTextureClick() {
  TweenScale& tween = *m_TweenScreenshotRoot;
  // The background doubles as the mark of the enlarged state. Shrinking starts from the present
  // scale, so a click while the picture has grown to 2 takes it from 2 back to 1 without a jump.
  const bool isLarge = m_ScreenshotEnlargeBackground->active();
  m_ScreenshotEnlargeBackground->active(true);
  tween.from = isLarge ? tween.node().localScale() : Vec3::one();
  tween.to = isLarge ? Vec3::one() : mVecScreenshotFinalScale;
  tween.reset();
  tween.forward();
}

void ShareSDKUIRoot::OnScreenshotTextureTweenFinish(Tween* tween) {
  // Shrinking ends at one, and only then may the background go; growing ends at 3 and keeps it.
  if (tween->node().localScale() == Vec3::one()) m_ScreenshotEnlargeBackground->active(false);
}

void ShareSDKUIRoot::onSceneLoaded(const std::string& name) {
  if (name == "2dtest" || !m_ShareMainRoot->active()) return;
  // The click handler makes an enlarged picture small again, so the panel does not close with it
  // enlarged.
  if (m_ScreenshotEnlargeBackground->active()) OnScreenshotTextureClick();
  OnCloseShareClick();
}

DESCRIBE(ShareSDKShareBtn, Component) {
  PARTS(m_Platform, m_EventReceiver);
  HANDLERS(OnClick);
}

void ShareSDKShareBtn::OnClick() { m_EventReceiver->send("OnShareClick", m_Platform); }

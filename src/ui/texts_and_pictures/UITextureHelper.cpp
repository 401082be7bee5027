/*
 * Chooses a name or address, asks LoadResourceUI for the picture and puts it on the texture widget
 * beside it. onWake settles the name and loads, Show sets the picture and sizes it, and onDestroy
 * gives it back. mLoaded ties these together: it is the name to unload, and the one that a late
 * download must still match.
 */
#include "ui/texts_and_pictures/UITextureHelper.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/UiRoot.h"
#include "net/requests/AssetsHelper.h"
#include "scripting/QelCsProxy.h"
#include "ui/texts_and_pictures/LoadResourceUI.h"

DESCRIBE_ENUM(UITextureHelper::ImgMode) {
  MEMBERS(None, Fullscreen, FixedSize, PerfectX, PerfectY);
}

DESCRIBE(UITextureHelper, Component) {
  PARTS(texName, inReviewTexName, bServerControl, needClip, mode, bUseRemote);
  FUNCTIONS(Load, LoadOld, Unload, SetPerfectSize);
}

// The address that the server's settings hold under a name; empty when there is none.
static std::string addressOf(const std::string& name) {
  // Settings that are missing, or have no such field, give an empty address, and Load then turns
  // to the resources.
  ServerConfig* const settings = AssetsHelper::Instance()->SvConfig();
  const Field* const field = settings ? typeOf<ServerConfig>().field(name) : nullptr;
  return field ? field->get(settings).text() : "";
}

void UITextureHelper::Load() {
  if (!inReviewTexName.empty() && QuvLua::QelCsProxy::Instance()->InReview()) {
    // This replaces texName for good, so later loads use the review picture too.
    texName = inReviewTexName;
  }
  mTgtTex = get<TextureImage>();
  // A widget that already has a texture keeps it; Unload must come first to change the picture.
  if (mTgtTex->texture) return;
  const std::string address = bUseRemote ? addressOf(texName) : "";
  if (address.empty()) {
    mLoaded = texName;
    LoadResourceUI::instance()->LoadLocalTex(texName, {this, &UITextureHelper::Show});
    return;
  }
  // An address that ends in /maps/sea.png is kept as sea. Without a slash, rfind gives npos, which
  // wraps to 0 when one is added, so the whole text is used. mLoaded must be set before the
  // request, since the callback compares with it and may come at once.
  mLoaded = text::replace(address.substr(address.rfind('/') + 1), ".png", "");
  LoadResourceUI::instance()->GetRemoteTex(
      address, mLoaded, {this, [this, name = mLoaded](const Ref<Texture>& picture) {
                           if (name == mLoaded) Show(picture);  // else another is wanted by now
                         }});
}

void UITextureHelper::LoadOld() {
  mTgtTex = get<TextureImage>();
  if (mTgtTex->texture) return;
  mLoaded = texName;
  if (const Ref<Texture> picture = LoadResourceUI::instance()->GetTex(texName)) Show(picture);
}

void UITextureHelper::Show(const Ref<Texture>& picture) {
  mTgtTex->texture = picture;
  SetPerfectSize();
}

void UITextureHelper::Unload() {
  // IsCreated is asked first because instance() would make a new loader just to unload from it,
  // for example while a scene is being torn down.
  if (!mTgtTex || !LoadResourceUI::IsCreated()) return;
  mTgtTex->texture = nullptr;
  if (mTgtTex->material) mTgtTex->material->texture = nullptr;
  // Emptying mLoaded also keeps a download that is still under way from being shown when it
  // arrives.
  LoadResourceUI::instance()->UnloadTex(std::exchange(mLoaded, ""));
}

void UITextureHelper::SetPerfectSize() {
  if (!mTgtTex) mTgtTex = get<TextureImage>();
  if (!mUIRoot) mUIRoot = node().nearestAbove<UiRoot>();
  if (!mTgtTex || !mUIRoot || mode == ImgMode::None) return;
  if (needClip && mTgtTex->material) mTgtTex->material->shader = "Unlit/Transparent Colored";
  const Vec2 screen = mUIRoot->size();
  // Fullscreen needs no picture and ignores its proportions. It is two units larger than the
  // screen each way.
  if (mode == ImgMode::Fullscreen) return mTgtTex->size(screen + Vec2{2, 2});
  const Ref<Texture> picture = mTgtTex->texture;
  if (!picture) return;
  // Only the part of the texture that source covers counts: a source half as wide halves the
  // width.
  const Vec2 size{static_cast<float>(picture->width) * mTgtTex->source.width,
                  static_cast<float>(picture->height) * mTgtTex->source.height};
  const float x = screen.x / size.x, y = screen.y / size.y;
  // On a screen of 1000 by 600, a picture of 500 by 200 has x = 2 and y = 3. PerfectX makes it
  // 1000 by 400 and PerfectY 1500 by 600; FixedSize takes the smaller factor, so all of it fits.
  const float scale = mode == ImgMode::PerfectX   ? x
                      : mode == ImgMode::PerfectY ? y
                                                  : std::min(x, y);
  mTgtTex->size(size * scale);
}

void UITextureHelper::onWake() {
  const ServerConfig* const settings =
      bServerControl ? AssetsHelper::Instance()->SvConfig() : nullptr;
  // With bServerControl, the server's name goes before the template's unless it is empty.
  if (settings && !settings->BG_Current.empty()) texName = settings->BG_Current;
  if (!texName.empty()) Load();
}

// Load returns early for a widget that came with a texture, so the size is also set here.
void UITextureHelper::onStart() { SetPerfectSize(); }

void UITextureHelper::onDestroy() { Unload(); }

/*
 * Swaps the texture of a shared material and lets the atlas follow. SwitchTexture notes which
 * picture is wanted and takes it from the resources, from a bundle held here, or from one loaded
 * asynchronously; OnAssetbundleLoaded keeps the bundle that arrives and shows its picture only if
 * that bundle is still wanted. Both ways end in ShowTexture, which lets go of the former texture.
 * Bundles stay held until the component is destroyed.
 */
#include "game/scenes/DynamicTextureHelper.h"

#include "engine/draw/Atlas.h"
#include "engine/draw/Material.h"
#include "engine/store/Bundle.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Panel.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/QuvUIUtility.h"

using QuvLua::QelCsProxy;

namespace ZVTools {

DESCRIBE(DynamicTextureHelper, Component) {
  PARTS(sharedMat, textures, autoLoadTexture, tgtPanel, tgtAtlas, normalBg);
}

namespace {

// "bundle|picture" in its two parts; another text in one.
std::vector<std::string> partsOf(const std::string& name) {
  std::vector<std::string> parts = text::split(name, QuvUIUtility::ServerArraySplit);
  // Without this "bundle|" would count as two parts and ask a bundle for a picture with no name.
  std::erase(parts, "");
  return parts;
}

}  // namespace

void DynamicTextureHelper::SwitchTexture(int index) {
  if (index >= 0 && index < static_cast<int>(textures.size())) SwitchTexture(textures[index]);
}

void DynamicTextureHelper::SwitchTexture(const std::string& name) {
  if (name.empty() || !sharedMat || name == mLastTex) return;
  const std::vector<std::string> parts = partsOf(name);
  if (parts.size() < 2) {
    mLastTex = name;
    // With no bundle wanted, one that is still loading cannot replace this picture when it
    // arrives.
    mLastBundle.clear();
    ShowTexture(Resources::load<Texture>(name));
    return;
  }
  // Both are set before the load, because OnAssetbundleLoaded compares and reads them.
  mLastBundle = parts[0];
  mLastTex = parts[1];
  if (const Ref<Bundle> held = mTexDict.get(mLastBundle)) {
    OnAssetbundleLoaded(mLastBundle, held);
  } else {
    QelCsProxy::Instance()->LoadAssetBundleAsync(
        mLastBundle, {this, &DynamicTextureHelper::OnAssetbundleLoaded});
  }
}

// False for pictures named by a resource path, as only bundles are looked up.
bool DynamicTextureHelper::HasTexture(int index) const {
  if (index < 0 || index >= static_cast<int>(textures.size())) return false;
  const std::vector<std::string> parts = partsOf(textures[index]);
  return parts.size() > 1 && QelCsProxy::Instance()->HasAssetBundle(parts[0]);
}

void DynamicTextureHelper::OnAssetbundleLoaded(const std::string& bundleName, Ref<Bundle> bundle) {
  Ref<Bundle>& held = mTexDict[bundleName];
  if (!held) {
    held = bundle;
  } else if (bundle && bundle != held) {
    // Two requests for one bundle can be under way together. The first to arrive may already be on
    // show, so it stays and the second copy goes.
    bundle->unloadWithAssets();
  }
  // Another picture may have been chosen while this bundle was on its way.
  if (bundleName == mLastBundle) ShowTexture(held ? held->load<Texture>(mLastTex) : nullptr);
}

void DynamicTextureHelper::ShowTexture(const Ref<Texture>& texture) {
  if (!sharedMat) return;
  // Choosing the same texture again must not unload it, as it is about to be shown.
  if (sharedMat->texture && sharedMat->texture != texture) sharedMat->texture->unload();
  sharedMat->texture = texture;
  RefreshUI();
  AssetbundleManager::Instance()->UnloadUnusedAssetsByManual();
}

void DynamicTextureHelper::RefreshUI() {
  // Widgets look into their atlas whenever they are drawn, so it is enough that the atlas follows.
  if (!tgtAtlas || !sharedMat) return;
  // Every frame gets the texture, so the atlas must lie on this one picture as a whole.
  for (auto& entry : tgtAtlas->frames) entry.second.texture = sharedMat->texture;
}

void DynamicTextureHelper::onStart() {
  if (autoLoadTexture) SwitchTexture(0);
}

void DynamicTextureHelper::onDestroy() {
  if (!sharedMat || !enabled()) return;
  if (sharedMat->texture) sharedMat->texture->unload();
  // The material lets go before the bundles are unloaded together with their assets, so it is not
  // left with a texture that is gone.
  sharedMat->texture = nullptr;
  for (auto& entry : mTexDict) {
    if (entry.second) entry.second->unloadWithAssets();
  }
  mTexDict.clear();
  AssetbundleManager::Instance()->UnloadUnusedAssetsByManual();
}

}  // namespace ZVTools

/*
 * Defines a component that switches textures by index or by name, receives loaded bundles and has
 * start and destroy hooks.
 */
#include "core/DynamicTextureHelper.h"

namespace ZVTools {

DESCRIBE(DynamicTextureHelper, Component) {
  PARTS(sharedMat, textures, autoLoadTexture, tgtPanel, tgtAtlas);
}

void DynamicTextureHelper::SwitchTexture(int /*index*/) { NOT_BUILT(); }

// A string literal converts to std::string and lands here, while a plain number picks the index
// overload.
void DynamicTextureHelper::SwitchTexture(const std::string& /*name*/) { NOT_BUILT(); }

bool DynamicTextureHelper::HasTexture(int /*index*/) const { NOT_BUILT(); }

void DynamicTextureHelper::OnAssetbundleLoaded(const std::string& /*bundleName*/,
                                               Ref<Bundle> /*bundle*/) {
  NOT_BUILT();
}

void DynamicTextureHelper::RefreshUI() { NOT_BUILT(); }

void DynamicTextureHelper::onStart() { NOT_BUILT(); }

void DynamicTextureHelper::onDestroy() { NOT_BUILT(); }

}  // namespace ZVTools

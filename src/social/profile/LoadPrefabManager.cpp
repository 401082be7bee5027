/*
 * Loads one asset bundle, hands out prefabs from it and records how the parts of each portrait
 * frame are placed. LoadAssetBundle has to finish before the other calls can find anything; its
 * callback is the moment to use them. Prefabs and frame shapes are kept after the first request,
 * until Clear drops them together with the bundle.
 */
#include "social/profile/LoadPrefabManager.h"

#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/widgets/Image.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "scripting/QelCsProxy.h"

static LoadPrefabManager::UIBorderRef shapeOf(const Node& part) {
  LoadPrefabManager::UIBorderRef shape;
  shape.active = part.active();
  shape.position = part.localPosition();
  shape.eulerAngles = part.localAngles();
  shape.scale = part.localScale();
  // A part without an image keeps an empty sprite name and depth 0.
  if (const Image* const image = part.get<Image>()) {
    shape.spriteName = image->picture();
    shape.depth = image->depth;
  }
  return shape;
}

DESCRIBE(LoadPrefabManager::AvatarFrameConf) { FIELDS(HasAvatarTemplate); }

DESCRIBE(LoadPrefabManager::UIBorderRef) {
  FIELDS(active, position, eulerAngles, scale, spriteName, depth);
}

DESCRIBE(LoadPrefabManager::UIFrameRef) { FIELDS(frameName, borders); }

DESCRIBE(LoadPrefabManager) {}

void LoadPrefabManager::LoadAssetBundle(const std::string& name, const Action& callBack) {
  // With a bundle present the callback runs at once, whatever name was asked for.
  if (mAsset) return callBack();
  mWaiting.push_back(callBack);
  // The first caller starts the load; later ones just queue, and their names aren't used.
  if (mWaiting.size() > 1) return;  // it is on its way
  QuvLua::QelCsProxy::Instance()->LoadAssetBundleAsync(name, {this, &LoadPrefabManager::LoadOver});
}

void LoadPrefabManager::LoadOver(const std::string& /*name*/, Bundle* bundle) {
  mAsset = bundle;
  // Callbacks run even if bundle is null, so they must cope with missing prefabs. The queue is
  // emptied first, so a callback may ask for a load again.
  for (const Action& loaded : std::exchange(mWaiting, {})) loaded();
}

Ref<Node> LoadPrefabManager::LoadPrefab(const std::string& name) {
  const std::string& loaded =
      name == PlayerAvatarName && UseFrameTemplate() ? cPlayerAvatarTemplate : name;
  if (const Ref<Node>* const known = dicPrefabs.find(loaded)) return *known;
  Node* const prefab = mAsset ? mAsset->load<Node>(loaded) : nullptr;
  // A failure isn't stored, so a later call tries again.
  if (!prefab) return nullptr;
  // Happens once per stored prefab, as later requests return above.
  if (auto* const atlases = prefab->get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
  return dicPrefabs[loaded] = prefab;
}

bool LoadPrefabManager::UseFrameTemplate() {
  const auto settings = Conf::GameplayConfManager::Instance()->GetConfig<AvatarFrameConf>();
  return settings && settings->HasAvatarTemplate >= 1;
}

void LoadPrefabManager::Clear() {
  mAsset = nullptr;
  dicPrefabs.clear();
  mFrameDict = nullptr;
}

void LoadPrefabManager::InitFrameRefs() {
  if (mFrameDict || !mAsset) return;
  // Created before the search, so a prefab without "Border" leaves an empty table and isn't
  // searched again until Clear().
  mFrameDict = std::make_shared<Dictionary<std::string, std::shared_ptr<UIFrameRef>>>();
  // Loaded directly, because LoadPrefab() could give the template, while the shapes are read from
  // the full prefab.
  const Node* const prefab = mAsset->load<Node>(PlayerAvatarName);
  const Node* const frames = prefab ? prefab->find("Border") : nullptr;
  if (!frames) return;
  for (const Node* const frame : frames->children()) {
    const auto shape = std::make_shared<UIFrameRef>();
    shape->frameName = frame->name;
    for (const Node* const part : frame->children()) shape->borders.push_back(shapeOf(*part));
    (*mFrameDict)[frame->name] = shape;
  }
}

std::shared_ptr<LoadPrefabManager::UIFrameRef> LoadPrefabManager::GetFrameRef(
    const std::string& frameName) {
  // Built on first use; before the bundle is there the result is null, and a later call tries
  // again.
  InitFrameRefs();
  return mFrameDict ? mFrameDict->get(frameName) : nullptr;
}

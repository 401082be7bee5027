/*
 * Gives out the program's built-in templates, atlases and fonts by name. Atlases and fonts are
 * each looked up in a table that the first request fills from the built-in list. Once
 * SetRuntimeAtlasDelegate has been called, atlases that come and go at run time change the atlas
 * table too. GetCustomHashtable works without these tables: it walks the described fields and
 * collects those of one type.
 */
#include "ui/windows/PrefabAssets.h"

#include "engine/draw/Atlas.h"
#include "engine/draw/Font.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/Player2PlayerProxy.h"
#include "scripting/SkrelAssetbundleManager.h"

DESCRIBE(PrefabAssets, DataAsset) {
  FIELDS(prefabUICell, prefabUIItemRef, PrefabUIResouceRef, prefabAssistedText,
         prefabBlacksmithshop, prefabDailyCard, prefabDailyGifts, prefabVip, prefabHammer,
         prefabGift, pfbPopRedPacketSettings, pfbPopRedPacketDetails, pfbPopOpenRedPacket,
         pfbUIBuildCardManager, pfbUILegionManager, prefabUILotteryRef, prefabUIResRef,
         prefabLottery, PrefabChoosePay, builtinAtlases, builtinFonts, atlasFonts,
         atlasQuvUISAtlasV2, ewarPfbs, version, productName, productLink);
}

Ref<PrefabAssets> PrefabAssets::Instance() { return Resources::load<PrefabAssets>(RES_NAME); }

// The caller passes its own cache, which is filled once, so later changes to the built-in list are
// not seen. Names are compared in lower case: an atlas named Common is found as COMMON. If two
// names differ only in case, the later one in the list wins. An unknown name gives an empty
// reference.
template <class T>
static Ref<T> lookUp(std::shared_ptr<Dictionary<std::string, Ref<T>>>& cache,
                     const std::vector<Ref<T>>& builtin, const std::string& name) {
  if (!cache) {
    cache = std::make_shared<Dictionary<std::string, Ref<T>>>();
    for (const Ref<T>& one : builtin) {
      if (one) (*cache)[text::lower(one->name)] = one;
    }
  }
  const Ref<T>* const found = cache->find(text::lower(name));
  return found ? *found : Ref<T>();
}

Ref<Atlas> PrefabAssets::GetSpriteAtlas(const std::string& name) {
  return lookUp(mHashAtlas, builtinAtlases, name);
}

Ref<Font> PrefabAssets::GetFontAtlas(const std::string& name) {
  return lookUp(mHashFont, builtinFonts, name);
}

void PrefabAssets::SetRuntimeAtlasDelegate() {
  SkrelFramework::SkrelAssetbundleManager::Instance()->SetAtlasDelegate(
      {this, &PrefabAssets::OnRuntimeAtlasReceived});
}

void PrefabAssets::OnRuntimeAtlasReceived(bool add, Ref<Atlas> atlas) {
  if (!mHashAtlas || !atlas) return;
  const std::string key = text::lower(atlas->name);
  if (!add) {
    // The name alone decides which entry goes, in lower case as lookUp stores it.
    mHashAtlas->remove(key);
  } else if (!mHashAtlas->contains(key)) {
    (*mHashAtlas)[key] = atlas;
  }
}

void PrefabAssets::UnloadDynamicAtlases() {
  QuvLua::Player2PlayerProxy::Instance()->DetachSpriteEvent();
  for (const Ref<Atlas>& atlas : builtinAtlases) {
    // Empty places in the list are passed over, as in lookUp.
    if (!atlas) continue;
    atlas->replacement = nullptr;
    atlas->unloadTextures();
  }
  // The sweep comes last, when the replacements have been let go and can count as unused.
  ZVTools::AssetbundleManager::Instance()->UnloadUnusedAssetsByManual();
}

// A component goes by the name of its node, while nodes and assets have their own. Anything else,
// null included, gives an empty name, since dynamic_cast then yields null.
static std::string nameOf(const Object* object) {
  if (const auto* const component = dynamic_cast<const Component*>(object)) {
    return component->node().name;
  }
  const auto* const node = dynamic_cast<const Node*>(object);
  const auto* const asset = dynamic_cast<const Asset*>(object);
  return node ? node->name : asset ? asset->name : "";
}

Dictionary<std::string, Value> PrefabAssets::GetCustomHashtable(const Type& type) const {
  Dictionary<std::string, Value> found;
  for (const Field& field : typeOf<PrefabAssets>().fields) {
    // Only single references are considered, so lists such as builtinAtlases are left out. The
    // declared type of the field decides, not that of the object in it.
    const Type* const declared = field.type->kind == Kind::Ref ? field.type->described() : nullptr;
    const Value value = declared && declared->is(type) ? field.get(this) : Value();
    if (const Value::Instance* const one = value.instance()) {
      // Keys are the objects' names in lower case, not the names of the fields. When two objects
      // share a name, the field described later wins.
      found[text::lower(nameOf(one->object.get()))] = value;
    }
  }
  return found;
}

DESCRIBE(PrefabAssets::AtlasFont) { FIELDS(font, spriteName); }

DESCRIBE(PrefabAssets::EWarPfbs) {
  FIELDS(pfbSelectedMembers, pfbIntro, pfbSignUp, pfbShowMaps, pfbBattleMap, pfbFree, pfbStatistics,
         pfbResultUI, pfbGetRewards, pfbRewardsInfo, pfbBattleUI, pfbSettlement, pfbAttackInfo,
         pfbNextSignUp);
}

/*
 * Describes the data asset that gathers shared prefabs, atlases and fonts together with a version,
 * a product name and a link. Instance is the way in: it asks Resources for the asset under
 * RES_NAME. The two nested structs are described apart from the asset, each with its own fields.
 */
#include "ui/PrefabAssets.h"

#include "engine/store/Resources.h"

DESCRIBE(PrefabAssets, DataAsset) {
  FIELDS(prefabUICell, prefabUIItemRef, PrefabUIResouceRef, prefabAssistedText,
         prefabBlacksmithshop, prefabDailyCard, prefabDailyGifts, prefabVip, prefabHammer,
         prefabGift, pfbPopRedPacketSettings, pfbPopRedPacketDetails, pfbPopOpenRedPacket,
         pfbUIBuildCardManager, pfbUILegionManager, prefabUILotteryRef, prefabUIResRef,
         prefabLottery, PrefabChoosePay, builtinAtlases, builtinFonts, atlasFonts,
         atlasQuvUISAtlasV2, ewarPfbs, version, productName, productLink);
}

// Goes through Resources::load on each call and keeps no pointer of its own, so whether two calls
// give the same object is up to Resources.
PrefabAssets* PrefabAssets::Instance() { return Resources::load<PrefabAssets>(RES_NAME); }

Ref<Atlas> PrefabAssets::GetSpriteAtlas(const std::string& /*name*/) { NOT_BUILT(); }

Ref<Font> PrefabAssets::GetFontAtlas(const std::string& /*name*/) { NOT_BUILT(); }

void PrefabAssets::SetRuntimeAtlasDelegate() { NOT_BUILT(); }

void PrefabAssets::OnRuntimeAtlasReceived(bool /*add*/, Ref<Atlas> /*atlas*/) { NOT_BUILT(); }

void PrefabAssets::UnloadDynamicAtlases() { NOT_BUILT(); }

Dictionary<std::string, Value> PrefabAssets::GetCustomHashtable(const Type& /*type*/) const {
  NOT_BUILT();
}

// Described without a base, unlike PrefabAssets, which names DataAsset.
DESCRIBE(PrefabAssets::AtlasFont) { FIELDS(font, spriteName); }

DESCRIBE(PrefabAssets::EWarPfbs) {
  FIELDS(pfbSelectedMembers, pfbIntro, pfbSignUp, pfbShowMaps, pfbBattleMap, pfbFree, pfbStatistics,
         pfbResultUI, pfbGetRewards, pfbRewardsInfo, pfbBattleUI, pfbSettlement, pfbAttackInfo,
         pfbNextSignUp);
}

// The templates, atlases and fonts that many screens share.
#pragma once

#include "engine/store/DataAsset.h"

// Ref members need no more than these names, so the header stays light. A source that calls a
// method of one of these classes has to include that class's own header.
class Atlas;
class DailyCardUI;
class DailyGiftsUI;
class Font;
class Node;
class SystemGiftBlockUI;
class UIAssistedText;
class UIBlacksmithshopCreator;
class UICell;
class UIItemRef;
class UILotteryMachine;
class UILotteryRef;
class UIPopOpenRedPacket;
class UIPopRedPacketDetails;
class UIPopRedPacketSettings;
class UIResRef;
class UIResouceRef;
class VipPreviewUI;
namespace EWar {
class EWarAttackInfo;
class EWarBattleMap;
class EWarBattleUI;
class EWarFree;
class EWarIntro;
class EWarNextSignUp;
class EWarResultUI;
class EWarRewardsInfo;
class EWarSelectedMembers;
class EWarSettlement;
class EWarShowMaps;
class EWarSignUp;
class EWarStatistics;
class EWarUIGetRewards;
}  // namespace EWar
namespace QuvUI {
class UIBuildCardManager;
class UILegionManager;
}  // namespace QuvUI

// One asset gathers references to templates, atlases and fonts, so that screens ask it instead of
// each keeping their own. Code reaches a template directly through its field, or through
// GetCustomHashtable by class and name. Atlases and fonts also have lookups by name, behind which
// stand the two private maps.
struct PrefabAssets : DataAsset {
  struct AtlasFont {
    Ref<Font> font;
    std::string spriteName;
    DESCRIBED(AtlasFont)
  };
  // Held by value in ewarPfbs, so the group exists with each asset, while any single reference in
  // it may still be empty.
  struct EWarPfbs {
    Ref<EWar::EWarSelectedMembers> pfbSelectedMembers;
    Ref<EWar::EWarIntro> pfbIntro;
    Ref<EWar::EWarSignUp> pfbSignUp;
    Ref<EWar::EWarShowMaps> pfbShowMaps;
    Ref<EWar::EWarBattleMap> pfbBattleMap;
    Ref<EWar::EWarFree> pfbFree;
    Ref<EWar::EWarStatistics> pfbStatistics;
    Ref<EWar::EWarResultUI> pfbResultUI;
    Ref<EWar::EWarUIGetRewards> pfbGetRewards;
    Ref<EWar::EWarRewardsInfo> pfbRewardsInfo;
    Ref<EWar::EWarBattleUI> pfbBattleUI;
    Ref<EWar::EWarSettlement> pfbSettlement;
    Ref<EWar::EWarAttackInfo> pfbAttackInfo;
    Ref<EWar::EWarNextSignUp> pfbNextSignUp;
    DESCRIBED(EWarPfbs)
  };

  static constexpr const char* RES_NAME = "PrefabAssets";

  Ref<UICell> prefabUICell;
  Ref<UIItemRef> prefabUIItemRef;
  Ref<UIResouceRef> PrefabUIResouceRef;
  Ref<UIAssistedText> prefabAssistedText;
  Ref<UIBlacksmithshopCreator> prefabBlacksmithshop;
  Ref<DailyCardUI> prefabDailyCard;
  Ref<DailyGiftsUI> prefabDailyGifts;
  Ref<VipPreviewUI> prefabVip;
  // Typed as a plain Node, so the type does not promise a component; whoever copies it has to look
  // up what it needs and handle its absence.
  Ref<Node> prefabHammer;
  Ref<SystemGiftBlockUI> prefabGift;
  Ref<UIPopRedPacketSettings> pfbPopRedPacketSettings;
  Ref<UIPopRedPacketDetails> pfbPopRedPacketDetails;
  Ref<UIPopOpenRedPacket> pfbPopOpenRedPacket;
  Ref<QuvUI::UIBuildCardManager> pfbUIBuildCardManager;
  Ref<QuvUI::UILegionManager> pfbUILegionManager;
  Ref<UILotteryRef> prefabUILotteryRef;
  Ref<UIResRef> prefabUIResRef;
  Ref<UILotteryMachine> prefabLottery;
  Ref<Node> PrefabChoosePay;
  std::vector<Ref<Atlas>> builtinAtlases;
  std::vector<Ref<Font>> builtinFonts;
  std::vector<AtlasFont> atlasFonts;
  Ref<Atlas> atlasQuvUISAtlasV2;
  EWarPfbs ewarPfbs;
  // This value stands until something writes over it; the two texts below start empty.
  std::string version = "1.0.0";
  std::string productName, productLink;

  static Ref<PrefabAssets> Instance();

  // By name in any case; script bundles add theirs.
  Ref<Atlas> GetSpriteAtlas(const std::string& name);
  Ref<Font> GetFontAtlas(const std::string& name);
  void SetRuntimeAtlasDelegate();
  void OnRuntimeAtlasReceived(bool add, Ref<Atlas> atlas);
  void UnloadDynamicAtlases();
  // All fields of that class that are set, by their names in lower case.
  template <class T>
  Dictionary<std::string, Value> GetCustomHashtable() const {
    // Turns T into its run-time Type and passes it to the private overload, so the gathering is
    // written once and not for each class.
    return GetCustomHashtable(typeOf<T>());
  }

 private:
  Dictionary<std::string, Value> GetCustomHashtable(const Type& type) const;

  // None until they are first asked for.
  std::shared_ptr<Dictionary<std::string, Ref<Atlas>>> mHashAtlas;
  // A null pointer means not built yet, which differs from a map that was built and is empty, so
  // test the pointer before looking anything up.
  std::shared_ptr<Dictionary<std::string, Ref<Font>>> mHashFont;
  DESCRIBED(PrefabAssets)
};

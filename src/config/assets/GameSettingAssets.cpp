/*
 * Loads the feature switches that come with the program and answers whether one is on. Instance()
 * fetches the asset and, while cachedToggles is empty, spreads the toggles list into an array
 * indexed by type. HasToggle reads that array and not the list.
 */
#include "config/assets/GameSettingAssets.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE_ENUM(GameSettingAssets_ToggleConfig_TType) {
  MEMBERS(None, ItemSystem, Blacksmithshop, DailyGift, HeroInfo, Marquee, Firmware, EMail, Version,
          Shared, Flurry, CheckGoldFood, EmpireWar, Invitation, RecordEvents, MultiLanguage,
          ChatVer2, Lottery, GameCenter, Umeng, NewArrowEffect, NewSoldierEffect, NewBinding,
          RewardCode, HideHorn, Feedback, GiftExchangeCode, Ladder, LocalStorage, WorldChat,
          Blessing);
}

DESCRIBE(GameSettingAssets::ToggleConfig) { FIELDS(type, toggle); }

DESCRIBE(GameSettingAssets, DataAsset) {
  FIELDS(hasItemSystem, hasBlacksmithshop, hasDailyGift, showHeroInfo, showMarquee, uploadFirmware,
         bindingEMail, lockAlchemy, toggles);
}

Ref<GameSettingAssets> GameSettingAssets::Instance() {
  GameSettingAssets* asset = GameDataLoader::Load<GameSettingAssets>(RES_NAME);
  if (asset && asset->cachedToggles.size() == 0) asset->CacheToggles();
  return asset;
}

void GameSettingAssets::CacheToggles() {
  // Blessing is the highest type, so there are 32 places, 0 to 31. A type numbered above it needs
  // this bound moved.
  cachedToggles = Array<bool>(static_cast<int>(TType::Blessing) + 1);
  for (const ToggleConfig& entry : toggles) {
    const int type = static_cast<int>(entry.type);
    if (type < 0 || type >= cachedToggles.size()) {
      Log::error("{}: DO NOT USE CUSTOM VALUES ON ToggleConfig.TType !!!", RES_NAME);
    } else {
      cachedToggles[type] = entry.toggle;
    }
  }
}

bool GameSettingAssets::HasToggle(TType type) const {
  const int place = static_cast<int>(type);
  // The size check comes first: before CacheToggles has run, a type reads as off instead of
  // indexing an empty array.
  return place < cachedToggles.size() && cachedToggles[place];
}

#include "config/assets/GameSettingAssets.h"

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

Ref<GameSettingAssets> GameSettingAssets::Instance() { NOT_BUILT(); }

bool GameSettingAssets::HasToggle(TType /*type*/) const { NOT_BUILT(); }

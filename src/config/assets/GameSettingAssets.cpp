#include "config/assets/GameSettingAssets.h"

DESCRIBE_ENUM(GameSettingAssets_ToggleConfig_TType) {
  MEMBERS(None, ItemSystem, Blacksmithshop, DailyGift, HeroInfo, Marquee, Firmware, EMail, Version,
          Shared, Flurry, CheckGoldFood, EmpireWar, Invitation, RecordEvents, MultiLanguage,
          ChatVer2, Lottery, GameCenter, Umeng, NewArrowEffect, NewSoldierEffect, NewBinding,
          RewardCode, HideHorn, Feedback, GiftExchangeCode, Ladder, LocalStorage, WorldChat,
          Blessing);
}

DESCRIBE(GameSettingAssets, DataAsset) {}

DESCRIBE(GameSettingAssets_ToggleConfig) {}

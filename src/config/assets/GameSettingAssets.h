#pragma once

#include "engine/store/DataAsset.h"

enum class GameSettingAssets_ToggleConfig_TType : int;
struct GameSettingAssets_ToggleConfig;

enum class GameSettingAssets_ToggleConfig_TType : int {
  None = 0,
  ItemSystem = 1,
  Blacksmithshop = 2,
  DailyGift = 3,
  HeroInfo = 4,
  Marquee = 5,
  Firmware = 6,
  EMail = 7,
  Version = 8,
  Shared = 9,
  Flurry = 10,
  CheckGoldFood = 11,
  EmpireWar = 12,
  Invitation = 13,
  RecordEvents = 14,
  MultiLanguage = 15,
  ChatVer2 = 16,
  Lottery = 18,
  GameCenter = 19,
  Umeng = 20,
  NewArrowEffect = 21,
  NewSoldierEffect = 22,
  NewBinding = 23,
  RewardCode = 24,
  HideHorn = 25,
  Feedback = 26,
  GiftExchangeCode = 27,
  Ladder = 28,
  LocalStorage = 29,
  WorldChat = 30,
  Blessing = 31
};

struct GameSettingAssets : DataAsset {
  using ToggleConfig = GameSettingAssets_ToggleConfig;
  DESCRIBED(GameSettingAssets)
};

struct GameSettingAssets_ToggleConfig {
  using TType = GameSettingAssets_ToggleConfig_TType;
  DESCRIBED(GameSettingAssets_ToggleConfig)
};

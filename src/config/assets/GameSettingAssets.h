// Features as the program brings them along. The game reads nearly all of them from the server's
// table instead (Conf::GameSettingsConfManager).
#pragma once

#include "engine/store/DataAsset.h"

// The numbers are indices into cachedToggles, which CacheToggles sizes from Blessing, so no other
// member may exceed that one. No member has 17; its place in the array stays without a name.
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

struct GameSettingAssets_ToggleConfig {
  using TType = GameSettingAssets_ToggleConfig_TType;

  // An entry whose type is never set counts for Blacksmithshop and, if it comes last for that
  // type, decides it.
  TType type = TType::Blacksmithshop;
  bool toggle = false;
  DESCRIBED(GameSettingAssets_ToggleConfig)
};

// Two sorts of switch stand side by side: plain fields, and the toggles list behind HasToggle.
// Changing toggles once the cache is filled does not reach HasToggle, since Instance() rebuilds
// only an empty cache.
struct GameSettingAssets : DataAsset {
  using ToggleConfig = GameSettingAssets_ToggleConfig;
  using TType = ToggleConfig::TType;

  static constexpr const char* RES_NAME = "GameSettingAssets";

  bool hasItemSystem = true;
  bool hasBlacksmithshop = true;
  bool hasDailyGift = true;
  bool showHeroInfo = true;
  bool showMarquee = true;
  bool uploadFirmware = false;
  bool bindingEMail = true;
  int lockAlchemy = 2;
  std::vector<ToggleConfig> toggles;  // the last of a type wins

  // Get the asset through here, because this is what fills the cache. The result is null when the
  // load gives null.
  static Ref<GameSettingAssets> Instance();
  bool HasToggle(TType type) const;

  // These getters are shorthands for HasToggle and take no account of the plain fields above.
  bool HasVersion() const { return HasToggle(TType::Version); }
  bool HasShared() const { return HasToggle(TType::Shared); }
  bool HasFlurry() const { return HasToggle(TType::Flurry); }
  bool HasCheckGoldFood() const { return HasToggle(TType::CheckGoldFood); }
  bool HasInvitation() const { return HasToggle(TType::Invitation); }
  bool HasRecordEvent() const { return HasToggle(TType::RecordEvents); }
  bool HasMultiLanguage() const { return HasToggle(TType::MultiLanguage); }
  bool NewChat() const { return HasToggle(TType::ChatVer2); }
  bool HasLottery() const { return HasToggle(TType::Lottery); }
  bool HasGameCenter() const { return HasToggle(TType::GameCenter); }
  bool HasUmeng() const { return HasToggle(TType::Umeng); }
  bool NewArrowEffect() const { return HasToggle(TType::NewArrowEffect); }
  bool NewSoldierEffect() const { return HasToggle(TType::NewSoldierEffect); }
  bool NewBinding() const { return HasToggle(TType::NewBinding); }
  bool RewardCode() const { return HasToggle(TType::RewardCode); }
  bool HideHorn() const { return HasToggle(TType::HideHorn); }
  bool HasFeedback() const { return HasToggle(TType::Feedback); }
  bool OpenBlessing() const { return HasToggle(TType::Blessing); }

 private:
  // An entry with a type outside 0 to 31 is logged and skipped, and the rest still count.
  void CacheToggles();

  Array<bool> cachedToggles;  // by type, made when the asset is loaded
  DESCRIBED(GameSettingAssets)
};

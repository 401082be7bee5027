// Which features this client has, by key: a feature is on while its value is above 0. What depends
// on the chosen server comes from its entry in the server list (AddRuntimeConfig).
//
// Views work as with GameplayConfManager, but one that has been made stays for the whole run.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

class GameSettingsConfManager : public BaseConf<GameSettingsConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_game_settings";

  struct DataCfg {
    std::string key, val;

    int IntVal() const;  // 0 for what is no number
    DESCRIBED(DataCfg)
  };
  struct SwitchBranch {
    int branch = 1;
    DESCRIBED(SwitchBranch)
  };

  static constexpr const char* cKeyHasEWar = "hasEWar";
  static constexpr const char* cKeyHasArtifact = "hasArtifact";
  static constexpr const char* cKeyHasWonder = "hasWonder";
  static constexpr const char* cKeyHasFight = "hasFight";
  static constexpr const char* cKeyHasBlessingLimit = "has_blessing_limit";
  static constexpr const char* cKeyHasTownLevelLimit = "has_town_level_limit";

  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  bool HasToggle(const std::string& key);
  std::shared_ptr<DataCfg> GetDataCfg(const std::string& key);
  // The same record for the whole run: each load of the table fills it anew.
  template <class T>
  std::shared_ptr<T> GetConfig() {
    return std::static_pointer_cast<T>(ViewOf(typeOf<T>()));
  }

  bool HideHorn() { return HasToggle("HideHorn"); }
  bool NewChat() { return HasToggle("NewChat"); }
  bool HasMultiLanguage() { return HasToggle("HasMultiLanguage"); }
  bool WorldChat() { return HasToggle("WorldChat"); }
  bool Ladder() { return HasToggle("Ladder"); }
  bool HasRecordEvent() { return HasToggle("HasRecordEvent"); }
  bool HasCheckGoldFood() { return HasToggle("HasCheckGoldFood"); }
  bool HasInvitation() { return HasToggle("HasInvitation"); }
  bool HasVersion() { return HasToggle("HasVersion"); }
  bool HasShared() { return HasToggle("HasShared"); }
  bool NewArrowEffect() { return HasToggle("NewArrowEffect"); }
  bool NewSoldierEffect() { return HasToggle("NewSoldierEffect"); }
  bool NewBinding() { return HasToggle("NewBinding"); }
  bool bindingEMail() { return HasToggle("bindingEMail"); }
  bool hasItemSystem() { return HasToggle("hasItemSystem"); }
  bool hasBlacksmithshop() { return HasToggle("hasBlacksmithshop"); }
  bool hasDailyGift() { return HasToggle("hasDailyGift"); }
  bool showMarquee() { return HasToggle("showMarquee"); }
  bool uploadFirmware() { return HasToggle("uploadFirmware"); }
  bool RewardCode() { return HasToggle("RewardCode"); }
  bool EmpireWar() { return HasToggle("EmpireWar"); }
  bool Feedback() { return HasToggle("Feedback"); }
  bool LocalStorage() { return HasToggle("LocalStorage"); }
  bool HasGameCenter() { return HasToggle("GameCenter"); }

  // Of the chosen server; they live until another one is chosen.
  void AddRuntimeConfig(const std::string& key, int value);
  std::shared_ptr<DataCfg> GetRuntimeConfig(const std::string& key);
  bool HasRuntimeConf(const std::string& key);
  bool HasEWar() { return HasRuntimeConf(cKeyHasEWar); }
  bool HasArtifact() { return HasRuntimeConf(cKeyHasArtifact); }
  bool HasFight() { return HasRuntimeConf(cKeyHasFight); }
  bool HasWonder() { return HasRuntimeConf(cKeyHasWonder); }

  void InitSocketEvents();  // also for a login that finds the tables loaded

 private:
  std::shared_ptr<void> ViewOf(const Type& type);
  std::shared_ptr<void> NewView(const Type& type);
  void CachedToggles();
  void InitVersion();

  Rows<DataCfg> mCfgs;
  Dictionary<const Type*, std::shared_ptr<void>> mCachedCfgs;
  Dictionary<std::string, bool> mCachedToggles;
  Rows<DataCfg> mRuntimeSettings;
  DESCRIBED(GameSettingsConfManager)
};

}  // namespace Conf

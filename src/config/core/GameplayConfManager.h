// Numbers and texts that tune the game from the server, by key. A screen that needs several
// declares a view, a record whose fields are named like the keys, and asks for it:
//
//   GameplayConfManager::Instance()->GetConfig<TownGiftConf>()->MiniTownLevelGift
//
// The reply of the gateway fills a second set of the same kind, the global settings.
#pragma once

#include "config/core/BaseConf.h"

enum QELObjectID : int;

namespace Conf {

struct GameplayConfManager_BuildAccTimeConf;
struct GameplayConfManager_NoRollback;
struct GameplayConfManager_NormalConfig;
struct GameplayConfManager_SwitchBranch;

class GameplayConfManager : public BaseConf<GameplayConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_gameplay";

  using BuildAccTimeConf = GameplayConfManager_BuildAccTimeConf;
  using NoRollback = GameplayConfManager_NoRollback;
  using NormalConfig = GameplayConfManager_NormalConfig;
  using SwitchBranch = GameplayConfManager_SwitchBranch;

  static constexpr int cUnsetVal = -5678;

  static constexpr const char* cKeyIntegragedTrain = "IntegratedTraining";
  static constexpr const char* cKeyAutoCollectResources = "AutoCollectResources";
  static constexpr const char* cKeyIsArtifactCanRefine = "IsArtifactCanRefine";
  static constexpr const char* cKeyHasHeroPetSkill = "HasHeroPetSkill";
  static constexpr const char* cMoshenAttackHeroTargetKey = "IsMoshenAttackHeroTarget";
  static constexpr const char* cAutoAdjustSearchPosInReplayKey = "AutoAdjustSearchPosInReplay";
  static constexpr const char* cHasRandomNameKey = "HasRandomName";
  static constexpr const char* cAutoRandomNameKey = "AutoRandomName";
  static constexpr const char* cHasPetInHeroDungeonKey = "HasPetInHeroDungeon";
  static constexpr const char* cMaxTombstonesKey = "MaxTombstones";
  static constexpr const char* cAddCheckRangeInReplayKey = "AddCheckRangeInReplay";
  static constexpr const char* cKeyHasDefensePetSkill = "HasDefensePetSkill";
  static constexpr const char* cKeyUseCalcBenefits = "UseCalcBenefits";

  struct DataCfg {
    std::string key, data;
    int cacheVal = cUnsetVal;  // the data as a number, once it has been asked for
    DESCRIBED(DataCfg)
  };
  struct GameCfg {
    Rows<DataCfg> cnf_gameplay;
    DESCRIBED(GameCfg)
  };

  struct AdjustInReplayConf {
    int AutoAdjustSearchPosInReplay = 0;
    int AutoAdjustMiniDiffInReplay = 0;  // in hundredths

    float MiniDiffDistance() const { return AutoAdjustMiniDiffInReplay / 100.0f; }
    DESCRIBED(AdjustInReplayConf)
  };
  struct BaiduData {
    int baidu_restart = 0;
    std::string baidu_restart_ex;

    bool MultiAccount() const;  // the text is the version of this program
    DESCRIBED(BaiduData)
  };
  struct EmpireLimitedData {
    int union_join_limit_town = 0, union_join_old_limit = 0, union_join_other_limit = 0;
    int union_weekly_join_limit = 0;
    DESCRIBED(EmpireLimitedData)
  };
  struct FixedBattleConf {
    int checkStrikeBack = 0;
    DESCRIBED(FixedBattleConf)
  };

  void Init() override;
  void ParseServerConf(const std::string& bts) override;

  int GetConfField(const std::string& key);  // 0 without the key, cUnsetVal for what is no number
  std::string GetFieldVal(const std::string& key);
  void SetConfField(const std::string& key, int value);  // until the table is loaded again
  std::shared_ptr<DataCfg> GetDataCfg(const std::string& key, const Rows<DataCfg>& rows);

  // Views, each made once for each load; none before the table is there.
  template <class T>
  std::shared_ptr<T> GetConfig() {
    return std::static_pointer_cast<T>(ViewOf(typeOf<T>(), mCfgs, mCachedCfgs));
  }
  template <class T>
  std::shared_ptr<T> GetGlobalConfig() {
    return std::static_pointer_cast<T>(ViewOf(typeOf<T>(), mSrcGlobalCfgs, mCachedGlobalCfgs));
  }
  void SetGlobalConfigs(const JsonMap& reply);

  int UseTownAllowLevel() { return GetConfField("UseTownAllowLevel"); }
  bool HasHeroPetSkill() { return GetConfField(cKeyHasHeroPetSkill) > 0; }
  bool HasDefensePetSkill() { return GetConfField(cKeyHasDefensePetSkill) > 0; }
  bool AutoAdjustSearchPosInReplay();
  float MiniDiffDistanceInReplay();

 private:
  using Views = Dictionary<const Type*, std::shared_ptr<void>>;

  std::shared_ptr<void> ViewOf(const Type& type, const Rows<DataCfg>& rows, Views& views);

  Rows<DataCfg> mCfgs;
  Views mCachedCfgs;
  Rows<DataCfg> mSrcGlobalCfgs;
  Views mCachedGlobalCfgs;
  DESCRIBED(GameplayConfManager)
};

struct GameplayConfManager_BuildAccTimeConf {
  std::string upgrade_acc_codes;

  const std::vector<std::string>& ItemCodes() const;

 private:
  Parsed<std::vector<std::string>> mItemCodes;
  DESCRIBED(GameplayConfManager_BuildAccTimeConf)
};

struct GameplayConfManager_NoRollback {
  std::string noRollbackTypes;

  bool IsTypeCanRollback(QELObjectID id) const;

 private:
  Parsed<std::vector<QELObjectID>> mTypes;
  DESCRIBED(GameplayConfManager_NoRollback)
};

struct GameplayConfManager_NormalConfig {
  int unionMaxLevel = 0;
  int ChatTownLvLimit = 5;
  int VipShipLimitVipLv = 11;
  std::string LimitChatNumber = "90|90|90";
  int change_name_charge = 1;
  std::string open_change_name = "1:10";
  std::string open_player_avatar = "1|1|1";  // avatar, frame, title; -1 is off

  bool IsOpenPlayerAvatar() const { return avatarInfo(0) != -1; }
  bool IsOpenPlayerAvatarFrame() const { return avatarInfo(1) != -1; }
  bool IsOpenPlayerTitle() const { return avatarInfo(2) != -1; }

 private:
  int avatarInfo(int place) const;

  Parsed<std::vector<int>> mAvatarInfo;
  DESCRIBED(GameplayConfManager_NormalConfig)
};

struct GameplayConfManager_SwitchBranch {
  int branch = 1;
  DESCRIBED(GameplayConfManager_SwitchBranch)
};

}  // namespace Conf

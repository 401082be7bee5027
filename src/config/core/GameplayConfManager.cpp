#include "config/core/GameplayConfManager.h"

namespace Conf {

DESCRIBE(GameplayConfManager, Conf::AConf) {}

void GameplayConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void GameplayConfManager::Init() { NOT_BUILT(); }

void GameplayConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

int GameplayConfManager::GetConfField(const std::string& /*key*/) { NOT_BUILT(); }

std::string GameplayConfManager::GetFieldVal(const std::string& /*key*/) { NOT_BUILT(); }

void GameplayConfManager::SetConfField(const std::string& /*key*/, int /*value*/) { NOT_BUILT(); }

std::shared_ptr<GameplayConfManager::DataCfg> GameplayConfManager::GetDataCfg(
    const std::string& /*key*/, const Rows<DataCfg>& /*rows*/) {
  NOT_BUILT();
}

void GameplayConfManager::SetGlobalConfigs(const JsonMap& /*reply*/) { NOT_BUILT(); }

bool GameplayConfManager::AutoAdjustSearchPosInReplay() { NOT_BUILT(); }

float GameplayConfManager::MiniDiffDistanceInReplay() { NOT_BUILT(); }

std::shared_ptr<void> GameplayConfManager::ViewOf(const Type& /*type*/,
                                                  const Rows<DataCfg>& /*rows*/, Views& /*views*/) {
  NOT_BUILT();
}

DESCRIBE(GameplayConfManager::DataCfg) { FIELDS(key, data, cacheVal); }

DESCRIBE(GameplayConfManager::GameCfg) { FIELDS(cnf_gameplay); }

DESCRIBE(GameplayConfManager::AdjustInReplayConf) {
  FIELDS(AutoAdjustSearchPosInReplay, AutoAdjustMiniDiffInReplay);
}

DESCRIBE(GameplayConfManager::BaiduData) { FIELDS(baidu_restart, baidu_restart_ex); }

bool GameplayConfManager::BaiduData::MultiAccount() const { NOT_BUILT(); }

DESCRIBE(GameplayConfManager::EmpireLimitedData) {
  FIELDS(union_join_limit_town, union_join_old_limit, union_join_other_limit,
         union_weekly_join_limit);
}

DESCRIBE(GameplayConfManager::FixedBattleConf) { FIELDS(checkStrikeBack); }

DESCRIBE(GameplayConfManager::BuildAccTimeConf) { FIELDS(upgrade_acc_codes); }

const std::vector<std::string>& GameplayConfManager_BuildAccTimeConf::ItemCodes() const {
  NOT_BUILT();
}

DESCRIBE(GameplayConfManager::NoRollback) { FIELDS(noRollbackTypes); }

bool GameplayConfManager_NoRollback::IsTypeCanRollback(QELObjectID /*id*/) const { NOT_BUILT(); }

DESCRIBE(GameplayConfManager::NormalConfig) {
  FIELDS(unionMaxLevel, ChatTownLvLimit, VipShipLimitVipLv, LimitChatNumber, change_name_charge,
         open_change_name, open_player_avatar);
}

int GameplayConfManager_NormalConfig::avatarInfo(int /*place*/) const { NOT_BUILT(); }

DESCRIBE(GameplayConfManager::SwitchBranch) { FIELDS(branch); }

}  // namespace Conf

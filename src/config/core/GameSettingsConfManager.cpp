#include "config/core/GameSettingsConfManager.h"

namespace Conf {

DESCRIBE(GameSettingsConfManager, Conf::AConf) {}

void GameSettingsConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void GameSettingsConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void GameSettingsConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

bool GameSettingsConfManager::HasToggle(const std::string& /*key*/) { NOT_BUILT(); }

std::shared_ptr<GameSettingsConfManager::DataCfg> GameSettingsConfManager::GetDataCfg(
    const std::string& /*key*/) {
  NOT_BUILT();
}

void GameSettingsConfManager::AddRuntimeConfig(const std::string& /*key*/, int /*value*/) {
  NOT_BUILT();
}

std::shared_ptr<GameSettingsConfManager::DataCfg> GameSettingsConfManager::GetRuntimeConfig(
    const std::string& /*key*/) {
  NOT_BUILT();
}

bool GameSettingsConfManager::HasRuntimeConf(const std::string& /*key*/) { NOT_BUILT(); }

std::shared_ptr<void> GameSettingsConfManager::ViewOf(const Type& /*type*/) { NOT_BUILT(); }

void GameSettingsConfManager::CachedToggles() { NOT_BUILT(); }

void GameSettingsConfManager::InitSocketEvents() { NOT_BUILT(); }

void GameSettingsConfManager::InitVersion() { NOT_BUILT(); }

DESCRIBE(GameSettingsConfManager::DataCfg) { FIELDS(key, val); }

int GameSettingsConfManager::DataCfg::IntVal() const { NOT_BUILT(); }

DESCRIBE(GameSettingsConfManager::SwitchBranch) { FIELDS(branch); }

}  // namespace Conf

#include "config/modes/AchievementConfManager.h"

namespace Conf {

DESCRIBE(AchievementConfManager, Conf::AConf) {
  FIELDS(cnf_achievement_cnfs, cnf_recachievement_cnfs, cnf_guide_cnfs, cnf_tutorials_templates);
}

void AchievementConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

void AchievementConfManager::OnLoadAssetsComplete() { NOT_BUILT(); }

void AchievementConfManager::InitPlayerData() { NOT_BUILT(); }

std::shared_ptr<AchievementConf> AchievementConfManager::GetAchievement(int /*iid*/) {
  NOT_BUILT();
}

std::shared_ptr<AchievementConf> AchievementConfManager::GetAchievement(
    const std::string& /*sid*/) {
  NOT_BUILT();
}

std::shared_ptr<RecAchievementConf> AchievementConfManager::GetTutorial(const std::string& /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<RecAchievementConf> AchievementConfManager::GetGuideConf(
    const std::string& /*id*/) {
  NOT_BUILT();
}

Rows<NewTutorialsTemplateConf> AchievementConfManager::GetTemplate(
    const std::string& /*category*/) {
  NOT_BUILT();
}

}  // namespace Conf

// Achievements and guides. Once they are loaded, the player's progress in each begins afresh.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct AchievementConf;
struct NewTutorialsTemplateConf;
struct RecAchievementConf;

class AchievementConfManager : public BaseConf<AchievementConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_achievements-cnf_client_tutorial_templates";

  Rows<AchievementConf> cnf_achievement_cnfs;
  Rows<RecAchievementConf> cnf_recachievement_cnfs;  // in the order offered
  Rows<RecAchievementConf> cnf_guide_cnfs;
  Rows<NewTutorialsTemplateConf> cnf_tutorials_templates;

  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  void InitPlayerData();  // also for a login that finds the tables loaded
  std::shared_ptr<AchievementConf> GetAchievement(int iid);
  std::shared_ptr<AchievementConf> GetAchievement(const std::string& sid);
  std::shared_ptr<RecAchievementConf> GetTutorial(const std::string& id);
  std::shared_ptr<RecAchievementConf> GetGuideConf(const std::string& id);
  Rows<NewTutorialsTemplateConf> GetTemplate(const std::string& category);

 private:
  DESCRIBED(AchievementConfManager)
};

}  // namespace Conf

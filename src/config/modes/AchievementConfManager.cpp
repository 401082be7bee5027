/*
 * Splits the achievements by kind into three lists, keeps the steps of the tutorials beside them
 * and finds rows by id or category. The getters and InitPlayerData call CheckLazyLoad before they
 * go on, and a new getter must do so too. When loading completes, PlayerManager sets up the
 * player's achievements.
 */
#include "config/modes/AchievementConfManager.h"

#include "config/core/TableFile.h"
#include "config/modes/AcvBaseConf.h"
#include "config/modes/NewTutorialsTemplateConf.h"
#include "game/player/PlayerManager.h"

namespace Conf {

DESCRIBE(AchievementConfManager, Conf::AConf) {
  FIELDS(cnf_achievement_cnfs, cnf_recachievement_cnfs, cnf_guide_cnfs, cnf_tutorials_templates);
}

void AchievementConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  if (const TableRows* const rows = FindRows(tables, "cnf_client_achievements")) {
    // The three lists are replaced together, or not at all if the table is absent. Tutorials and
    // guides share one row type and differ only in their kind.
    Dictionary<AcvSk, TableRows> kinds = SplitRows<AcvSk>(*rows, "type");
    cnf_achievement_cnfs = ReadRows<AchievementConf>(kinds[AcvSk::Achievement]);
    cnf_recachievement_cnfs = ReadRows<RecAchievementConf>(kinds[AcvSk::RecAchievement]);
    cnf_guide_cnfs = ReadRows<RecAchievementConf>(kinds[AcvSk::Guide]);
  }
  ReadRowsIfThere(tables, "cnf_client_tutorial_templates", cnf_tutorials_templates);
}

void AchievementConfManager::OnLoadAssetsComplete() {
  BaseConf::OnLoadAssetsComplete();
  InitPlayerData();
}

void AchievementConfManager::InitPlayerData() {
  // A login can call this directly, without OnLoadAssetsComplete, so it makes its own check.
  CheckLazyLoad();
  PlayerManager::instance()->InitAchievements();
}

std::shared_ptr<AchievementConf> AchievementConfManager::GetAchievement(int iid) {
  CheckLazyLoad();
  return Find<&AchievementConf::id>(cnf_achievement_cnfs, iid);
}

namespace {

// An id that is no number belongs to no row.
template <class T>
std::shared_ptr<T> rowOf(const Rows<T>& rows, const std::string& id) {
  int number = 0;
  // The text "12" looks for row 12, while "abc" gives null without a search.
  return text::parse(id, number) ? FirstRow(rows, &T::id, number) : nullptr;
}

}  // namespace

std::shared_ptr<AchievementConf> AchievementConfManager::GetAchievement(const std::string& sid) {
  CheckLazyLoad();
  return rowOf(cnf_achievement_cnfs, sid);
}

std::shared_ptr<RecAchievementConf> AchievementConfManager::GetTutorial(const std::string& id) {
  CheckLazyLoad();
  return rowOf(cnf_recachievement_cnfs, id);
}

std::shared_ptr<RecAchievementConf> AchievementConfManager::GetGuideConf(const std::string& id) {
  CheckLazyLoad();
  return rowOf(cnf_guide_cnfs, id);
}

Rows<NewTutorialsTemplateConf> AchievementConfManager::GetTemplate(const std::string& category) {
  CheckLazyLoad();
  Rows<NewTutorialsTemplateConf> steps;
  for (const std::shared_ptr<NewTutorialsTemplateConf>& step : cnf_tutorials_templates) {
    // Steps keep the order of the table and are shared with it, not copied; an unknown category
    // gives an empty list.
    if (step->category == category) steps.push_back(step);
  }
  return steps;
}

}  // namespace Conf

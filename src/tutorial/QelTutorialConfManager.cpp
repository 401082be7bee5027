/*
 * Holds the mission rows and the guide arguments read from the config tables, and answers lookups
 * on them. ParseServerConf fills both tables; GetConf and GetIntroConf search them by id, while
 * the category lookups build a list on first request and keep it in mCachedDict. Rows store plain
 * text, from which the methods of a row work out its target, categories and rewards.
 */
#include "tutorial/QelTutorialConfManager.h"

#include "config/core/TableFile.h"
#include "game/objects/QELObjectID.h"

namespace QelTut {

DESCRIBE_ENUM(TutCategory) {
  MEMBERS(Build, Upgrade, Train, TutPVE, PVE, TutPVP, PVP, Guild, Research, Hero, Item, Use);
}

DESCRIBE_ENUM(TutorialType) { MEMBERS(None, Main, Side); }

DESCRIBE(QelTutorialConf) {
  FIELDS(priority, name, id, intro_id, townlevel, type, icon, category, tutorial, item_num,
         complete_val, reward_icon_1, reward_num_1, reward_icon_2, reward_num_2, reward_icon_3,
         reward_num_3, pre_mission_1, pre_mission_2, pre_mission_3, pre_mission_4, pre_mission_5,
         args_1, args_2, args_3, args_4, args_5, desc);
}

int QelTutorialConf::TargetId() const {
  return mTgtId.get([this] {
    // With an empty args_1 the result is ID_None and no warning is logged, since not every mission
    // is about an object.
    int target = ID_None;
    if (!args_1.empty() && !enumOf<QELObjectID>().parse(args_1, target))
      Log::warning("The mission {} asks for {}, which is no object", id, args_1);
    return target;
  });
}

const std::vector<std::string>& QelTutorialConf::Categorys() const {
  return mCtgs.get([this] { return Conf::wordsOf(category); });
}

bool QelTutorialConf::ContainsCategory(const std::string& ctg) const {
  return std::ranges::count(Categorys(), ctg) > 0;
}

const std::vector<std::string>& QelTutorialConf::Rewards() const {
  return mRewards.get([this] {
    std::vector<std::string> rewards;
    for (const auto& [icon, number] : {std::pair(reward_icon_1, reward_num_1),
                                       {reward_icon_2, reward_num_2},
                                       {reward_icon_3, reward_num_3}}) {
      // A reward with number 0 leaves no gap: numbers 5, 0 and 2 give the first icon, "x5", the
      // third icon, "x2". Readers can rely on pairs.
      if (number > 0) rewards.insert(rewards.end(), {icon, "x" + std::to_string(number)});
    }
    return rewards;
  });
}

DESCRIBE(QelTutIntroConf, Conf::ATutConf) { FIELDS(id); }

const Dictionary<std::string, std::string>& QelTutIntroConf::CategoryArgs(
    const std::string& category) {
  if (!mMixed) return Args();
  if (const auto* known = mDictArgs.find(category)) return *known;
  Dictionary<std::string, std::string>& args = mDictArgs[category];
  if (category == enumText(TutCategory::Build)) {
    args = {{"factor_1", factor_1}, {"factor_2", factor_2}};
  } else if (category == enumText(TutCategory::Upgrade)) {
    // The keys start again at factor_1: the column factor_3 comes out as "factor_1", and factor_5
    // as "factor_3".
    args = {{"factor_1", factor_3}, {"factor_2", factor_4}, {"factor_3", factor_5}};
  }
  return args;
}

DESCRIBE(QelTutorialConfManager, Conf::AConf) {
  FIELDS(cnf_client_tutorials, cnf_client_tutorial_intros);
}

void QelTutorialConfManager::ParseServerConf(const std::string& bts) {
  const Conf::TableFile tables = DecodeTables(bts);
  ReadRowsIfThere(tables, "cnf_client_tutorials", cnf_client_tutorials);
  ReadRowsIfThere(tables, "cnf_client_tutorial_intros", cnf_client_tutorial_intros);
  // The cached lists hold pointers to the rows of the former tables, so they must go once new ones
  // are read.
  mCachedDict.clear();
}

std::shared_ptr<QelTutorialConf> QelTutorialConfManager::GetConf(const std::string& id) {
  return Find<&QelTutorialConf::id>(cnf_client_tutorials, id);
}

std::shared_ptr<QelTutIntroConf> QelTutorialConfManager::GetIntroConf(const std::string& id) {
  return Find<&QelTutIntroConf::id>(cnf_client_tutorial_intros, id);
}

const Conf::Rows<QelTutorialConf>& QelTutorialConfManager::GetTutorialsByCategory(
    const std::string& category) {
  // The comparison is with the whole text, so "Build" does not find a row of "Build|Upgrade". An
  // empty result is kept too.
  if (const auto* known = mCachedDict.find(category)) return *known;
  Conf::Rows<QelTutorialConf>& rows = mCachedDict[category];
  std::ranges::copy_if(cnf_client_tutorials, std::back_inserter(rows),
                       [&](const auto& row) { return row->category == category; });
  return rows;
}

const Conf::Rows<QelTutorialConf>& QelTutorialConfManager::GetTutorialsContainsCategory(
    const std::string& category) {
  static const Conf::Rows<QelTutorialConf> none;
  const std::string mixed = FindContainsCategory(category);
  return mixed.empty() ? none : GetTutorialsByCategory(mixed);
}

std::string QelTutorialConfManager::FindContainsCategory(const std::string& category) {
  for (const std::shared_ptr<QelTutorialConf>& row : cnf_client_tutorials) {
    // Rows with a single category are passed over, which keeps this lookup apart from the exact
    // one.
    if (row->Categorys().size() > 1 && row->ContainsCategory(category)) return row->category;
  }
  return "";
}

}  // namespace QelTut

#include "tutorial/QelTutorialConfManager.h"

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

int QelTutorialConf::TargetId() const { NOT_BUILT(); }

const std::vector<std::string>& QelTutorialConf::Categorys() const { NOT_BUILT(); }

bool QelTutorialConf::ContainsCategory(const std::string& /*ctg*/) const { NOT_BUILT(); }

const std::vector<std::string>& QelTutorialConf::Rewards() const { NOT_BUILT(); }

DESCRIBE(QelTutIntroConf, Conf::ATutConf) { FIELDS(id); }

const Dictionary<std::string, std::string>& QelTutIntroConf::CategoryArgs(
    const std::string& /*category*/) {
  NOT_BUILT();
}

DESCRIBE(QelTutorialConfManager, Conf::AConf) {
  FIELDS(cnf_client_tutorials, cnf_client_tutorial_intros);
}

void QelTutorialConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<QelTutorialConf> QelTutorialConfManager::GetConf(const std::string& /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<QelTutIntroConf> QelTutorialConfManager::GetIntroConf(const std::string& /*id*/) {
  NOT_BUILT();
}

const Conf::Rows<QelTutorialConf>& QelTutorialConfManager::GetTutorialsByCategory(
    const std::string& /*category*/) {
  NOT_BUILT();
}

const Conf::Rows<QelTutorialConf>& QelTutorialConfManager::GetTutorialsContainsCategory(
    const std::string& /*category*/) {
  NOT_BUILT();
}

std::string QelTutorialConfManager::FindContainsCategory(const std::string& /*category*/) {
  NOT_BUILT();
}

}  // namespace QelTut

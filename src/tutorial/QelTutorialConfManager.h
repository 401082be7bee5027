// The missions of the home base and the arguments of their guides.
#pragma once

#include "config/core/BaseConf.h"
#include "config/modes/ATutConf.h"

namespace QelTut {

// Rows name categories and types by these names.
enum class TutCategory : int {
  Build = 0,
  Upgrade = 1,
  Train = 2,
  TutPVE = 3,
  PVE = 4,
  TutPVP = 5,
  PVP = 6,
  Guild = 7,
  Research = 8,
  Hero = 9,
  Item = 10,
  Use = 11
};

enum class TutorialType : int { None = 0, Main = 1, Side = 2 };

// A mission.
struct QelTutorialConf {
  int priority = 0;  // smaller ones come first
  std::string name;
  std::string id;
  std::string intro_id;  // of its guide's arguments
  int townlevel = 0;     // from which it is offered
  std::string type;
  std::string icon;
  std::string category;  // several are joined by "|"
  int tutorial = 0;      // above 0: it has a guide
  int item_num = 0;      // free places in the bag that its rewards need
  int complete_val = 0;  // progress that completes it
  std::string reward_icon_1;
  int reward_num_1 = 0;
  std::string reward_icon_2;
  int reward_num_2 = 0;
  std::string reward_icon_3;
  int reward_num_3 = 0;
  // Missions that come before it.
  std::string pre_mission_1, pre_mission_2, pre_mission_3, pre_mission_4, pre_mission_5;
  // The kind of building or troop, or the challenge; then a level.
  std::string args_1, args_2, args_3, args_4, args_5;
  std::string desc;

  int CompleteVal() const { return complete_val; }
  int TargetId() const;  // a QELObjectID from args_1; -1 without one
  const std::vector<std::string>& Categorys() const;
  bool ContainsCategory(const std::string& ctg) const;
  const std::vector<std::string>& Rewards() const;  // picture, "x5", picture, "x2", ...

 private:
  Conf::Parsed<int> mTgtId;
  Conf::Parsed<std::vector<std::string>> mCtgs, mRewards;
  DESCRIBED(QelTutorialConf)
};

struct QelTutIntroConf : Conf::ATutConf {
  std::string id;

  bool Mixed() const { return mMixed; }  // its mission is to build and to upgrade
  void Mixed(bool mixed) { mMixed = mixed; }
  // Of a mixed one, the first two columns belong to building and the others to upgrading.
  const Dictionary<std::string, std::string>& CategoryArgs(const std::string& category);

 private:
  bool mMixed = false;
  Dictionary<std::string, Dictionary<std::string, std::string>> mDictArgs;
  DESCRIBED(QelTutIntroConf)
};

class QelTutorialConfManager : public Conf::BaseConf<QelTutorialConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_tutorials-cnf_client_tutorial_intros";

  Conf::Rows<QelTutorialConf> cnf_client_tutorials;
  Conf::Rows<QelTutIntroConf> cnf_client_tutorial_intros;

  void ParseServerConf(const std::string& bts) override;

  const Conf::Rows<QelTutorialConf>& Missions() const { return cnf_client_tutorials; }
  std::shared_ptr<QelTutorialConf> GetConf(const std::string& id);
  std::shared_ptr<QelTutIntroConf> GetIntroConf(const std::string& id);
  // Rows with exactly this text; and those with the text of the first row that has this category
  // among others.
  const Conf::Rows<QelTutorialConf>& GetTutorialsByCategory(const std::string& category);
  const Conf::Rows<QelTutorialConf>& GetTutorialsContainsCategory(const std::string& category);
  std::string FindContainsCategory(const std::string& category);  // empty when there is none

 private:
  Dictionary<std::string, Conf::Rows<QelTutorialConf>> mCachedDict;
  DESCRIBED(QelTutorialConfManager)
};

}  // namespace QelTut

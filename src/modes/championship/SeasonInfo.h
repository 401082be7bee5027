// The running season of a championship: its round, its attacks, and which troops may or must fight.
#pragma once

namespace Championship {

enum class RuleSk : int { include_army = 0, must_army = 1 };

enum class SeasonStatusSk : int {
  Prepare = 0,
  Battle = 1,
  Buffer = 3,
  End = 10,
  Abandon = 11,
  End_Without_Champion = 12
};

struct RuleConf {
  int id = 0;
  int enable = 0;
  int priority = 0;
  std::string key;  // a RuleSk by name
  int data = 0;     // object id of the troop
  int num = 0;
  int min = 0, max = 0;  // above 0: so many of it
  DESCRIBED(RuleConf)
};

struct SeasonInfo {
  using RuleList = std::vector<std::shared_ptr<RuleConf>>;

  int index = 0;
  int round = 0;
  int status = 0;  // a SeasonStatusSk
  std::string name, title, description;
  int next_round_time = 0;
  int challenge_times = 0;      // attacks in each round
  int buy_challenge_times = 0;  // that can be bought in addition
  int endTime = 0;              // of this status, server time
  RuleList rules;
  int has_support = 0;
  int consume_army = 0, consume_support = 0;  // above 0: what fights is lost
  int has_blessing = 0;
  int is_pre_match = 0;  // above 0: the qualifiers

  const RuleList& MustConf();
  const RuleList& IncludeConf();
  bool HasBlessing() const { return has_blessing > 0; }

 private:
  const RuleList& GetConfs(std::shared_ptr<RuleList>& srcLst, RuleSk ckey);

  std::shared_ptr<RuleList> mMustCfg, mArmyCfg;  // once they have been asked for
  DESCRIBED(SeasonInfo)
};

}  // namespace Championship

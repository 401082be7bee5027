/*
 * Names the season's fields for the description macros and picks the troop rules out of the full
 * list, each selection being made at its first request and then kept.
 */
#include "modes/championship/SeasonInfo.h"

namespace Championship {

DESCRIBE_ENUM(RuleSk) { MEMBERS(include_army, must_army); }

DESCRIBE_ENUM(SeasonStatusSk) {
  MEMBERS(Prepare, Battle, Buffer, End, Abandon, End_Without_Champion);
}

DESCRIBE(RuleConf) { FIELDS(id, enable, priority, key, data, num, min, max); }

DESCRIBE(SeasonInfo) {
  FIELDS(index, round, status, name, title, description, next_round_time, challenge_times,
         buy_challenge_times, endTime, rules, has_support, consume_army, consume_support,
         has_blessing, is_pre_match);
}

const SeasonInfo::RuleList& SeasonInfo::MustConf() { return GetConfs(mMustCfg, RuleSk::must_army); }

const SeasonInfo::RuleList& SeasonInfo::IncludeConf() {
  return GetConfs(mArmyCfg, RuleSk::include_army);
}

// The caller passes the cache that belongs to ckey. Once filled it is returned as it is, so a
// later change to rules does not show in it.
const SeasonInfo::RuleList& SeasonInfo::GetConfs(std::shared_ptr<RuleList>& srcLst, RuleSk ckey) {
  if (!srcLst) {
    srcLst = std::make_shared<RuleList>();
    // Rules carry their kind as text, so must_army is compared by its name.
    std::ranges::copy_if(rules, std::back_inserter(*srcLst),
                         [key = enumText(ckey)](const auto& rule) { return rule->key == key; });
  }
  return *srcLst;
}

}  // namespace Championship

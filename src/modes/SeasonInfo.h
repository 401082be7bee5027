/*
 * Declares the rule and season types, with both enums stored as int.
 */
#pragma once

namespace Championship {

enum class RuleSk : int {};

// UIChampionshipVs4::InitMatchGroupPhase casts the season's status to this type before comparing
// it.
enum class SeasonStatusSk : int {};

struct RuleConf {
  DESCRIBED(RuleConf)
};

struct SeasonInfo {
  DESCRIBED(SeasonInfo)
};

}  // namespace Championship

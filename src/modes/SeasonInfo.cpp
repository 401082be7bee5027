/*
 * Supplies the descriptions of two enums and two structs used for championship seasons.
 */
#include "modes/SeasonInfo.h"

namespace Championship {

DESCRIBE_ENUM(RuleSk) { MEMBERS(); }

DESCRIBE_ENUM(SeasonStatusSk) { MEMBERS(); }

DESCRIBE(RuleConf) {}

DESCRIBE(SeasonInfo) {}

}  // namespace Championship

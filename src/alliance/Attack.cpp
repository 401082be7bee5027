/*
 * Describes three events of the alliance war, all on CommonSnsEvent. ReportAttackResult names its
 * request, unionbattle.endBattle, and puts the stars into it when it is made.
 */
#include "alliance/Attack.h"

namespace EWarEvent {

DESCRIBE(Attack, CommonSnsEvent) {}

void Attack::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(ChangeOpponent, CommonSnsEvent) {}

void ChangeOpponent::response(int /*code*/) { NOT_BUILT(); }

DESCRIBE(ReportAttackResult, CommonSnsEvent) {}

ReportAttackResult::ReportAttackResult(int star) : CommonSnsEvent("unionbattle.endBattle") {
  SetJsonData("star", star);
}

void ReportAttackResult::response(int /*code*/) { NOT_BUILT(); }

}  // namespace EWarEvent

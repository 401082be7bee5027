#include "battle_session/requests/SearchOpponentEvent.h"

DESCRIBE(SearchOpponentV2) { FIELDS(rate, count); }

DESCRIBE(SearchOpponentEvent::MedalAward) { FIELDS(extra_award, star_rates, ladder); }

DESCRIBE(SearchOpponentEvent_MedalAward::ExtraAward) { FIELDS(gold, oil); }

DESCRIBE(SearchOpponentEvent::ChestAward) { FIELDS(chest_golds, chest_oils, chest_state); }

DESCRIBE(SearchOpponentEvent, ZVSnsEvent) {
  FIELDS(opponet_id, battle_id, attackPoints, beAttackPoints, warPoints, extra_awards, extra_chest);
  CONSTANTS(api_name);
}

void SearchOpponentEvent::setData(const std::vector<std::string>& /*fliterIds*/,
                                  bool /*isWorldBattle*/) {
  NOT_BUILT();
}

bool SearchOpponentEvent::getData() { NOT_BUILT(); }

DESCRIBE(AttackAppointPlayerEvent, ZVSnsEvent) {
  FIELDS(opponet_id, target_status, battle_id, attackPoints, beAttackPoints, warPoints,
         extra_awards);
  CONSTANTS(api_name);
}

void AttackAppointPlayerEvent::setData(const std::string& /*uid*/,
                                       const std::optional<std::string>& /*battleID*/,
                                       bool /*isWorldBattle*/) {
  NOT_BUILT();
}

bool AttackAppointPlayerEvent::getData() { NOT_BUILT(); }

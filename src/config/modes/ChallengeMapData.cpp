/*
 * Lists for reflection the fields that describe a challenge's opponent.
 */
#include "config/modes/ChallengeMapData.h"

namespace Conf {

DESCRIBE(ChallengeMapData) {
  FIELDS(code, challenge_id, nickname, challenge_name, unlock_stage, pre_challenge_id,
         unlock_artifact, gold, oil, iron, gem, map, hero_list);
}

}  // namespace Conf

/*
 * Describes a player's position in a championship, with the round, opponent, result and replay,
 * and names the battle results. Info and CanReplay are const and leave the position unchanged.
 */
#include "modes/PlayerPosition.h"

namespace Championship {

DESCRIBE_ENUM(BattleResultSk) { MEMBERS(Battling, Lose, Win, GiveUp); }

DESCRIBE(PlayerPosition) {
  FIELDS(uid, id, round, position, oppo_uid, is_win, score, star, battle_time, destroy_rate,
         challenge_times, buy_challenge_times, buy_challenge_price, replay_url, battle_status,
         completed_at);
}

std::shared_ptr<QelPet::PlayerInfo> PlayerPosition::Info() const { NOT_BUILT(); }

bool PlayerPosition::CanReplay() const { NOT_BUILT(); }

// The opponent is const and nothing is returned, so an outcome can be kept only on this object. A
// pointer parameter also permits null.
void PlayerPosition::CheckAdvantage(const PlayerPosition* /*oppo*/) { NOT_BUILT(); }

}  // namespace Championship

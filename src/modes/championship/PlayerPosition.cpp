/*
 * Answers what the screens ask about one place in the bracket: whose profile belongs to it,
 * whether its battle can be replayed, and whether it leads. The first two consult the current
 * season and also cope with there being none.
 */
#include "modes/championship/PlayerPosition.h"

#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "modes/championship/ChampionshipManager.h"
#include "pets/collection/PlayerInfo.h"

namespace Championship {

DESCRIBE_ENUM(BattleResultSk) { MEMBERS(Battling, Lose, Win, GiveUp); }

DESCRIBE(PlayerPosition) {
  FIELDS(uid, id, round, position, oppo_uid, is_win, score, star, battle_time, destroy_rate,
         challenge_times, buy_challenge_times, buy_challenge_price, replay_url, battle_status,
         completed_at);
}

std::shared_ptr<QelPet::PlayerInfo> PlayerPosition::Info() const {
  const ChampionshipManager* const season = ChampionshipManager::Current();
  // Only a hit is kept; after a miss the next call asks the season again.
  if (!mInfo && season) mInfo = season->GetPlayerInfo(uid);
  return mInfo;
}

bool PlayerPosition::CanReplay() const {
  if (replay_url.empty() || battle_status < 0) return false;
  const ChampionshipManager* const season = ChampionshipManager::Current();
  // In a pet battle the limit to one's own battles does not apply.
  if (!mShowReplayForMe || (season && season->IsPetBattle())) return true;
  const std::string& own = player().GUID;
  return own == uid || own == oppo_uid;
}

// The higher score leads; with equal ones who was faster.
void PlayerPosition::CheckAdvantage(const PlayerPosition* oppo) {
  mHasAdvantage = is_win == static_cast<int>(BattleResultSk::Win);
  if (mHasAdvantage || !oppo) return;
  // With 500 points each, completed_at 1000 beats 1200; equal times give no advantage.
  mHasAdvantage =
      score > oppo->score || (score == oppo->score && CompletedTime() < oppo->CompletedTime());
}

}  // namespace Championship

// A player of a championship in one of its rounds: against whom, and with what result.
#pragma once

namespace QelPet {
struct PlayerInfo;
}

namespace Championship {

enum class BattleResultSk : int { Battling = -1, Lose = 0, Win = 1, GiveUp = 2 };

struct PlayerPosition {
  std::string uid;  // with "empty" in it: nobody has this place
  std::string id;   // of the place in the bracket
  int round = 0;
  int position = 0;
  std::string oppo_uid;  // with "empty" in it: no opponent
  int is_win = 0;        // a BattleResultSk
  int score = 0;
  // Below 0 there is none of these.
  int star = 0;
  int battle_time = 0;   // seconds that were left
  int destroy_rate = 0;  // percent
  // Attacks made, and bought in addition; gems for the next one.
  int challenge_times = 0, buy_challenge_times = 0, buy_challenge_price = 0;
  std::string replay_url;
  int battle_status = 0;  // below 0 there is no replay
  int completed_at = 0;   // seconds since 1970

  int CompletedTime() const { return completed_at; }
  std::shared_ptr<QelPet::PlayerInfo> Info() const;  // none when the score board lacks him
  bool CanReplay() const;
  bool CanBattle() const { return oppo_uid.find("empty") == std::string::npos; }
  bool IsPlayer() const { return uid.find("empty") == std::string::npos; }
  bool HasAdvantage() const { return mHasAdvantage; }
  void CheckAdvantage(const PlayerPosition* oppo);  // who leads; the opponent may have no place

  // Then the player can only replay his own battles.
  bool ShowReplayForMe() const { return mShowReplayForMe; }
  void ShowReplayForMe(bool forMe) { mShowReplayForMe = forMe; }

 private:
  mutable std::shared_ptr<QelPet::PlayerInfo> mInfo;
  bool mShowReplayForMe = false;
  bool mHasAdvantage = false;
  DESCRIBED(PlayerPosition)
};

}  // namespace Championship

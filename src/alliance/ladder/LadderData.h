// The player's place on the ladder, and its leaderboard.
#pragma once

struct LadderRankData {
  int rank = 0;
  int s_rank = 0;  // the one before; below 0 there was none
  std::string uid, nickname;
  std::string union_id;  // empty without an alliance
  std::string name;      // of the alliance
  int achieve_point = 0;
  int exp = 0;
  int flag = 0;
  int server_id = 0;
  int atk_win = 0, def_win = 0;
  int avatar = 0, avatar_frame = 0;

  virtual ~LadderRankData() = default;
  DESCRIBED(LadderRankData)
};

struct LadderData {
  int state = 0;  // a SubPopupUpwardsUI::DataState
  int upward_level = 0, last_upward_level = 0, best_upward_level = 0;
  int next_time = 0;  // server time of the ladder's start or of its next turn
  int start_h = 0;    // achievement points needed to take part
  std::vector<std::shared_ptr<LadderRankData>> leaderboard_players;
  DESCRIBED(LadderData)
};

// The levels of the ladder on which achievement points place every player, and what the server
// tells of the player's own.
#pragma once

// One level. Several levels can make up one ladder with a name.
struct LadderConfig {
  int level = 0;
  int ladder_level = 0;  // the ladder to which it belongs
  // Achievement points: to enter it, and its bounds.
  int h_entry = 0, h_min = 0, h_max = 0;
  int bouns_att_gold = 0, bouns_att_food = 0;  // more loot
  int promotion_bonus = 0;                     // gems, when it is reached for the first time
  int sub_level = 0;                           // within its ladder; 0: it is the only one
  std::string icon_pic, icon_bg, icon_lv;

  std::string Name() const;  // of the ladder
  DESCRIBED(LadderConfig)
};

struct LadderConfgData {
  int code = 0;
  std::vector<std::shared_ptr<LadderConfig>> upward_configs;

  void Sort();  // by level
  static int ConfigComparer(const LadderConfig& a, const LadderConfig& b);
  std::shared_ptr<LadderConfig> GetConfig(int lv) const;  // none when there is no such level
  DESCRIBED(LadderConfgData)
};

struct UpwardsStateData {
  int upward_level = 0;
  int last_upward_level = 0;  // another one, until the player has been told of the change
  int is_reward = 0;          // above 0: with the bonus
  DESCRIBED(UpwardsStateData)
};

// Attacks on the player's base, as the server tells them: the short list that greets the player,
// and the full one with army and loot.
#pragma once

struct ArmyData;

struct FastBattleLogData {
  std::string NickName;     // of the attacker
  int Exp = 0;              // his
  int ReputationPoint = 0;  // won by the player; negative when lost
  int TimeStamp = 0;        // server time
  int isWorldBattle = 0;
  DESCRIBED(FastBattleLogData)
};

struct BattleLogData {
  std::string BattleId;
  int TimeStamp = 0;  // server time
  int ReputationPointDelta = 0;
  bool IsRevenged = false;
  std::string EnemyId, EnemyName;
  int EnemyReputationPoint = 0;
  int EnemyExp = 0;
  int EnemyGotGold = 0, EnemyGotFood = 0;
  std::optional<std::string> EnemyGuildId;  // none without an alliance
  std::string EnemyGuildName;
  int EnemyGuildBannerId = 0;
  std::vector<std::shared_ptr<ArmyData>> EnemyArmy;  // that he spent
  int IsWorldBattle = 0;
  int Player_Server_ID = 0, Opponent_server_ID = 0;
  int is_replay_available = 0;
  int collect_star = 0;  // won by the attacker
  DESCRIBED(BattleLogData)
};

/*
 * Ties the fields of the two attack records to the keys the server uses for them, so that its
 * answers can fill the structs. The short record and the full one share some keys with different
 * meanings: achieve_point is ReputationPoint in the first and ReputationPointDelta in the second.
 * A key must keep the server's spelling, whatever the field is called.
 */
#include "battle_session/replay/BattleLogData.h"

#include "core/json/ServerNameAttribute.h"

DESCRIBE(FastBattleLogData) {
  FIELDS(NickName, Exp, ReputationPoint, TimeStamp, isWorldBattle);
  MARK(NickName, ServerNameAttribute{"nickname"});
  MARK(Exp, ServerNameAttribute{"exp"});
  MARK(ReputationPoint, ServerNameAttribute{"achieve_point"});
  MARK(TimeStamp, ServerNameAttribute{"timestamp"});
  MARK(isWorldBattle, ServerNameAttribute{"is_world_battle"});
}

DESCRIBE(BattleLogData) {
  FIELDS(BattleId, TimeStamp, ReputationPointDelta, IsRevenged, EnemyId, EnemyName,
         EnemyReputationPoint, EnemyExp, EnemyGotGold, EnemyGotFood, EnemyGuildId, EnemyGuildName,
         EnemyGuildBannerId, EnemyArmy, IsWorldBattle, Player_Server_ID, Opponent_server_ID,
         is_replay_available, collect_star);
  MARK(BattleId, ServerNameAttribute{"battle_id"});
  MARK(TimeStamp, ServerNameAttribute{"battle_time"});
  MARK(ReputationPointDelta, ServerNameAttribute{"achieve_point"});
  MARK(IsRevenged, ServerNameAttribute{"is_revenged"});
  MARK(EnemyId, ServerNameAttribute{"attack_uid"});
  MARK(EnemyName, ServerNameAttribute{"nickname"});
  // The attacker's own points; achieve_point above holds only the change from this battle.
  MARK(EnemyReputationPoint, ServerNameAttribute{"attack_achieve_point"});
  MARK(EnemyExp, ServerNameAttribute{"exp"});
  MARK(EnemyGotGold, ServerNameAttribute{"loot_gold"});
  // The server's key says oil where the game says food.
  MARK(EnemyGotFood, ServerNameAttribute{"loot_oil"});
  MARK(EnemyGuildId, ServerNameAttribute{"union_id"});
  MARK(EnemyGuildName, ServerNameAttribute{"name"});
  MARK(EnemyGuildBannerId, ServerNameAttribute{"flag"});
  MARK(EnemyArmy, ServerNameAttribute{"attack_spend"});
  MARK(IsWorldBattle, ServerNameAttribute{"is_world_battle"});
  MARK(Player_Server_ID, ServerNameAttribute{"own_server_id"});
  MARK(Opponent_server_ID, ServerNameAttribute{"opp_server_Id"});
}

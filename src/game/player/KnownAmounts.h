// What the backend knows of the signed-in player's gold, food, iron and gems. He may collect and
// pay while it answers something: its answer is then added to that, and does not undo it.
#pragma once

struct PlayerData;
struct ServerResData;

struct KnownAmounts {
  static void told(const PlayerData& player, const ServerResData& amounts);  // by either side
  // False when the player's storages had no room for all of it.
  static bool answered(PlayerData& player, const ServerResData& amounts, const ServerResData& most);
  static void replace(const PlayerData& player, const ServerResData& amounts);  // those held so far

  // Gems that were spent, from their upload until it is answered: earlier answers still count them.
  static void gemsSent(const PlayerData& by, int spent);  // below 0 when that is answered
  static int gemsUnderWay(const PlayerData& of);
  static void forgetPlayer();  // what the next login tells is all that there is

  // The game server counts gold and food by the deals that it is told. After any other change the
  // next ones must end with what there is in all.
  static void totalsNeeded();
  static bool takeTotalsNeeded();  // true once after each such change
};

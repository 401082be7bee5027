// What the backend knows of the signed-in player's gold, food and iron. He may collect and pay
// while it answers something: its answer is then added to that, and does not undo it.
#pragma once

struct PlayerData;
struct ServerResData;

struct KnownAmounts {
  static void told(const PlayerData& player, const ServerResData& amounts);  // by either side
  // False when the player's storages had no room for all of it.
  static bool answered(PlayerData& player, const ServerResData& amounts, const ServerResData& most);
  static void replace(const PlayerData& player, const ServerResData& amounts);  // those held so far

  // The game server counts gold and food by the deals that it is told. After any other change the
  // next ones must end with what there is in all.
  static void totalsNeeded();
  static bool takeTotalsNeeded();  // true once after each such change
};

/*
 * Declares the join and ranking records for guilds and players.
 */
#pragma once

struct GuildJoinData {
  DESCRIBED(GuildJoinData)
};

struct GuildRankData {
  DESCRIBED(GuildRankData)
};

/* The virtual destructor lets a derived record be deleted through a PlayerRankData pointer and
   makes the type usable with dynamic casts. */
struct PlayerRankData {
  virtual ~PlayerRankData() = default;
  DESCRIBED(PlayerRankData)
};

/*
 * Declares the guild summary that a player's data points to.
 */
#pragma once

struct GuildInfoData {
  DESCRIBED(GuildInfoData)
};

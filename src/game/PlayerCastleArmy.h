/*
 * Declares a plain struct, which PlayerData creates and holds through a shared pointer.
 */
#pragma once

struct PlayerCastleArmy {
  DESCRIBED(PlayerCastleArmy)
};

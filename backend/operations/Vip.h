// The VIP level, which follows what a player has spent. cnf_client_vips says what it brings.
#pragma once

#include "backend/Operations.h"
#include "config/shop/VipConf.h"

using Privilege = Conf::PrivilegeType;
constexpr auto oftenBlessed = Privilege(-1);  // the game asks a table of its own

int vipLevel(Call& call, const json& player);
int vipAllows(Call& call, const json& player, Privilege privilege);  // in a day
// The player's VIP record as the game has it. Sends the gifts of the day and the level.
json vipOf(Call& call);

// What shops sell and prizes are made of: items, souls of pets, and skins, which lie in bags of
// their own. Rows of goods stand for "num" pieces of "item_code".
#pragma once

#include "backend/Operations.h"

json addPetSoul(Call& call, const std::string& code, int number);
json takePetSoul(Call& call, const std::string& code, int number);  // refuses; gives what is left
json addSkin(Call& call, const std::string& code, int number);

// Of any kind. Gives the part of a reply that tells the game what it has now.
json give(Call& call, const std::string& code, int number);
json sell(Call& call, const json& goods);  // for their price
// Of the player's heroes and pets that have all their stars.
std::set<std::string> soulsWithoutUse(Call& call);

int vipShip(const Call& call);  // 1 while the ship with its shop lies in the harbour

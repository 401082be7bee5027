// The player's bag, for all operations that put things there or use them up.
#pragma once

#include "backend/Operations.h"

constexpr int bagIsFull = -30002;

json& bag(Call& call);
json armed(const json& player);       // his role variables, with what heroes wear as it is now
std::string newItemGuid(Call& call);  // skins have theirs from here, too
json& itemOf(Call& call, const json& guid);       // refuses when the player has none
json rowOf(Call& call, const std::string& code);  // of the item tables, with its "kind"
std::string itemWith(Call& call, const std::string& picture);  // its code
json add(Call& call, const std::string& code, int number);     // gives what lies in the bag then
// What finds no room in the bag comes by mail. Gives what lies in the bag then, if anything.
json addOrSend(Call& call, const std::string& code, int number);
json take(Call& call, const json& guid, int number);          // the same; an empty stack leaves
json spend(Call& call, const std::string& code, int number);  // refuses; gives the changed stacks

// What the game uploads about the state of a player, its own or the one that it attacks.
#pragma once

#include "backend/Operations.h"

void keepBuildings(json& player, const json& changes);  // "build_list", and "build_ids" of removed
void keepOwnBuildings(Call& call);  // as the request tells; what stood on removed ones comes back
void keepMissions(json& player, const json& told);  // of the home base
// Records change those with the same value under the key, or join the list.
void merge(json& list, const json& records, const char* key);
// Takes over only where a thing has been put. What it is, the server knows itself.
void putThere(json& own, const json& item, std::initializer_list<const char*> names);
// What was typed as a name, without blanks around it. Empty when it is longer, or when it has
// letters that nobody sees: names that look the same are the same.
std::string nameFrom(const std::string& typed, int longest);
// Takes off what has gone since somebody knew the list. Others may have sent more since.
void takeGone(json& troops, const json& known, const json& left);
// Takes those with that value out of the list, if there is one. The value may stand in the list
// itself.
void drop(json& list, const char* key, json value);

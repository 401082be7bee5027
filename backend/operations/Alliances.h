// Alliances and their members, for the features in which they meet.
#pragma once

#include "backend/Operations.h"

// The game has words for these.
constexpr int takesAlliance = -31004, rankTooLow = -51002;

enum Rank { Member = 1, Elder = 2, Praetor = 3, Caesar = 4, Goddess = 100 };  // by "role_grade"

// All players, those of the computer too, as lists tell of them.
std::vector<json> everyone(Call& call);
// With its "members"; refuses when there is none.
json allianceOf(Call& call, const std::string& id);
bool allianceStands(Call& call, const std::string& id);  // false once all have left it
std::string allianceIdOf(const json& player);            // empty when he is in none
std::string ownAlliance(Call& call);                     // the caller's; refuses when he is in none
// What belongs to all members together, whoever they are.
json& allianceRecord(Call& call, const std::string& id);
// For all members of an alliance; without its id, of the caller's.
void changeAlliance(Call& call, const json& changes, std::string id = {});
std::set<int> warsOf(Call& call, const std::string& player);  // that are remembered, by number
// For stars in the challenges of the alliance.
void addWonderCoins(Call& call, int stars);
// Into the caller's alliance, by mail.
void inviteToOwn(Call& call, json& guest);
// At once; refuses when he is in another one, or there is no room.
void recruitToOwn(Call& call, json& guest);
void leaveAlliance(Server& server, const std::string& player);  // somebody else leads it then

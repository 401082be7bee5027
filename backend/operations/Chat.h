// The channels of the chat, for operations whose subject is talked about there.
#pragma once

#include "backend/Operations.h"

namespace chat {

inline const std::string world = "world", recruiting = "recruiting";  // an alliance's has its id

std::string ownAlliance(Call& call);  // refuses when there is none
// Says it in the caller's name, and gives the line's id.
std::string say(Call& call, const std::string& channel, int kind, const json& body);
// Tells the caller's alliance what has happened to a member, as the game numbers it.
enum Event { Joined = 10, Left = 11, Removed = 12, MoreChallenges = 20, TookShare = 110 };  // ranks
void notice(Call& call, int what, const std::string& member, const std::string& target = "");
// Everybody who may read a line gets it as it is now.
void push(Call& call, const std::string& channel, const json& line);
json* findLine(Call& call, const std::string& channel, int kind, const std::string& id);
json& lineOf(Call& call, const std::string& channel, int kind, const std::string& id);  // refuses

}  // namespace chat

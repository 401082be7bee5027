// The channels of the chat, for operations whose subject is talked about there.
#pragma once

#include "backend/Frames.h"
#include "backend/Operations.h"

namespace chat {

inline const std::string world = "world", recruiting = "recruiting";  // an alliance's has its id

// As the game numbers what is said.
enum Kind {
  Troops = 1,
  Notice = 3,
  Line = 4,
  World = 7,
  Help = 11,
  SpeedUp = 12,
  AllianceSeeksPlayers = 101,
  PlayerSeeksAlliance = 102
};
// Says it in the caller's name, or in that of another player, and gives the line's id.
std::string sayFor(Call& call, const std::string& speaker, const std::string& channel, int kind,
                   const json& body);
std::string say(Call& call, const std::string& channel, int kind, const json& body);
// Tells the caller's alliance what has happened to a member, as the game numbers it; a promotion by
// the number of the new rank. Gives the id.
enum Event { Joined = 10, Left = 11, Removed = 12, MoreChallenges = 20, TookShare = 110 };
std::string notice(Call& call, int what, const std::string& member, const std::string& target = "");
// Everybody who may read a line gets it as it is now.
void push(Call& call, const std::string& channel, const json& line);
// What a player's alliance has said. Requests that are fulfilled, and those in which he has done
// his part, ask him no more.
json heardBy(Call& call, const std::string& player);
// Who has left an alliance needs none of the help that he has asked it for, and who asks for troops
// once more needs those alone that he asks for now.
void withdrawRequests(Call& call, const std::string& player, const std::string& alliance,
                      const std::set<int>& kinds = {Troops, Help});
void forget(Call& call, const std::string& alliance);  // all that its members have said
json* findLine(Call& call, const std::string& channel, int kind, const std::string& id);
json& lineOf(Call& call, const std::string& channel, int kind, const std::string& id);  // refuses

// Games with the older chat hear of their alliance over the link alone, in commands of its own.
bool isOlder(const Server& server);
void sayOlder(Server& server, const std::string& player, const std::string& line);
std::vector<Frame> heardOlder(Server& server, const std::string& player);
std::optional<Frame> olderCommand(Call& call, const json& line);  // if that chat shows it

}  // namespace chat

// Attacks on other players.
#pragma once

#include "backend/Operations.h"

// Opens the record of one. What the attacker is told: its id, and the points for the stars.
json beginBattle(Call& call, const std::string& opponent);
// The same for those that the ladder pays for.
json beginAttack(Call& call, const std::string& opponent);
void meetOpponent(Call& call, const std::string& id);  // the attacker gets to see him
// A challenge whose opponent the player never met costs nothing. Tells what he has then.
json giveBackChallenge(Call& call);
int gameplay(Call& call, std::string_view key);  // a number of the game's table of rules
// What only a replay needs lies in files beside the record: the "city" as it was, and the "log".
void keepPart(const Server& server, const json& record, const char* part, const json& content);
json wholeRecord(const Server& server, json record);  // with all of that
// Not when its record was too long, or when it is forgotten.
bool hasReplay(const Server& server, const std::string& player, const std::string& battle);
void forget(const Server& server, json& battles, const std::string& id);

// Why the caller cannot attack a player now.
enum class Obstacle { None, Playing, UnderAttack, Shield, OwnAlliance };
Obstacle obstacleTo(Call& call, const std::string& player);
int victoriesOf(const json& player);

// The player whose attack by the caller this is; none for battles that cost nobody anything, such
// as those of a war, and once the attack is over.
json* attackedBy(Call& call, const json& record);
// Of a stage, cave or alliance challenge. Who has only looked at one pays nothing.
bool tellsOfFight(Call& call);
// What it costs him, as the attacker's game uploads it.
void takeLosses(Call& call, json& record, const json& told);
json saveDamage(Call& call);  // when only the changed buildings are told

// All about a player or one of the computer's, with the base: what an attack begins with.
json opponentOf(Call& call, const std::string& id);
// The same as it is laid out for another kind of battle, with the buildings as a list.
constexpr const char *forWar = "war0", *forChampionship = "champion0";
json baseFor(Call& call, const std::string& uid, const char* battle);
// What the game calls the opponent's blessings, pets and skins.
json equipmentOf(const json& player);
json wornBlessings(const json& player);  // by those who can have them
json listOf(const json& buildings);  // of such a base, without their ids: some replies want it so

// The developers' tools change bases of the computer too; what they have changed is kept beside the
// players. Of a list of changed buildings only the levels count: what a fight has used up comes
// back.
constexpr int firstComputer = 900001;
bool isComputer(const std::string& id);
json changeComputer(Call& call, bool levelsOnly);

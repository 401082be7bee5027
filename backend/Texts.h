// The texts of the game's data. tables/cnf_client_localization.json holds their keys and English,
// and each other language a file beside it, such as cnf_client_localization_KR.txt.
#pragma once

#include "backend/Server.h"

json textTable(const Server& server);  // as the game downloads it

// In the language of that code: the text of a key, or what is no key itself. Its words stand in
// {0}, {1} and so on, and may be keys as well.
std::string textIn(const Server& server, const std::string& language, const std::string& key,
                   const json& words = json::array());
// In that of a player, as his game has last told it.
std::string textFor(const Server& server, const json& player, const std::string& key,
                    const json& words = json::array());
// Of honor, by its number; nothing for 0.
std::string titleFor(const Server& server, const json& player, int title);

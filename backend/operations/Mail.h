// Letters with gifts.
#pragma once

#include "backend/Operations.h"

// "gem", "gold", "oil" and "iron" with their numbers, and "items": [{"item_code", "stack"}].
// The text is read in the player's language (Texts.h), with the words in its places.
void sendMail(json& player, const std::string& text, const json& gifts,
              const json& words = json::array());

constexpr int invitationMail = 4;  // into an alliance, as the game numbers it

// What nobody has taken from the caller's red packets for a day comes back.
void returnRedPackets(Call& call);

// Whoever plays at the moment reads the player's newest letter as a tip, and looks for it.
void announceMail(Call& call, const json& player);

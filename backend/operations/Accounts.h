// What keeps a city when the device changes. Passwords and codes are kept as salted digests.
#pragma once

#include "backend/Operations.h"

json& accountsOf(Server& server, const char* kind);  // by name, number or address
// Passwords and codes take long to compare: one request is about one of them.
bool asksForSecrets(const std::string& operation);
json withPassword(const std::string& password);
bool isSecretOf(const json& account, const std::string& secret);
// Whoever tries some wrong ones has to wait for a minute; the others don't.
bool isGuessing(const json& account);
bool hasPassword(const json& account, const std::string& password);
// The e-mail address of the account that leads to this device; empty when none does.
std::string addressOfDevice(Server& server, const std::string& device);

// At each login. Whoever has trained or studied a spell that has been switched off gets back what
// he paid: a mail for each level, since all together may be more than he can store.
void payForOldSpells(const Server& server, json& player);

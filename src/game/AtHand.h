// Short ways to what everybody needs: the player, the server's clock, a word to the player. The
// scene on the screen is QELCamera::ActiveScene().
#pragma once

#include "engine/lang/Delegate.h"

struct PlayerData;

PlayerData& player();

bool inBattleScene();
bool inVirtualScene();  // of a simulator or the layout editor, where nothing counts

std::string textOf(const std::string& key);  // in the player's language, or nothing

int serverNow();  // in whole seconds

// A line that floats over the screen for a moment, or for so many seconds: plain for news, red for
// what cannot be, green for what worked.
void showTip(const std::string& text, std::optional<float> seconds = {});
void showRedTip(const std::string& text, std::optional<float> seconds = {});
void showGreenTip(const std::string& text, std::optional<float> seconds = {});

// The dialog over everything. It drops what comes while it is open, and has its usual captions
// unless others are given.
using Answer = Delegate<void(bool ok)>;
using Caption = std::optional<std::string>;
void tellPlayer(const std::string& message, const Caption& title = {}, const Caption& ok = {});
void tellPlayer(const Answer& whenRead, const std::string& message, const Caption& title = {},
                const Caption& ok = {});
void askPlayer(const Answer& answer, const std::string& question, const Caption& title = {},
               const Caption& ok = {}, const Caption& cancel = {});

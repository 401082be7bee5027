// However a session ends, the server gets what the player has done, and nothing of it stays here
// for whoever logs in next.
#pragma once

void endSession();

// The player may not go on: when he has read why, he can only quit.
void endPlay();

// Those that stand above all scenes.
void closeWindowsOfSession();

// However a session ends, the server gets what the player has done, and nothing of it stays here
// for whoever logs in next.
#pragma once

void endSession();

// Those that stand above all scenes.
void closeWindowsOfSession();

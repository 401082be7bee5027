// The opponent of a battle, a visit or a replay: PlayerManager::Opponent, PlayerManager::battleData
// and what hangs on them.
#pragma once

// As each scene is entered, and before each search for the next opponent. From then on nothing is
// known but what is told of the new one. Whatever tells of an opponent or a battle stands in these
// two records, which are made anew, or is forgotten here, too.
void forgetOpponent();

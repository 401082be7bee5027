// The player's windows open on visits, too, and act on his own things there. So they take the city
// and the way into a battle from here, and not from the scene on the screen, which may be the
// host's.
#pragma once

class BuildSceneManager;

Ref<BuildSceneManager> ownCity();  // none while the program starts or ends

// False on a visit, where it tells the player that he builds at home.
bool canBuildHere();

void goToBattle();  // from his city or from a visit

// What a battle or a visit needs, once its scene is there. When that fails, he gets home.
void beginThere(const std::function<void()>& begin);

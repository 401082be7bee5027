// A building that was paid for comes late, perhaps when the game has ended: it stands at the
// nearest free place if there is something on its own by then.
#pragma once

class BuildSceneManager;
class QELBuilding;
struct ObjectData;

// None when it cannot be made.
QELBuilding* createBought(BuildSceneManager& home, const std::shared_ptr<ObjectData>& record);

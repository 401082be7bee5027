#include "game/DestroyObjectsInScene.h"

DESCRIBE(DestroyObjectsInScene, Component) {}

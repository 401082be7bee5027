/*
 * Describes DestroyObjectsInScene, a Component with a start hook and no listed parts.
 */
#include "game/DestroyObjectsInScene.h"

DESCRIBE(DestroyObjectsInScene, Component) {}

void DestroyObjectsInScene::onStart() { NOT_BUILT(); }

/*
 * Describes RandomManager as a Component without listed fields; its methods consist of
 * NOT_BUILT().
 */
#include "game/RandomManager.h"

DESCRIBE(RandomManager, Component) {}

Ref<RandomManager> RandomManager::instance() { NOT_BUILT(); }

void RandomManager::onWake() { NOT_BUILT(); }

QELRandom& RandomManager::Get(int /*uid*/) { NOT_BUILT(); }

void RandomManager::Reset() { NOT_BUILT(); }

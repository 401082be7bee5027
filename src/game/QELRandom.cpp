/*
 * Describes QELRandom without fields and defines Rand.
 */
#include "game/QELRandom.h"

DESCRIBE(QELRandom) {}

int QELRandom::Rand(int /*max*/) { NOT_BUILT(); }

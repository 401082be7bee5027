#include "game/ObjectData.h"

DESCRIBE(ObjectData) {}

#include "battle/defences/SlimeTower.h"

DESCRIBE(SlimeTower, Defence, IConsumer) {}

DESCRIBE_ENUM(SlimeTower::BuildingSk) { MEMBERS(); }

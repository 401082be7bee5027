#include "battle/defences/GuardianEagle.h"

DESCRIBE(GuardianEagle, RotateDefence, IConsumer) {}

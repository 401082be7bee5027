#include "modes/SinglePlayChallengeCard.h"

DESCRIBE(SinglePlayChallengeCard, Component) {}

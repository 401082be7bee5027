#include "modes/EmpireChallengeCard.h"

DESCRIBE(EmpireChallengeCard, UIDisabled2) {}

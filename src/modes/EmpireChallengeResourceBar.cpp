/*
 * Describes the resource bar type, which has no base.
 */
#include "modes/EmpireChallengeResourceBar.h"

DESCRIBE(EmpireChallengeResourceBar) {}

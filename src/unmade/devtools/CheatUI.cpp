/*
 * Describes three components that have no parts of their own.
 */
#include "unmade/devtools/CheatUI.h"

DESCRIBE(CheatPrefs, Component) {}

DESCRIBE(CheatUI, Component) {}

DESCRIBE(GoalCheat, Component) {}

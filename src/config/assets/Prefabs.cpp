/*
 * Describes the component and registers its array of templates as parts.
 */
#include "config/assets/Prefabs.h"

DESCRIBE(Prefabs, Component) { PARTS(prefabs); }

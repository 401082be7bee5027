/*
 * Describes ProductionResource to the engine as a QELSkill, listing no members.
 */
#include "base/resources/ProductionResource.h"

DESCRIBE(ProductionResource, QELSkill) {}

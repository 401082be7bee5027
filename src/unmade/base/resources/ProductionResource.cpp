/*
 * Registers the skill class with QELSkill as its base.
 */
#include "unmade/base/resources/ProductionResource.h"

DESCRIBE(ProductionResource, QELSkill) {}

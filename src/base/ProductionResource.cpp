/*
 * Describes a skill type that adds no listed fields to QELSkill.
 */
#include "base/ProductionResource.h"

DESCRIBE(ProductionResource, QELSkill) {}

/*
 * Describes GemBox as a ResourceGarage that adds no parts or handlers.
 */
#include "ui/GemBox.h"

DESCRIBE(GemBox, ResourceGarage) {}

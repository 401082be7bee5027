/*
 * Registers GemBox, which behaves exactly like its base class ResourceGarage.
 */
#include "base/resources/GemBox.h"

DESCRIBE(GemBox, ResourceGarage) {}

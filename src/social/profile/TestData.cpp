/*
 * Describes TestData as a Component without any parts or fields.
 */
#include "social/profile/TestData.h"

DESCRIBE(TestData, Component) {}

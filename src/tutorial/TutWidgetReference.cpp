/*
 * Describes TutWidgetReference as a plain Component, with no parts, fields or handlers.
 */
#include "tutorial/TutWidgetReference.h"

DESCRIBE(TutWidgetReference, Component) {}

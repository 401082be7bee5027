#include "ui/NewEventDispatcher.h"

DESCRIBE(NewBaseEvent) {}

DESCRIBE(NewEventDispatcher, Component) {}

#include "net/SendQuitAllEvents.h"

DESCRIBE(SendQuitAllEvents, ZVSnsEvent) {}

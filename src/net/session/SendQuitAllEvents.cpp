/*
 * Adds nothing to ZVSnsEvent but the name of its call.
 */
#include "net/session/SendQuitAllEvents.h"

DESCRIBE(SendQuitAllEvents, ZVSnsEvent) { CONSTANTS(api_name); }

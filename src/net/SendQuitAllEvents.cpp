/*
 * Describes SendQuitAllEvents as a ZVSnsEvent and lists api_name among its constants.
 */
#include "net/SendQuitAllEvents.h"

DESCRIBE(SendQuitAllEvents, ZVSnsEvent) { CONSTANTS(api_name); }

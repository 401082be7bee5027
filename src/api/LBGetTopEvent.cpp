/*
 * Describes three leaderboard events with the same shape: setData takes a maximum and getData
 * takes no arguments.
 */
#include "api/LBGetTopEvent.h"

DESCRIBE(LBGetTopEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void LBGetTopEvent::setData(int /*max*/) { NOT_BUILT(); }

void LBGetTopEvent::getData() { NOT_BUILT(); }

DESCRIBE(LBGetTopWorldEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void LBGetTopWorldEvent::setData(int /*max*/) { NOT_BUILT(); }

void LBGetTopWorldEvent::getData() { NOT_BUILT(); }

// The one leaderboard event here with a second constant, CaesarType, beside its api_name.
DESCRIBE(LBTopCaesarEvent, ZVSnsEvent) { CONSTANTS(api_name, CaesarType); }

void LBTopCaesarEvent::setData(int /*max*/) { NOT_BUILT(); }

void LBTopCaesarEvent::getData() { NOT_BUILT(); }

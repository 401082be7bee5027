/*
 * Describes three ways to ask for unions: a random pick, a search by name and a ranked list, each
 * under its own api_name.
 */
#include "api/GetRandomUnionsEvent.h"

DESCRIBE(GetRandomUnionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetRandomUnionsEvent::setData(int /*limit*/) { NOT_BUILT(); }

bool GetRandomUnionsEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetUnionsWithNameEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetUnionsWithNameEvent::setData(const std::string& /*searchName*/, int /*limit*/) {
  NOT_BUILT();
}

bool GetUnionsWithNameEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetTopUnionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// Takes a start and a count, a window into the list, where the other two events take a single
// limit. Both are int, so swapped arguments still compile.
void GetTopUnionsEvent::setData(int /*start*/, int /*num*/) { NOT_BUILT(); }

bool GetTopUnionsEvent::getData() { NOT_BUILT(); }

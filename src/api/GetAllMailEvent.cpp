/*
 * Describes the mail-list, mail-read and news events, each built on ZVSnsEvent with an api_name of
 * its own.
 */
#include "api/GetAllMailEvent.h"

DESCRIBE(GetAllMailEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllMailEvent::setData() { NOT_BUILT(); }

void GetAllMailEvent::getData() { NOT_BUILT(); }

// MailID is listed as a field and api_name as a constant, so the ID belongs to one event object
// while the name belongs to the type.
DESCRIBE(ReadMailEvent, ZVSnsEvent) {
  FIELDS(MailID);
  CONSTANTS(api_name);
}

void ReadMailEvent::setData(const std::vector<std::string>& /*mailIDList*/) { NOT_BUILT(); }

// Takes a single ID where the overload above takes a vector, so the argument type alone picks
// between them.
void ReadMailEvent::setData(const std::string& /*mailID*/) { NOT_BUILT(); }

bool ReadMailEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetNewsByLangEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetNewsByLangEvent::setData() { NOT_BUILT(); }

bool GetNewsByLangEvent::getData() { NOT_BUILT(); }

/*
 * Defines an event that takes its name at construction and offers getters by key, one for each
 * kind of JSON value.
 */
#include "net/CommonSnsEvent.h"

DESCRIBE(CommonSnsEvent, ZVSnsEvent) {}

CommonSnsEvent::CommonSnsEvent(const std::string& /*name*/) { NOT_BUILT(); }

void CommonSnsEvent::decode() { NOT_BUILT(); }

void CommonSnsEvent::response(int /*code*/) { NOT_BUILT(); }

// This getter and the next two return plain values, so their types leave no null to mark an absent
// key; the map and list getters return pointers.
int CommonSnsEvent::GetInteger(const std::string& /*key*/) const { NOT_BUILT(); }

std::string CommonSnsEvent::GetString(const std::string& /*key*/) const { NOT_BUILT(); }

bool CommonSnsEvent::GetBoolean(const std::string& /*key*/) const { NOT_BUILT(); }

std::shared_ptr<JsonMap> CommonSnsEvent::GetHashtable(const std::string& /*key*/) const {
  NOT_BUILT();
}

std::shared_ptr<JsonList> CommonSnsEvent::GetArrayList(const std::string& /*key*/) const {
  NOT_BUILT();
}

void CommonSnsEvent::Queue(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

// One building or unit of a layout: its record as a map, and back. "build_type" says what it is,
// and so which further keys it has.
#pragma once

#include "core/json/JsonValue.h"

struct ObjectData;

struct LayoutEntry {
  // Bases and records of battles come from other players too. What is sound has a kind, and its
  // numbers are within what a base can hold.
  static bool isSound(const JsonMap& entry);
  static std::shared_ptr<ObjectData> read(const JsonMap& entry);  // none for what is not sound
  static std::shared_ptr<JsonMap> write(const ObjectData& record);
};

// One building or unit of a layout: its record as a map, and back. "build_type" says what it is,
// and so which further keys it has.
#pragma once

#include "core/json/JsonValue.h"

struct ObjectData;

struct LayoutEntry {
  static std::shared_ptr<ObjectData> read(const JsonMap& entry);  // none without a kind
  static std::shared_ptr<JsonMap> write(const ObjectData& record);
};

/*
 * Declares JsonValue as the polymorphic base of JsonList and JsonMap.
 */
#pragma once

struct JsonValue {
  virtual ~JsonValue() = default;
  DESCRIBED(JsonValue)
};

struct JsonList : JsonValue {
  DESCRIBED(JsonList)
};

struct JsonMap : JsonValue {
  DESCRIBED(JsonMap)
};

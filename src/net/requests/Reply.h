// Reads the reply of a request, or a part of one, as a record.
#pragma once

#include "core/json/JsonDataReflector.h"

template <class T>
std::shared_ptr<T> recordOf(const JsonValue& reply) {
  return VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(reply);
}

// The same record at every question.
template <class T>
const std::shared_ptr<T>& recordOnce(std::shared_ptr<T>& kept, const JsonValue& reply) {
  if (!kept) kept = recordOf<T>(reply);
  return kept;
}

// The value under a key; none without a reply.
inline JsonValue partOf(const std::shared_ptr<JsonMap>& reply, const std::string& key) {
  return reply ? reply->get(key) : JsonValue();
}

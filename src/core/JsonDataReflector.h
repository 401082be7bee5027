/*
 * Declares JsonDataReflector, whose members are defined in two .cpp files, and its nested
 * CustomParser.
 */
#pragma once

namespace VqJson {

struct JsonDataReflector {
  struct CustomParser {
    DESCRIBED(CustomParser)
  };
  DESCRIBED(JsonDataReflector)
};

}  // namespace VqJson

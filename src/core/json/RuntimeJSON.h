// The game's JSON text codec. It reads leniently (commas may be missing or repeated, a broken part
// reads as none) and writes in one fixed layout. Replies, tables, replays and saved data all go
// through it; turning maps into records is the work of JsonDataReflector.
#pragma once

#include "core/json/JsonValue.h"

namespace VqJson {

class RuntimeJSON {
 public:
  // None for a text that is no JSON, or holds a number or character code that cannot be read.
  static JsonValue jsonDecode(const std::string& text);
  // Empty when the value has no JSON form, such as a record.
  static std::string jsonEncode(const JsonValue& value);

  // Of the last text that was read.
  static bool lastDecodeSuccessful();
  static int getLastErrorIndex();  // -1 after success
  static std::string getLastErrorSnippet();

  // What has no JSON form is left out of maps and lists (true), or spoils the whole text (false).
  static bool sUseJsonEx();
  static void sUseJsonEx(bool on);
  DESCRIBED(RuntimeJSON)
};

}  // namespace VqJson

// Decoded JSON: none, a truth value, a number (always a double when read from text), a text, a map
// or a list. They are the engine's own values, so that replies, scripts and templates share them.
//
// A map that several hold, or that may be none, travels as std::shared_ptr<JsonMap>.
#pragma once

using JsonValue = Value;
using JsonMap = ValueMap;
using JsonList = ValueList;

/*
 * Turns the loaded bytes into text: drops a leading byte-order mark, then applies codec::utf8.
 */
#include "engine/store/TextAsset.h"

#include "engine/store/Codecs.h"

DESCRIBE(TextAsset, Asset) { FIELDS(bytes); }

std::string TextAsset::text() const {
  constexpr std::string_view mark = "\xEF\xBB\xBF";
  return codec::utf8(bytes.substr(bytes.starts_with(mark) ? mark.size() : 0));
}

/*
 * Looks a key up in the template's own list, then in the text tables.
 */
#include "ui/texts_and_pictures/ZVSerializableHint.h"

#include "l10n/LangMappingKeys.h"

namespace QuvUI {

DESCRIBE(ZVKeyVal) { FIELDS(key, val); }

DESCRIBE(ZVSerializableHint) { FIELDS(hints); }

std::string ZVSerializableHint::GetHint(const std::string& key) const {
  // The first entry with the key wins, even if its text is empty.
  const auto hint = std::ranges::find(hints, key, &ZVKeyVal::key);
  return hint == hints.end() ? Conf::LangMappingKeys::GetStringEx(key) : hint->val;
}

}  // namespace QuvUI

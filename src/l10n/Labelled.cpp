/*
 * Joins label and value by the pattern that the current language's LABEL_AND_VALUE text holds.
 */
#include "l10n/Labelled.h"

#include "engine/lang/Text.h"
#include "l10n/LangMappingKeys.h"

std::string labelled(const std::string& label, const std::string& value) {
  return text::format(Conf::LangMappingKeys::GetString("LABEL_AND_VALUE"), {label, value});
}

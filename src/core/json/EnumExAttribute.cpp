/*
 * Looks up the second name of an enumeration value, falling back on the type's own text for it.
 */
#include "core/json/EnumExAttribute.h"

std::string EnumExAttribute::GetName(const EnumType& type, int value) {
  const EnumType::Member* const member = type.member(value);
  // A value without a member has no marks to search, hence the test before the lookup.
  const auto* name = member ? member->marks.find<EnumExAttribute>() : nullptr;
  return name ? name->mName : type.text(value);
}

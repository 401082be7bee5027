/*
 * Defines GetName, which takes an enum type and a plain int value.
 */
#include "core/EnumExAttribute.h"

std::string EnumExAttribute::GetName(const EnumType& /*type*/, int /*value*/) { NOT_BUILT(); }

/*
 * Describes CustomTextData by two fields and ZVCustomTextCard, a ScrollItem, by four parts.
 */
#include "ui/ZVCustomTextCard.h"

namespace ZVTools {

DESCRIBE(CustomTextData) { FIELDS(title, desc); }

DESCRIBE(ZVCustomTextCard, ScrollItem) { PARTS(spaceHeight, sprBg, txtTitle, txtDesc); }

void ZVCustomTextCard::RecalculateSize() { NOT_BUILT(); }

}  // namespace ZVTools

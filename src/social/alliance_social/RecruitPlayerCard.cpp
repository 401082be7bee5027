#include "social/alliance_social/RecruitPlayerCard.h"

namespace QuvUI {

DESCRIBE(RecruitPlayerCard, ZVTools::ScrollItem) {}

}  // namespace QuvUI

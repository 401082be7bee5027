#include "pet_modes/UIPetCultivateLevelDescView.h"

namespace QelPet {

DESCRIBE(UIPetCultivateLevelDescView, Component, Gof::IQelObserver) {}

DESCRIBE_ENUM(UIPetCultivateLevelDescView::DescPrtSk) { MEMBERS(); }

DESCRIBE_ENUM(UIPetCultivateLevelDescView::TitlePrtSk) { MEMBERS(); }

DESCRIBE(UIPetCultivateLevelDescView::UIGroupPropertyRef) {}

DESCRIBE(UIPetCultivateLevelDescView::UIUnitGroup) {}

DESCRIBE(UIPetCultivateLevelDescView_UIPropertyRef) {}

}  // namespace QelPet

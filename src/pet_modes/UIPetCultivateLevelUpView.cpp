#include "pet_modes/UIPetCultivateLevelUpView.h"

namespace QelPet {

DESCRIBE(UIPetCultivateLevelUpView, Component, Gof::IQelObserver) {}

DESCRIBE(UIPetCultivateLevelUpView::ExpRef) {}

}  // namespace QelPet

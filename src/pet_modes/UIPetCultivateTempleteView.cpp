#include "pet_modes/UIPetCultivateTempleteView.h"

namespace QelPet {

DESCRIBE(UIPetCultivateTempleteView, Component, Gof::IQelObserver) {}

}  // namespace QelPet

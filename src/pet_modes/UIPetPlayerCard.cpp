#include "pet_modes/UIPetPlayerCard.h"

namespace QelPet {

DESCRIBE(UIPetPlayerCard, ZVTools::ScrollItem, ZVTools::IFileDownload) {}

}  // namespace QelPet

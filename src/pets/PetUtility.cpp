/*
 * Groups helpers for item lists: one works on a caller's list, and two turn CSV rows into pet item
 * or pet soul configs.
 */
#include "pets/PetUtility.h"

namespace QelPet {

DESCRIBE(PetUtility) {}

// srcLst is a non-const reference, so changes made to it are seen by the caller.
void PetUtility::AddItemToListEx(Items& /*srcLst*/, const std::string& /*cd*/, int /*stack*/) {
  NOT_BUILT();
}

// The source list is const and the result is a separate vector, so the caller's list keeps its
// length and order.
std::vector<std::shared_ptr<PetItemConf>> PetUtility::CopyCsvToPetItemList(
    const std::vector<std::shared_ptr<CsvPetItem>>& /*lst*/) {
  NOT_BUILT();
}

std::vector<std::shared_ptr<PetSoulConf>> PetUtility::CopyCsvToPetSoulList(
    const std::vector<std::shared_ptr<CsvPetSoul>>& /*lst*/) {
  NOT_BUILT();
}

}  // namespace QelPet

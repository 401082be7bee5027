/*
 * Describes BadgeData and FlagRewards, the latter as a Gof::ASubject.
 */
#include "alliance/FlagRewards.h"

namespace EWarData {

DESCRIBE(BadgeData) {}

DESCRIBE(FlagRewards, Gof::ASubject) {}

}  // namespace EWarData

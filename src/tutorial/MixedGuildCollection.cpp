/*
 * Registers the guide collection under its base, with no fields to describe.
 */
#include "tutorial/MixedGuildCollection.h"

namespace QelTut {

DESCRIBE(MixedGuildCollection, RecAchArrowRoot_GuildCollection) {}

}  // namespace QelTut

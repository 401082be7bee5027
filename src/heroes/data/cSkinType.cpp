/*
 * Registers the names of the skin row kinds for reflection.
 */
#include "heroes/data/cSkinType.h"

namespace QuvData {

DESCRIBE_ENUM(cSkinType) { MEMBERS(Soul, Skin, Book, Gift); }

}  // namespace QuvData

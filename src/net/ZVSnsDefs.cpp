/*
 * Describes two distinct types that share the name ZVSnsDefs.
 */
#include "net/ZVSnsDefs.h"

namespace Sns {

// Within Sns the plain name finds Sns::ZVSnsDefs, not the global type.
DESCRIBE(ZVSnsDefs) {}

}  // namespace Sns

DESCRIBE(ZVSnsDefs) {}

DESCRIBE_ENUM(ZVSnsDefs::ServerType) { MEMBERS(); }

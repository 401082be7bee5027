#include "pets/UIPetDefensePost.h"

namespace QelPet {

DESCRIBE(UIPetDefensePost, Component) {}

}  // namespace QelPet

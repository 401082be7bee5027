#include "pets/UIPetSkill.h"

namespace QelPet {

DESCRIBE(UIPetSkill, Component) {}

DESCRIBE(UICleavedSky, UIPetSkill) {}

DESCRIBE(UIForgetFog, UIPetSkill) {}

DESCRIBE(UITwinSnakeCure, UIPetSkill) {}

}  // namespace QelPet

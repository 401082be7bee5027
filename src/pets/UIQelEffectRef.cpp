#include "pets/UIQelEffectRef.h"

namespace QelPet {

DESCRIBE(UIQelEffectRef, Component) {}

DESCRIBE(UIQelEffectRef::EffectPosRef) {}

DESCRIBE(UIQelEffectRef::HittedRef) {}

DESCRIBE(UIQelEffectRef::SoundRef) {}

}  // namespace QelPet

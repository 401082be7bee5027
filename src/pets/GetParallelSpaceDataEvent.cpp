#include "pets/GetParallelSpaceDataEvent.h"

namespace QelPet {

DESCRIBE(GetParallelSpaceDataEvent, ZVSnsEvent) {}

DESCRIBE(GetParallelSpaceDataEvent::ServerData) {}

DESCRIBE(UnlockParallelSpaceDataEvent, ZVSnsEvent) {}

}  // namespace QelPet

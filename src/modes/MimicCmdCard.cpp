#include "modes/MimicCmdCard.h"

namespace MimicWar {

DESCRIBE(MimicCmdCard, ZVTools::ScrollItem) { PARTS(txtMsg); }

void MimicCmdCard::Init(const Value& /*dt*/, int /*idx*/) { NOT_BUILT(); }

}  // namespace MimicWar

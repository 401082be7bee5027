/*
 * Describes the family of instructions: each kind names BsInstruction as its base, and none lists
 * fields in its description.
 */
#include "net/BsInstruction.h"

namespace Sns {

DESCRIBE(BsInstruction) {}

DESCRIBE(AccelerateInstruction, BsInstruction) {}

DESCRIBE(BuildOrUpradeInstruction, BsInstruction) {}

DESCRIBE(CollectInstruction, BsInstruction) {}

DESCRIBE(ExchangeInstruction, BsInstruction) {}

DESCRIBE(ReloadInstruction, BsInstruction) {}

DESCRIBE(ResearchInstruction, BsInstruction) {}

DESCRIBE(SearchInstruction, BsInstruction) {}

DESCRIBE(TrainInstruction, BsInstruction) {}

}  // namespace Sns

/*
 * Names the members of each kind of log entry that go out as JSON, on top of those of
 * BsInstruction; can_append of TrainInstruction is not among them, as it only steers joining.
 */
#include "net/session/BsInstruction.h"

namespace Sns {

DESCRIBE(BsInstruction) { FIELDS(action, type, amount, ts, cat); }

DESCRIBE(BuildOrUpradeInstruction, BsInstruction) { FIELDS(bid, uid, blv); }

DESCRIBE(AccelerateInstruction, BsInstruction) { FIELDS(bid, aid, uid, blv, alv); }

DESCRIBE(TrainInstruction, BsInstruction) { FIELDS(bid, aid, blv, alv, uid, repeat); }

DESCRIBE(ResearchInstruction, BsInstruction) { FIELDS(bid, aid, uid, blv, alv); }

DESCRIBE(CollectInstruction, BsInstruction) { FIELDS(bid, uid, level); }

DESCRIBE(ReloadInstruction, BsInstruction) { FIELDS(bid, uid, level); }

// Cost, action and time from the base say it all.
DESCRIBE(SearchInstruction, BsInstruction) {}

DESCRIBE(ExchangeInstruction, BsInstruction) { FIELDS(gem, subAction, by, uid); }

}  // namespace Sns

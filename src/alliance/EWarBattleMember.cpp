/*
 * Describes the battle member payload: a code, the joined members and the state data.
 */
#include "alliance/EWarBattleMember.h"

namespace EWarData {

DESCRIBE(EWarBattleMember) { FIELDS(code, join_members, state_data); }

void EWarBattleMember::CloneProperties(const EWarBattleMember& /*newDt*/, bool /*isMe*/) {
  NOT_BUILT();
}

}  // namespace EWarData

/*
 * Copies fresh data into the member objects already held, matched by uid, so that pointers to them
 * stay valid; members found only in the new data are not added, and none are removed.
 */
#include "alliance/war/EWarBattleMember.h"

#include "game/QELUtility.h"

namespace EWarData {

DESCRIBE(EWarBattleMember) { FIELDS(code, join_members, state_data); }

void EWarBattleMember::CloneProperties(const EWarBattleMember& newDt, bool /*isMe*/) {
  for (const auto& fresh : newDt.join_members) {
    const auto held = std::ranges::find(join_members, fresh->uid, &EWarMemberData::uid);
    if (held == join_members.end()) continue;
    QELUtility::CloneSameProperties(**held, *fresh);
    (*held)->CopyCastleSoldiers(fresh->castle_soldiers);
    (*held)->NotifyChanged();
  }
}

}  // namespace EWarData

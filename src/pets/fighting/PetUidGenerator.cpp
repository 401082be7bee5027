/*
 * Numbers pets by side and kind, or gives a fixed older id when the replay's version is not "100".
 */
#include "pets/fighting/PetUidGenerator.h"

#include "battle_session/replay/ReplayManager.h"
#include "game/objects/QELObjectID.h"

namespace QelPet {

DESCRIBE(PetUidGenerator) {}

int PetUidGenerator::GetPetUid(bool friendly, int oid, bool bfollow) {
  const Ref<ReplayManager> replays = ReplayManager::instance();
  if (replays && replays->CurReplayVer() != "100") return GetLegacyUid(friendly, oid) + bfollow;
  const int given = ++(friendly ? mAtkUidDict : mDefUidDict)[oid];
  // 9999 is the last number of a kind; 10000 would be the base of the next.
  if (given >= cMaxInstNum) throw std::length_error(fmt::format("too many pets of kind {}", oid));
  // The first friendly pet of kind PID_Begin + 2 gets 2000000 + 20000 + 1 = 2020001.
  return (friendly ? Pet_UID_Atk_MIN : Pet_UID_Def_MIN) + (oid - PID_Begin) * cMaxInstNum + given;
}

void PetUidGenerator::Reset() {
  mAtkUidDict.clear();
  mDefUidDict.clear();
}

int PetUidGenerator::GetLegacyUid(bool friendly, int oid) const {
  // Steps of two leave the odd id for the follower.
  return (friendly ? Pet_Legacy_UID_Atk_MIN : Pet_Legacy_UID_Def_MIN) + 2 * (oid - PID_Begin);
}

}  // namespace QelPet

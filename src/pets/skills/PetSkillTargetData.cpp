/*
 * Finds a recorded target in the active scene by its uid and keeps the reference for later calls.
 */
#include "pets/skills/PetSkillTargetData.h"

#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace QelPet {

DESCRIBE(PetSkillTargetData) { FIELDS(uid, skRnd); }

Ref<QELObject> PetSkillTargetData::Tgt() {
  // An empty result is not kept as an answer, so the next call searches again.
  if (!mTgt) mTgt = QELCamera::ActiveScene()->GetObjectFromID(uid, false);
  return mTgt;
}

}  // namespace QelPet

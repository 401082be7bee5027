/*
 * Turns a stored target uid into a scene object on demand and remembers the result for later
 * calls.
 */
#include "pets/PetSkillTargetData.h"

#include "game/QELCamera.h"
#include "game/SceneManager.h"

namespace QelPet {

DESCRIBE(PetSkillTargetData) { FIELDS(uid, skRnd); }

// Searches the active scene only while mTgt is empty, then returns the remembered reference. Set
// uid before the first successful call: if uid 7 was found, changing it to 9 still yields the
// object for 7 as long as mTgt holds it. A failed search leaves mTgt empty, so the next call
// searches again. The camera and its active scene manager must exist by then.
Ref<QELObject> PetSkillTargetData::Tgt() {
  if (!mTgt) mTgt = QELCamera::instance()->activeSceneManager()->GetObjectFromID(uid, false);
  return mTgt;
}

}  // namespace QelPet

#include "pets/towers_and_posts/QelPetTower2.h"

#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace QelPet {

DESCRIBE(QelPetTower2, PetTowerBase) {}

// It looks around after every shot, and turns to whoever is the better target now.
bool QelPetTower2::AttackCompleteDelegate() {
  if (InRecordEventMode()) return false;
  const Ref<QELObject> aim = target();
  if (!aim) mNeedReseek = true;
  const bool lost = mNeedReseek;
  if (lost || !Reaches(*aim) || QELCamera::ActiveScene()->GetTarget(this) != aim) {
    MessageRouter::instance()->SendSetStateMessage(STATE_Seek, uID, uID, 0);
    mNeedReseek = false;
  }
  return lost;
}

}  // namespace QelPet

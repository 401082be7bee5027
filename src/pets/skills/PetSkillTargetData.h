// One target of one use of a skill, as replays keep it.
#pragma once
#include "game/objects/QELObject.h"

namespace QelPet {

struct PetSkillTargetData {
  int uid = 0;
  int skRnd = 0;  // the dice, 0 to 99

  Ref<QELObject> Tgt();
  void SetTarget(QELObject* target) { mTgt = target; }

 private:
  Ref<QELObject> mTgt;
  DESCRIBED(PetSkillTargetData)
};

}  // namespace QelPet

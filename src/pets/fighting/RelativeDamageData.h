// So much less one kind of object hurts another.
#pragma once

enum QELObjectID : int;

namespace QelPet {

struct RelativeDamageData {
  QELObjectID relativeAttack = QELObjectID(-1);
  QELObjectID relativeTarget = QELObjectID(-1);
  int damageReduce = 0;
  DESCRIBED(RelativeDamageData)
};

}  // namespace QelPet

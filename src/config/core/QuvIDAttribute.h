// Marks of a manager's fields that hold the one record of an object or of a hero's skill. The rows
// of the table find their record by this id:
//
//   MARK(townCenter, QuvIDAttribute{BID_TownCenter});
#pragma once

#include "battle/magic/QELSkillID.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

struct QuvIDAttribute {
  QELObjectID Uid = ID_None;
};

struct QuvSkillIDAttribute {
  QELSkillID SKID = QELSkillID::Whirlwind;
};

}  // namespace Conf

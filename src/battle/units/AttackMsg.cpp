/*
 * Names the fields of the battlefield messages and fills or clears the extra arguments of a hit.
 */
#include "battle/units/AttackMsg.h"

#include "pet_modes/battle/RAtkSk.h"

DESCRIBE(AttackMsg, QELMessage) {
  FIELDS(damage, antiArmor, isSeckill, isRealDamage, atkType, buff_id);
}

void AttackMsg::ClearArgs() {
  isRealDamage = false;
  atkType = 0;
  buff_id.clear();
}

void AttackMsg::SetArgs(QelPet::RAtkSk eatktp, const std::string& sid) {
  SetArgs(static_cast<int>(eatktp), sid);
}

// Clears first, so isRealDamage has to be set after this call or it is lost.
void AttackMsg::SetArgs(int atktp, const std::string& sid) {
  ClearArgs();
  atkType = atktp;
  buff_id = sid;
}

DESCRIBE(ShockBackMsg, QELMessage) { FIELDS(shockCenter); }

DESCRIBE(SetStateMsg, QELMessage) { FIELDS(stateID); }

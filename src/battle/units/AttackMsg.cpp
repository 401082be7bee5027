#include "battle/units/AttackMsg.h"

DESCRIBE(AttackMsg, QELMessage) {
  FIELDS(damage, antiArmor, isSeckill, isRealDamage, atkType, buff_id);
}

void AttackMsg::ClearArgs() { NOT_BUILT(); }

void AttackMsg::SetArgs(QelPet::RAtkSk /*eatktp*/, const std::string& /*sid*/) { NOT_BUILT(); }

void AttackMsg::SetArgs(int /*atktp*/, const std::string& /*sid*/) { NOT_BUILT(); }

DESCRIBE(ShockBackMsg, QELMessage) { FIELDS(shockCenter); }

DESCRIBE(SetStateMsg, QELMessage) { FIELDS(stateID); }

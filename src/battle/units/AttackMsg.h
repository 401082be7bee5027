// What objects on the battlefield do to each other: hits, knock-backs and changes of state. The
// message router makes, delivers and reuses these.
#pragma once

#include "game/objects/QELMessage.h"

namespace QelPet {
enum class RAtkSk : int;
}

struct AttackMsg : QELMessage {
  int damage = 0;  // below 1: it heals
  int antiArmor = 0;
  bool isSeckill = false;     // kills at once
  bool isRealDamage = false;  // armour does not count
  int atkType = 0;            // a QelPet::RAtkSk
  std::string buff_id;

  AttackMsg() { messageID = MSG_Attack; }
  void ClearArgs() override;
  void SetArgs(QelPet::RAtkSk eatktp, const std::string& sid);
  void SetArgs(int atktp, const std::string& sid);
  DESCRIBED(AttackMsg)
};

struct ShockBackMsg : QELMessage {
  Vec3 shockCenter;

  ShockBackMsg() { messageID = MSG_ShockBack; }
  DESCRIBED(ShockBackMsg)
};

struct SetStateMsg : QELMessage {
  QELStateID stateID = STATE_Gobal;

  SetStateMsg() { messageID = MSG_RESERVED_SetState; }
  DESCRIBED(SetStateMsg)
};

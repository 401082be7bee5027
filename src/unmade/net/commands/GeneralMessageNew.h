// The messages of an alliance with the sender's experience a second time. No server sends them.
#pragma once

#include "net/commands/GeneralMessage.h"

namespace protocol::s2c {

struct GeneralMessageNew : GeneralMessage {
  int z_player_exp = 0;
  DESCRIBED(GeneralMessageNew)
};

struct Scmd11150New : Scmd11150 {
  int z_player_exp = 0;
  DESCRIBED(Scmd11150New)
};

struct Scmd11151New : Scmd11151 {
  int z_player_exp = 0;
  DESCRIBED(Scmd11151New)
};

struct Scmd11152New : Scmd11152 {
  int z_player_exp = 0;
  DESCRIBED(Scmd11152New)
};

struct Scmd11153New : Scmd11153 {
  int z_player_exp = 0;
  DESCRIBED(Scmd11153New)
};

}  // namespace protocol::s2c

// Goods that can be bought once, or once in a while. After the login these rows are the player's
// own record of them.
#pragma once

#include "game/objects/QELObjectID.h"

namespace Conf {

struct QELItemConf {
  QELObjectID objectID = IID_DIAMOND_DAILY;
  int lastBuyTime = 0;   // by the server's clock, in seconds; 0 is never
  int coolDownTime = 0;  // in seconds
  int isDirty = -1;      // above 0 the purchase must still be reported
  DESCRIBED(QELItemConf)
};

}  // namespace Conf

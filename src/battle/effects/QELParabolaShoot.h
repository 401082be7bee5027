#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class QELParabolaShoot : public Component {
 public:
  DESCRIBED(QELParabolaShoot)
};

}  // namespace QuvUI

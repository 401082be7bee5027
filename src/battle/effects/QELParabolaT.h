/*
 * Declares two component kinds, one derived from the other, each with its description.
 */
#pragma once

#include "engine/object/Component.h"

namespace QuvUI {

class QELParabolaT : public Component {
 public:
  DESCRIBED(QELParabolaT)
};

class QelTitanShoot : public QELParabolaT {
 public:
  DESCRIBED(QelTitanShoot)
};

}  // namespace QuvUI

/*
 * One component without members of its own, and a small family of empty structs under ZVOrvimAtt,
 * whose virtual destructor makes them polymorphic.
 */
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ZVAutoSetProperties : public Component {
 public:
  DESCRIBED(ZVAutoSetProperties)
};

struct ZVOrvimAtt {
  virtual ~ZVOrvimAtt() = default;
  DESCRIBED(ZVOrvimAtt)
};

struct ZVOrvimAutoProperties : ZVOrvimAtt {
  DESCRIBED(ZVOrvimAutoProperties)
};

struct ZVOrvimButton : ZVOrvimAtt {
  DESCRIBED(ZVOrvimButton)
};

}  // namespace ZVTools

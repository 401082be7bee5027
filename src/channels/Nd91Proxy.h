/*
 * Declares a component type that scopes an integer-backed status enum and a described record.
 */
#pragma once

#include "engine/object/Component.h"

class Nd91Proxy : public Component {
 public:
  enum class Order_Status : int {};
  struct NdBuyInfo {
    DESCRIBED(NdBuyInfo)
  };
  DESCRIBED(Nd91Proxy)
};

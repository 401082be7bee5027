#pragma once

#include "engine/object/Component.h"

class AFortune : public Component {
 public:
  enum class FStatus : int {};
  DESCRIBED(AFortune)
};

#pragma once

#include "engine/object/Component.h"

enum class ServerPlatform : int {};

class ConvertNpcHeroPos : public Component {
 public:
  DESCRIBED(ConvertNpcHeroPos)
};

#pragma once

#include "engine/object/Component.h"

namespace QuvLua {

class BuiltInAtlasHelper : public Component {
 public:
  DESCRIBED(BuiltInAtlasHelper)
};

}  // namespace QuvLua

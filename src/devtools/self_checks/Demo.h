#pragma once

#include "engine/object/Component.h"
#include "engine/store/DataAsset.h"

namespace QuvLua {

struct DebugConfAssets : DataAsset {
  DESCRIBED(DebugConfAssets)
};

class Demo : public Component {
 public:
  DESCRIBED(Demo)
};

}  // namespace QuvLua

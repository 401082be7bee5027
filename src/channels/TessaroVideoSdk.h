#pragma once

#include "engine/object/Component.h"

namespace Tessaro {

class TessaroVideoSdk : public Component {
 public:
  DESCRIBED(TessaroVideoSdk)
};

}  // namespace Tessaro

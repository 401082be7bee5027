#pragma once

#include "engine/object/Component.h"

class YijieSdkBase : public Component {
 public:
  DESCRIBED(YijieSdkBase)
};

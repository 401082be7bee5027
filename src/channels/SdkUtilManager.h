#pragma once

#include "engine/object/Component.h"

class SdkUtilManager : public Component {
 public:
  enum class SdkSk : int {};
  struct NdBuyInfo {
    DESCRIBED(NdBuyInfo)
  };
  DESCRIBED(SdkUtilManager)
};

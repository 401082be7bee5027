#pragma once

#include "engine/object/Component.h"

class UIGlobalMsgGrid : public Component {
 public:
  DESCRIBED(UIGlobalMsgGrid)
};

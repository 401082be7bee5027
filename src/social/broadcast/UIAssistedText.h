#pragma once

#include "engine/object/Component.h"
#include "social/broadcast/AUiPop.h"

enum class MsgType : int {};

struct MsgConfig {
  DESCRIBED(MsgConfig)
};

class UIAssistedText : public AUiPop {
 public:
  DESCRIBED(UIAssistedText)
};

class UIMarqueeCreator : public Component {
 public:
  DESCRIBED(UIMarqueeCreator)
};

#pragma once

#include "engine/object/Component.h"

enum class NewChatInfoPop_SelectType : int;

enum class NewChatInfoPop_SelectType : int {};

class NewChatInfoPop : public Component {
 public:
  using SelectType = NewChatInfoPop_SelectType;
  DESCRIBED(NewChatInfoPop)
};

#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

class NewChatMessage : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(NewChatMessage)
};

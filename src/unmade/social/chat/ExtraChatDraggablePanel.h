// The panels of the chat's three channels.
#pragma once

#include "engine/object/Component.h"

class ScrollPanel;

class ExtraChatDraggablePanel : public Component {
 public:
  Ref<ScrollPanel> GuildPanel, WorldPanel, RecruitPanel;
  DESCRIBED(ExtraChatDraggablePanel)
};

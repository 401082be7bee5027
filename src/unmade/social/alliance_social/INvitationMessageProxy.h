// Tells the panel of invitations when the code in its field changes.
#pragma once

#include "engine/object/Component.h"

class Node;

class INvitationMessageProxy : public Component {
 public:
  Ref<Node> panel;

  void OnInputChanged();
  DESCRIBED(INvitationMessageProxy)
};

#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class INvitationMessageProxy : public Component {
 public:
  DESCRIBED(INvitationMessageProxy)
};

class InvitationPanel : public QuvUIBase {
 public:
  DESCRIBED(InvitationPanel)
};

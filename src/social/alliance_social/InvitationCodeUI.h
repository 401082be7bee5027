#pragma once

#include "ui/QuvUIBase.h"

class InvitationCodeUI : public QuvUIBase {
 public:
  DESCRIBED(InvitationCodeUI)
};

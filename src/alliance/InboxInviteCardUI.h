/*
 * Declares the invitation card as a kind of InboxCardUI.
 */
#pragma once

#include "alliance/InboxCardUI.h"

class InboxInviteCardUI : public InboxCardUI {
 public:
  DESCRIBED(InboxInviteCardUI)
};

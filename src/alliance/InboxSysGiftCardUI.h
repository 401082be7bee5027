/*
 * Declares the system gift card as a kind of InboxCardUI.
 */
#pragma once

#include "alliance/InboxCardUI.h"

class InboxSysGiftCardUI : public InboxCardUI {
 public:
  DESCRIBED(InboxSysGiftCardUI)
};

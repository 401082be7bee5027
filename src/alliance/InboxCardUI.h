/*
 * Declares the common base for inbox cards, itself a scroll item.
 */
#pragma once

#include "ui/ScrollItem.h"

class InboxCardUI : public ZVTools::ScrollItem {
 public:
  DESCRIBED(InboxCardUI)
};

// The base of the cards in the lists of mails, battles and achievements.
#pragma once

#include "ui/lists/ScrollItem.h"

struct QELMailData;

class InboxCardUI : public ZVTools::ScrollItem {
 public:
  float Height() const { return height; }

 protected:
  std::shared_ptr<QELMailData> mMailData;
  float height = 0;  // set when the card is filled
  DESCRIBED(InboxCardUI)
};

/*
 * Replaces the label's text about once a second with what the ban list returns for it.
 */
#include "unmade/ui/controls/VerifyInputText2.h"

#include "config/shop/BanConfManager.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"

DESCRIBE(VerifyInputText2, Component) {}

void VerifyInputText2::onStart() { txtInput = get<Label>(); }

void VerifyInputText2::onFrame() {
  timeCount += Clock::stepTime();
  if (timeCount < 1) return;
  // Subtracting keeps the remainder, so 1.02 leaves 0.02 for the next round.
  timeCount -= 1;
  txtInput->text(Conf::BanConfManager::Instance()->GetBanStringEx(txtInput->text(), false));
}

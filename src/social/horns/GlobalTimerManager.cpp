/*
 * Runs the countdowns that block the four horn buttons after use. The Delay methods go through
 * Begin, which stores the time and blocks the button; onFrame lets Count lower each time and
 * release the button at zero. The component disables itself when no time is left, and Begin
 * enables it again. Ask and Invite also depend on the horns in stock and on which of the two is
 * hidden.
 */
#include "social/horns/GlobalTimerManager.h"

#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "social/horns/SendHornManager.h"

DESCRIBE(GlobalTimerManager, Component) {
  PARTS(Btn_AskHorn, Btn_InviteHorn, Btn_ProvokePersonHorn, Btn_ProvokeGuildHorn, BG_AskHorn,
        BG_InviteHorn, BG_ProvokePersonHorn, BG_ProvokeGuildHorn, L_AskHorn, L_InviteHorn,
        L_ProvokePersonHorn, L_ProvokeGuildHorn, Delay_AskHorn, Delay_InviteHorn,
        Delay_ProvokePersonHorn, Delay_ProvokeGuildHorn);
}

// Logs and returns null while no object with this component has woken.
Ref<GlobalTimerManager> GlobalTimerManager::instance() {
  if (!*live<GlobalTimerManager>) {
    ZVTools::ZVGdb::L("GlobalTimerManager is singleton, please add the script to a gameobject.");
  }
  return *live<GlobalTimerManager>;
}

void GlobalTimerManager::onWake() {
  // A second one is reported, but still takes the place of the first.
  if (*live<GlobalTimerManager>) {
    Log::error("GlobalTimerManager is singleton, please add the script only once!");
  }
  *live<GlobalTimerManager> = this;
}

void GlobalTimerManager::onStart() {
  enabled(!Conf::GameSettingsConfManager::Instance()->HasToggle("HideHorn"));
}

// Turns off the touch area and greys the plate; a missing button, collider or plate is skipped.
void GlobalTimerManager::Block(const Horn& horn, bool blocked) {
  if (auto* const touch = horn.button ? horn.button->get<BoxCollider>() : nullptr) {
    touch->enabled(!blocked);
  }
  if (horn.plate) horn.plate->grey = blocked ? 1 : 0;
}

void GlobalTimerManager::Begin(const Horn& horn, float seconds) {
  horn.delay = seconds;
  // onFrame may have switched the component off, and the countdown needs it running.
  enabled(true);
  Block(horn, true);
  if (horn.left) horn.left->node().active(true);
}

void GlobalTimerManager::Count(const Horn& horn, bool applies, bool has) {
  if (horn.delay < 0) return;
  // Cut off at exactly 0, which the comparisons with 0 here and in onFrame rely on.
  horn.delay = std::max(horn.delay - Clock::frameTime(), 0.0f);
  if (horn.delay == 0) {
    if (horn.left) horn.left->node().active(false);
    // With no horn left the button stays blocked after the wait. A hidden button is not touched,
    // so the end of its countdown cannot bring it back.
    if (applies) Block(horn, !has);
  }
  // Rounded up, so 2.3 seconds show as 3 and the label does not reach 0 early.
  if (horn.left) horn.left->text(std::to_string(static_cast<int>(std::ceil(horn.delay))));
}

void GlobalTimerManager::onFrame() {
  const SendHornManager* const horns = SendHornManager::instance();
  // Without a horn manager the stock counts as empty.
  Count(Ask(), !isHideAskBtn, horns && horns->AskHornNumber() >= 1);
  Count(Invite(), !isHideInviteBtn, horns && horns->InviteHornNumber() >= 1);
  // Provoking horns are released without a look at the stock.
  Count(ProvokePerson(), true, true);
  Count(ProvokeGuild(), true, true);
  const bool counts = Delay_AskHorn != 0 || Delay_InviteHorn != 0 || Delay_ProvokePersonHorn != 0 ||
                      Delay_ProvokeGuildHorn != 0;
  if (!counts) enabled(false);
}

void GlobalTimerManager::AskHornDelay(float seconds) { Begin(Ask(), seconds); }

void GlobalTimerManager::InviteHornDelay(float seconds) { Begin(Invite(), seconds); }

void GlobalTimerManager::ProvokePersonHornDelay(float seconds) { Begin(ProvokePerson(), seconds); }

void GlobalTimerManager::ProvokeGuildHornDelay(float seconds) { Begin(ProvokeGuild(), seconds); }

// Ask and Invite exclude each other: hiding one frees the other. Hidden here means blocked and
// grey, not removed from the screen.
void GlobalTimerManager::HideAskBtn() {
  isHideAskBtn = true;
  isHideInviteBtn = false;
  Block(Ask(), true);
  Block(Invite(), false);
}

void GlobalTimerManager::HideInviteBtn() {
  isHideAskBtn = false;
  // The flag keeps Count from releasing the button when its delay ends.
  isHideInviteBtn = true;
  Block(Ask(), false);
  Block(Invite(), true);
}

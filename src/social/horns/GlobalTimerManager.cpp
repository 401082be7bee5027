#include "social/horns/GlobalTimerManager.h"

DESCRIBE(GlobalTimerManager, Component) {
  PARTS(Btn_AskHorn, Btn_InviteHorn, Btn_ProvokePersonHorn, Btn_ProvokeGuildHorn, BG_AskHorn,
        BG_InviteHorn, BG_ProvokePersonHorn, BG_ProvokeGuildHorn, L_AskHorn, L_InviteHorn,
        L_ProvokePersonHorn, L_ProvokeGuildHorn, Delay_AskHorn, Delay_InviteHorn,
        Delay_ProvokePersonHorn, Delay_ProvokeGuildHorn);
}

Ref<GlobalTimerManager> GlobalTimerManager::instance() { NOT_BUILT(); }

void GlobalTimerManager::onWake() { NOT_BUILT(); }

void GlobalTimerManager::onFrame() { NOT_BUILT(); }

void GlobalTimerManager::AskHornDelay(float /*seconds*/) { NOT_BUILT(); }

void GlobalTimerManager::InviteHornDelay(float /*seconds*/) { NOT_BUILT(); }

void GlobalTimerManager::ProvokePersonHornDelay(float /*seconds*/) { NOT_BUILT(); }

void GlobalTimerManager::ProvokeGuildHornDelay(float /*seconds*/) { NOT_BUILT(); }

void GlobalTimerManager::HideAskBtn() { NOT_BUILT(); }

void GlobalTimerManager::HideInviteBtn() { NOT_BUILT(); }

// The four horn buttons of the chat and the seconds until each works again.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;

class GlobalTimerManager : public Component {
 public:
  Ref<Node> Btn_AskHorn, Btn_InviteHorn, Btn_ProvokePersonHorn, Btn_ProvokeGuildHorn;
  Ref<Image> BG_AskHorn, BG_InviteHorn, BG_ProvokePersonHorn, BG_ProvokeGuildHorn;
  Ref<Label> L_AskHorn, L_InviteHorn, L_ProvokePersonHorn, L_ProvokeGuildHorn;
  float Delay_AskHorn = 0, Delay_InviteHorn = 0, Delay_ProvokePersonHorn = 0;
  float Delay_ProvokeGuildHorn = 0;

  static Ref<GlobalTimerManager> instance();
  void onWake() override;
  void onFrame() override;
  float AskHornDelay() const { return Delay_AskHorn; }
  void AskHornDelay(float seconds);
  float InviteHornDelay() const { return Delay_InviteHorn; }
  void InviteHornDelay(float seconds);
  float ProvokePersonHornDelay() const { return Delay_ProvokePersonHorn; }
  void ProvokePersonHornDelay(float seconds);
  float ProvokeGuildHornDelay() const { return Delay_ProvokeGuildHorn; }
  void ProvokeGuildHornDelay(float seconds);
  void HideAskBtn();
  void HideInviteBtn();

 private:
  bool isHideAskBtn = false, isHideInviteBtn = false;
  DESCRIBED(GlobalTimerManager)
};

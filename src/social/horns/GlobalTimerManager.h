// The four horn buttons of the chat and the seconds until each works again.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;

// One manager serves all four buttons: each keeps a plate, a label and a delay in seconds, 0 to
// begin with. SendHornManager sets the delays when a reply names a spent horn.
class GlobalTimerManager : public Component {
 public:
  Ref<Node> Btn_AskHorn, Btn_InviteHorn, Btn_ProvokePersonHorn, Btn_ProvokeGuildHorn;
  Ref<Image> BG_AskHorn, BG_InviteHorn, BG_ProvokePersonHorn, BG_ProvokeGuildHorn;
  Ref<Label> L_AskHorn, L_InviteHorn, L_ProvokePersonHorn, L_ProvokeGuildHorn;
  float Delay_AskHorn = 0, Delay_InviteHorn = 0, Delay_ProvokePersonHorn = 0;
  float Delay_ProvokeGuildHorn = 0;

  static Ref<GlobalTimerManager> instance();
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  float AskHornDelay() const { return Delay_AskHorn; }
  void AskHornDelay(float seconds);
  float InviteHornDelay() const { return Delay_InviteHorn; }
  void InviteHornDelay(float seconds);
  float ProvokePersonHornDelay() const { return Delay_ProvokePersonHorn; }
  // One spent provoke horn starts this delay and the guild one together, since both buttons use
  // the same item.
  void ProvokePersonHornDelay(float seconds);
  float ProvokeGuildHornDelay() const { return Delay_ProvokeGuildHorn; }
  void ProvokeGuildHornDelay(float seconds);
  void HideAskBtn();
  void HideInviteBtn();

 private:
  // Bundles the fields of one button so that Block, Begin and Count are written once for all four.
  // Its members are references into the manager: a change to delay changes the manager's own
  // field, and a Horn must not outlive the manager.
  struct Horn {
    float& delay;
    const Ref<Node>& button;
    const Ref<Image>& plate;
    const Ref<Label>& left;
  };
  Horn Ask() { return {Delay_AskHorn, Btn_AskHorn, BG_AskHorn, L_AskHorn}; }
  Horn Invite() { return {Delay_InviteHorn, Btn_InviteHorn, BG_InviteHorn, L_InviteHorn}; }
  Horn ProvokePerson() {
    return {Delay_ProvokePersonHorn, Btn_ProvokePersonHorn, BG_ProvokePersonHorn,
            L_ProvokePersonHorn};
  }
  Horn ProvokeGuild() {
    return {Delay_ProvokeGuildHorn, Btn_ProvokeGuildHorn, BG_ProvokeGuildHorn, L_ProvokeGuildHorn};
  }
  // Static, so it can reach a button only through the Horn it is given.
  static void Block(const Horn& horn, bool blocked);
  void Begin(const Horn& horn, float seconds);
  void Count(const Horn& horn, bool applies, bool has);

  bool isHideAskBtn = false, isHideInviteBtn = false;
  DESCRIBED(GlobalTimerManager)
};

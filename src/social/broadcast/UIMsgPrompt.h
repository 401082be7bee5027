// Small questions of the broadcast bar, and the menu for a broadcast's sender.
#pragma once

#include "social/broadcast/AUiPop.h"

class Button;
class Label;
class MsgGlobal;

enum class Prompt_Type : int { None = 0, Blocked = 1, Buy = 2 };

class UIInteractedSettings : public AUiPop {
 public:
  Ref<Button> btnInvitePlayer, btnVisiteEmpire;

  static Ref<UIInteractedSettings> Instance();
  void onWake() override;
  void close() override;
  bool adjustPositon(MsgGlobal* widget);  // true: it was open for it

 private:
  Ref<MsgGlobal> mSelMsg;
  DESCRIBED(UIInteractedSettings)
};

class UIMsgPrompt : public AUiPop {
 public:
  Ref<Label> txtPrompt, txtAction;

  static Ref<UIMsgPrompt> Instance();
  void onWake() override;
  void openBlockedPrompt(const std::string& name);
  void openPurchasePrompt(const Action& callback);
  void onConfirmClick();
  void closeMsgPrompt();

 private:
  Prompt_Type mType = Prompt_Type::None;
  Action evtConfirmClick;
  DESCRIBED(UIMsgPrompt)
};

// Takes another name.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class PopTipPanel;
class TextInput;

class ChangeNamePanel : public NewEventDispatcher {
 public:
  Ref<TextInput> TxtInput;
  // Called after the backend accepted a name and the player's data was updated; a refusal doesn't
  // call it.
  Action evtRenamed;

  void AutoSetDefaultName();
  void OnRndNameClick();
  void OnClickOK();
  void SendNewName2Server(const std::string& name);
  void OnClickOKOld();  // asks about the price first
  void sendChangeName();
  void closePop();
  void Clear();
  void OnClickCancel();
  std::string ChangedName() const;

 private:
  // Set while the price question is open; closePop() empties it.
  Ref<PopTipPanel> pop;
  DESCRIBED(ChangeNamePanel)
};

// Asks a new player by whose code he came.
#pragma once

#include "ui/windows/QuvUIBase.h"

class TextInput;

class InvitationCodeUI : public QuvUIBase {
 public:
  Ref<TextInput> m_InputBox;

  void onStart() override;
  void Init();
  void OnOKClick();
  void OnSubmit(const std::string& text);
  void OnCancelClick();
  void CloseDialog();

 private:
  bool IsQuestion() const override { return true; }
  DESCRIBED(InvitationCodeUI)
};

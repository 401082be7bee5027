// The one dialog that all screens use: a message with OK and perhaps Cancel, or a line to type.
// While a message is shown further ones are dropped, unless they are forced: those are added to it.
#pragma once

#include "ui/windows/QuvUIBase.h"

class Label;
class Node;

class DialogUI : public QuvUIBase {
 public:
  using deResult = Delegate<void(bool ok)>;
  using deSubmit = Delegate<bool(const std::string& text)>;  // false keeps the dialog open
  using Caption = std::optional<std::string>;                // none is the usual one

  Ref<Label> m_Title, m_Message, m_OK, m_Cancel;
  Ref<Node> m_CancelButton;
  Ref<Node> m_InputBox;
  Ref<Node> btnRnd;  // makes up a name

  // One button.
  void InitSimple(const std::string& message, const Caption& title = {}, const Caption& ok = {});
  void InitSimple(const deResult& handler, const std::string& message, const Caption& title = {},
                  const Caption& ok = {});
  // Two buttons; without a cancel caption only one.
  void InitComplex(const deResult& handler, const std::string& message, const Caption& title = {},
                   const Caption& ok = {});
  void InitComplex(const deResult& handler, const std::string& message, const std::string& title,
                   const std::string& ok, const std::optional<std::string>& cancel, bool bForce);
  void InitInput(const deSubmit& handler, const Caption& title = {},
                 const std::string& defaultText = "");
  void InitInput(const deSubmit& handler, const std::string& title, const std::string& defaultText,
                 const std::string& ok, const std::optional<std::string>& cancel, bool focus);
  void CloseDialog();                      // tells nobody
  void Withdraw(const deResult& handler);  // if it still asks for him
  void SetRandomName(bool brnd);

  void OnOKClick();
  void OnCancelClick();
  void OnSubmit(const std::string& text);
  void OnRndNameClick();

  void onWake() override;
  void Close(bool immediately) override;

 private:
  bool IsQuestion() const override { return true; }
  void ShowButtons(const std::string& title, const std::string& ok,
                   const std::optional<std::string>& cancel);
  void ShowRandomButton();
  void Answer(bool ok);

  deResult mResultHandler;
  deSubmit mSubmitHandler;
  bool mIsDlgOpen = false;  // with a message
  bool mRndName = false;
  DESCRIBED(DialogUI)
};

// A dialog with any number of buttons and perhaps a check box. It tells the caption that was
// chosen, or none when it was closed without a choice.
#pragma once

#include "engine/object/Component.h"
#include "ui/windows/QuvUIBase.h"

class CheckBox;
class Label;
class Node;
class UICenterGrid;

class DialogButton : public Component {
 public:
  Ref<Label> txtResult;
  Delegate<void(DialogButton* button)> evtButtonClick;

  const std::string& Result() const { return mTxt; }
  void Result(const std::string& caption);
  void OnClick();

 private:
  std::string mTxt;
  DESCRIBED(DialogButton)
};

class CustomDialogUI : public QuvUIBase {
 public:
  using ResultDlg = Delegate<void(const std::optional<std::string>& caption)>;
  using ChoiceDlg = Delegate<void(int button)>;  // from 0; -1 when it was closed without a choice
  using CheckDlg = Delegate<void(bool on)>;

  Ref<Label> m_Title, m_Message;
  Ref<Node> rootUI;
  Ref<UICenterGrid> rootButtons;
  Ref<DialogButton> prefabBtn;
  Ref<CheckBox> ckDialog;
  Ref<Label> txtCk;
  Ref<Node> sprOldBox, sprNewBox;

  static CustomDialogUI* sInstance();  // none when there is none

  // What is bought or lost goes by the button: captions may be the same in some language.
  void Choose(const ChoiceDlg& chosen, const std::string& title, const std::string& message,
              const std::vector<std::string>& captions, bool closeOthers = true);
  void AskYes(const std::string& message, const Action& yes);  // or no; leaves the others open
  void InitComplex(const ResultDlg& resultHandler, const std::string& title,
                   const std::string& message, const std::vector<std::string>& btnTxts);
  // Leaves the other screens open.
  void InitComplexOverlap(const ResultDlg& resultHandler, const std::string& title,
                          const std::string& message, const std::vector<std::string>& btnTxts);
  void InitSimple(const std::string& title, const std::string& message);
  void SetCheckBox(const CheckDlg& ckHandler, bool cked, const std::string& ckDesc);
  void SetBox(bool bNew);
  void CloseDialog();
  void OnButtonClick(DialogButton* button);

  void onWake() override;
  void onStart() override;

 private:
  bool IsQuestion() const override { return true; }
  void Show(const ResultDlg& resultHandler, const std::string& title, const std::string& message,
            const std::vector<std::string>& btnTxts);
  void Tell(const DialogButton* chosen);

  CheckDlg mCkHandler;
  std::vector<Ref<DialogButton>> mButtons;
  ResultDlg mResultHandler;
  ChoiceDlg mChoiceHandler;
  DESCRIBED(CustomDialogUI)
};

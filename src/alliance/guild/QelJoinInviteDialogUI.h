// The small dialog that invites the player to an alliance. It does not open once the player has
// asked it not to.
#pragma once

#include "ui/dialogs/ICustomDialog.h"

class Node;
namespace protocol::s2c {
struct Scmd30010_UnionInviteNotifyMessage;
}

namespace QelTut {

// A button below the dialog's root: where it is, and its caption.
struct QelJoinInviteDialogUI_cBtnConf {
  std::string path, bVal;
  DESCRIBED(QelJoinInviteDialogUI_cBtnConf)
};

class QelJoinInviteDialogUI : public QuvUI::ICustomDialog {
 public:
  using cBtnConf = QelJoinInviteDialogUI_cBtnConf;
  using ClickDlg = Delegate<void(int button)>;  // its place among those that were set

  static constexpr const char* cResName = "Dialogs/QelJoinInviteDialogUI";

  static QelJoinInviteDialogUI& Instance();
  static void CloseIfOpen();

  void Init(Node* root) override;
  void Open() override;
  void Close() override;
  void SetCheckOnce();
  void SetButtons(const std::vector<cBtnConf>& configs, const ClickDlg& callback);
  void OnButtonClick(Node* go);
  void SetUnionFlag(int flag);
  void SetMessage(const std::string& text);
  void SetUnionDesc(const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& msg);
  void SetUnionDesc(int flag, const std::string& op_name, const std::string& union_name,
                    int op_exp);
  void SetupUIs();
  void OnOnceStateChanged(bool state) { mOnce = state; }

 private:
  struct BtnRef {
    int index = 0;
    Ref<Node> go;
  };

  std::vector<BtnRef> mBtns;
  ClickDlg mClickDlg;
  bool mOnce = false;  // no further openings in this run
  DESCRIBED(QelJoinInviteDialogUI)
};

}  // namespace QelTut

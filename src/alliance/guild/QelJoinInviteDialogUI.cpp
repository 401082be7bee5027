/*
 * Fills and shows one shared invitation dialog, loaded from its template on first need and then
 * reused. A caller takes it from Instance(), sets the buttons, the alliance's details and perhaps
 * a message, and then calls Open(). A click is looked up in mBtns, passed to the callback as the
 * button's index, and closes the dialog. The tick box sets mOnce, which makes later calls of
 * Open() do nothing.
 */
#include "alliance/guild/QelJoinInviteDialogUI.h"

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelTut {

DESCRIBE(QelJoinInviteDialogUI::cBtnConf) { FIELDS(path, bVal); }

DESCRIBE(QelJoinInviteDialogUI, QuvUI::ICustomDialog) {}

static Static<QelJoinInviteDialogUI> dialog;

// Goes to the static object and not through Instance(), so that closing does not load the
// template.
void QelJoinInviteDialogUI::CloseIfOpen() { dialog->Close(); }

QelJoinInviteDialogUI& QelJoinInviteDialogUI::Instance() {
  if (!dialog->mRoot) {
    Node* const root = Node::instantiate(Resources::load<Node>(cResName));
    // Hidden at once, so that the template does not show before it is filled and opened.
    root->active(false);
    dialog->Init(root);
  }
  return *dialog;
}

void QelJoinInviteDialogUI::Init(Node* root) {
  // The base must take the root first: SetCheckOnce() looks for the box under mRoot.
  ICustomDialog::Init(root);
  SetCheckOnce();
}

void QelJoinInviteDialogUI::SetCheckOnce() {
  auto* const once = mRoot ? mRoot->find<CheckBox>("Panel/CkOnce") : nullptr;
  if (once) once->changed += {this, &QelJoinInviteDialogUI::OnOnceStateChanged};
}

void QelJoinInviteDialogUI::Open() {
  if (!mOnce) ICustomDialog::Open();
}

void QelJoinInviteDialogUI::Close() {
  ICustomDialog::Close();
  // The callback goes with the dialog; SetButtons() has to set it again before the next opening.
  mClickDlg = nullptr;
}

void QelJoinInviteDialogUI::SetButtons(const std::vector<cBtnConf>& configs,
                                       const ClickDlg& callback) {
  mClickDlg = callback;
  mBtns.clear();
  for (std::size_t i = 0; mRoot && i < configs.size(); ++i) {
    Node* const button = mRoot->find(configs[i].path);
    if (!button) continue;
    ClickListener::of(*button).click = {this, &QelJoinInviteDialogUI::OnButtonClick};
    if (!configs[i].bVal.empty()) {
      QuvUIUtility::AutoSetLabel(button, "lblName", configs[i].bVal);
    }
    // The index is the place in configs, even if an earlier button was not found: with btnClose
    // missing, btnYes at place 1 still reports 1.
    mBtns.push_back({static_cast<int>(i), button});
  }
}

void QelJoinInviteDialogUI::OnButtonClick(Node* go) {
  const auto tapped = std::ranges::find_if(mBtns, [&](const BtnRef& ref) { return ref.go == go; });
  // The callback must run before Close(), which clears it.
  if (tapped != mBtns.end()) mClickDlg(tapped->index);
  Close();
}

void QelJoinInviteDialogUI::SetUnionFlag(int flag) {
  QuvUIUtility::AutoSetSprite(mRoot.get(), "Panel/iconFlag",
                              QuvUIUtility::cBannerPrefix + std::to_string(flag));
}

void QelJoinInviteDialogUI::SetMessage(const std::string& text) {
  QuvUIUtility::AutoSetLabel(mRoot.get(), "Panel/txtName", text);
}

// Some invitations do not tell it; its sign then goes with it.
static void tell(Node* root, const char* label, const std::string& text) {
  QuvUIUtility::AutoSetLabel(root, label, text);
  if (Node* const node = root->find(label)) node->active(!text.empty());
}
static std::string known(int number) { return number > 0 ? std::to_string(number) : ""; }

void QelJoinInviteDialogUI::SetUnionDesc(
    const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& msg) {
  SetUnionDesc(msg.flag, msg.op_name, msg.union_name, msg.op_exp);
  tell(mRoot.get(), "Panel/txtCaesar", msg.caesar_name);
  tell(mRoot.get(), "Panel/txtMember", known(msg.member_count));
}

void QelJoinInviteDialogUI::SetUnionDesc(int flag, const std::string& op_name,
                                         const std::string& union_name, int op_exp) {
  Node* const root = mRoot.get();
  SetUnionFlag(flag);
  QuvUIUtility::AutoSetLabel(root, "Panel/txtUnionName", union_name);
  const std::string invites = Conf::LangMappingKeys::WM_InvitePlayerToUnion();
  // SetMessage() writes to this same label, so a text that is to replace the invitation has to be
  // set after this method.
  QuvUIUtility::AutoSetLabel(root, "Panel/txtName", text::format(invites, {op_name}));
  tell(root, "Panel/txtDegreeNum", op_exp > 0 ? known(QELUtility::PlayerExp2Level(op_exp)) : "");
}

void QelJoinInviteDialogUI::SetupUIs() {
  SetCheckOnce();
  SetButtons({{"Panel/btnYes", ""}, {"Panel/btnNo", ""}}, nullptr);
}

}  // namespace QelTut

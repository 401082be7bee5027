/*
 * Opens a page from an asset bundle or from the resources and remembers what to call when it
 * closes. OnCloseClick then runs that callback, frees the bundle if there was one, and destroys
 * the page.
 */
#include "ui/dialogs/UIPopupDesc.h"

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIPopupDesc, Component) { HANDLERS(OnCloseClick); }

Ref<UIPopupDesc> UIPopupDesc::OpenAbUi(Node* tRoot, const std::string& abName,
                                       const std::string& uiName, const Action& dlg) {
  const auto popup = QuvUIUtility::OpenUI<UIPopupDesc>(nullptr, tRoot, abName, uiName);
  if (!popup) return {};
  // OnCloseClick frees the bundle by this name; OpenResUI leaves it empty, so nothing is freed
  // there.
  popup->mAbName = abName;
  popup->OnCloseDlg = dlg;
  return popup;
}

Ref<Node> UIPopupDesc::OpenResUI(Node* tsf, const std::string& resName, const Action& dlg) {
  const Node* const pfb = Resources::load<Node>(resName);
  if (!pfb) return {};
  const Ref<Node> made = QuvUIUtility::NewUI(pfb, tsf, "", resName);
  // A template without this component is still opened and returned, but its callback is not kept.
  if (auto* const popup = made->get<UIPopupDesc>()) {
    popup->OnCloseDlg = dlg;
    QuvLua::BuiltInAtlasHelper::ReplaceBuiltAtlas(made);
  }
  return made;
}

void UIPopupDesc::OnCloseClick() {
  // The member is emptied before the call, so the callback runs once even if closing is triggered
  // again from inside it.
  std::exchange(OnCloseDlg, nullptr)();
  if (!mAbName.empty()) ZVTools::AssetbundleManager::Instance()->FreeAssetBundle(mAbName);
  node().destroy();
}

DESCRIBE(UIHints) { FIELDS(battleFollowHint); }

}  // namespace QuvUI

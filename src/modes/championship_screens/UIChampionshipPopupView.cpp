/*
 * Opens a named template as a page under the given root and keeps an action for its close button.
 */
#include "modes/championship_screens/UIChampionshipPopupView.h"

#include "engine/object/Node.h"
#include "modes/championship/ChampionshipManager.h"
#include "ui/windows/OpenScreen.h"

namespace Championship {

DESCRIBE(UIChampionshipPopupView, Component) { HANDLERS(OnCloseClick); }

Ref<UIChampionshipPopupView> UIChampionshipPopupView::Open(Node* tRoot, const std::string& uiname,
                                                           const Action& dlg) {
  const auto popup =
      openScreen<UIChampionshipPopupView>(ChampionshipManager::AB_Res, uiname, tRoot);
  popup->node().active(true);
  popup->mClickDlg = dlg;
  return popup;
}

void UIChampionshipPopupView::OnCloseClick() {
  // The action runs before the destruction, while the page and its members still exist.
  mClickDlg();
  node().destroy();
}

}  // namespace Championship

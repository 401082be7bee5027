#include "modes/championship_screens/UIChampionshipPopupView.h"

#include "engine/object/Node.h"
#include "modes/championship/ChampionshipManager.h"
#include "ui/windows/QuvUIUtility.h"

namespace Championship {

DESCRIBE(UIChampionshipPopupView, Component) { HANDLERS(OnCloseClick); }

Ref<UIChampionshipPopupView> UIChampionshipPopupView::Open(Node* tRoot, const std::string& uiname,
                                                           const Action& dlg) {
  if (!*live<UIChampionshipPopupView>) {
    *live<UIChampionshipPopupView> = QuvUIUtility::OpenUI<UIChampionshipPopupView>(nullptr, tRoot,
                                                          ChampionshipManager::AB_Res, uiname);
  }
  (*live<UIChampionshipPopupView>)->node().active(true);
  (*live<UIChampionshipPopupView>)->mClickDlg = dlg;
  return *live<UIChampionshipPopupView>;
}

void UIChampionshipPopupView::OnCloseClick() {
  mClickDlg();
  node().destroy();
}

void UIChampionshipPopupView::onDestroy() {
  if (*live<UIChampionshipPopupView> == this) *live<UIChampionshipPopupView> = nullptr;
}

}  // namespace Championship

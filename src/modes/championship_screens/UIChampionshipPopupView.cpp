#include "modes/championship_screens/UIChampionshipPopupView.h"

#include "engine/object/Node.h"
#include "modes/championship/ChampionshipManager.h"
#include "ui/windows/QuvUIUtility.h"

namespace Championship {

static Static<Ref<UIChampionshipPopupView>> live;

DESCRIBE(UIChampionshipPopupView, Component) { HANDLERS(OnCloseClick); }

Ref<UIChampionshipPopupView> UIChampionshipPopupView::Open(Node* tRoot, const std::string& uiname,
                                                           const Action& dlg) {
  if (!*live) {
    *live = QuvUIUtility::OpenUI<UIChampionshipPopupView>(nullptr, tRoot,
                                                          ChampionshipManager::AB_Res, uiname);
  }
  (*live)->node().active(true);
  (*live)->mClickDlg = dlg;
  return *live;
}

void UIChampionshipPopupView::OnCloseClick() {
  mClickDlg();
  node().destroy();
}

void UIChampionshipPopupView::onDestroy() {
  if (*live == this) *live = nullptr;
}

}  // namespace Championship

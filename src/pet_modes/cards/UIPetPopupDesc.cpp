#include "pet_modes/cards/UIPetPopupDesc.h"

#include "engine/object/Node.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(UIPetPopupDesc, Component) { HANDLERS(OnCloseClick); }

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* root, const Action& callback) {
  return Open(root, UIResName, callback);
}

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* root, const std::string& uiName,
                                         const Action& callback) {
  static Static<Ref<UIPetPopupDesc>> opened;
  if (!*opened) {
    const char* const bundle = uiName == UIResPetChampionName ? "championship" : "pets/atlasuis";
    *opened = QuvUIUtility::OpenUI<UIPetPopupDesc>(nullptr, root, bundle, uiName);
    if (!*opened) return nullptr;
  }
  (*opened)->node().active(true);
  (*opened)->mClickDlg = callback;
  return *opened;
}

void UIPetPopupDesc::OnCloseClick() {
  std::exchange(mClickDlg, nullptr)();
  node().destroy();
}

}  // namespace QelPet

/*
 * Opens a pop-up by resource name and, on closing, runs the caller's callback before destroying
 * the node.
 */
#include "pet_modes/cards/UIPetPopupDesc.h"

#include "engine/object/Node.h"
#include "ui/windows/OpenScreen.h"

namespace QelPet {

DESCRIBE(UIPetPopupDesc, Component) { HANDLERS(OnCloseClick); }

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* root, const Action& callback) {
  return Open(root, UIResName, callback);
}

Ref<UIPetPopupDesc> UIPetPopupDesc::Open(Node* root, const std::string& uiName,
                                         const Action& callback) {
  // uiName is a std::string, so this compares the text and not the pointers.
  const char* const bundle = uiName == UIResPetChampionName ? "championship" : "pets/atlasuis";
  const auto popup = openScreen<UIPetPopupDesc>(bundle, uiName, root);
  if (!popup) return nullptr;
  popup->node().active(true);
  popup->mClickDlg = callback;
  return popup;
}

void UIPetPopupDesc::OnCloseClick() {
  // The callback leaves the field before it runs, so a nested close cannot run it again.
  std::exchange(mClickDlg, nullptr)();
  node().destroy();
}

}  // namespace QelPet

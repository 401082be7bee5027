// The rules of a mode for pets, as a pop-up.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetPopupDesc : public Component {
 public:
  static constexpr const char* UIResName = "UIPetPopupDesc";
  static constexpr const char* UIResPvpName = "UIPetPvpPopupDesc";
  static constexpr const char* UIResPetChampionName = "UIPetChampionshipPopupDesc";

  static Ref<UIPetPopupDesc> Open(Node* root, const Action& callback);
  static Ref<UIPetPopupDesc> Open(Node* root, const std::string& uiName, const Action& callback);
  void OnCloseClick();

 private:
  Action mClickDlg;
  DESCRIBED(UIPetPopupDesc)
};

}  // namespace QelPet

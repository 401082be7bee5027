// Shows one panel of the family of NewBaseUI at a time, and a small tip panel beside it.
#pragma once

#include "engine/object/Component.h"

class NewBaseUI;
class Node;

class NewUIManager : public Component {
 public:
  enum class NewUIType : int {
    TypeNone = 0,
    TypeBlessing = 1,
    TypeHoroscope = 2,
    TypePlayerAvatar = 3
  };
  static constexpr const char* BlessingUI_Url = "BlessingUI/";  // folders of their templates
  static constexpr const char* PlayerAvatar_Url = "PlayerAvatar/";

  Ref<Node> UIRoot;

  static Ref<NewUIManager> Instance();
  Ref<NewBaseUI> CreateNewUI(NewUIType type);  // closes the one before
  void ClearUI();
  Ref<NewBaseUI> CreatePopUI();
  void ClearPopUI();

  void onWake() override;

 private:
  Ref<NewBaseUI> currUI, popTipUI;
  DESCRIBED(NewUIManager)
};

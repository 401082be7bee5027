// The panel in which the player picks a defence item of the bag for a building.
#pragma once

#include "engine/object/Component.h"

class BOAccItem;
class Node;
class QELBuilding;

namespace QuvUI {

class UIDefenseItemPost : public Component {
 public:
  static constexpr const char* cResName = "UIDefenseItemPost";

  Ref<Node> selGo, btnSelConfirm;
  Ref<BOAccItem> pfbAcc;

  static UIDefenseItemPost* sInstance();
  static UIDefenseItemPost* Open(QELBuilding* bld);
  static void Close();

  void OnDefenseItemClick(BOAccItem* card);
  void OnSelectConfirmClick();
  void OnCloseClick();

 private:
  void InitUiRoots();

  Ref<QELBuilding> mTgtBuild;
  std::vector<Ref<BOAccItem>> mUiCards;  // used again
  std::string mSelItemCode;
  DESCRIBED(UIDefenseItemPost)
};

}  // namespace QuvUI

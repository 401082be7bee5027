// A window with everything that is ready for battle: the troops of all camps and of the alliance
// castle, and the spells.
#pragma once

#include "engine/object/Component.h"

class Grid;
class MagicCard_Complete;
class Node;
class SoldierCard_Camp;

namespace QuvUI {

class UILegionManager : public Component {
 public:
  Ref<Node> goUITotal;
  Ref<Grid> gdCampCard;
  Ref<SoldierCard_Camp> pfbCampCard;
  Ref<Grid> gdEmpireCard;
  Ref<SoldierCard_Camp> pfbEmpireCard;
  Ref<Grid> gdMagicCard;
  Ref<MagicCard_Complete> pfbMagicCard;
  Ref<Grid> gdBtnBarrack;
  Ref<Node> pfbBtnBarrack;
  Ref<Node> goUIBarrack;

  static void Open();
  void OnCloseClick();

  void onStart() override;

 private:
  void InitCampCards();
  void InitEmpireCards();
  void InitMagicCards();
  DESCRIBED(UILegionManager)
};

}  // namespace QuvUI

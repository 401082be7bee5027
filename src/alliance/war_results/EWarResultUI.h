// How a battle of the alliance war has ended: its loot, all that the player has won in the war, the
// troops he used.
#pragma once

#include "engine/object/Component.h"

class ClipPanel;
class Grid;
class Label;
class Node;
class SoldierCard_Camp;

namespace EWar {

// Amounts of resources.
struct EWarResultUI_UIResRef {
  Ref<Label> txtGold, txtOil, txtIron;
  DESCRIBED(EWarResultUI_UIResRef)
};

class EWarResultUI : public Component {
 public:
  using UIResRef = EWarResultUI_UIResRef;

  Ref<ClipPanel> panelTroops;
  Ref<Grid> gridTroops;
  Ref<Node> goLootRoot;
  UIResRef mResUi, mMyResUi;
  Ref<Label> txtResult, txtDamage;
  std::vector<Ref<Node>> stars;
  Ref<Label> txtOppoName, txtOppoLevel;

  static void Open(Node* root, const std::vector<Ref<SoldierCard_Camp>>& troopCards, int star,
                   int overallDamageRatio);
  void OnReturnHomeClick();

 private:
  void ShowTroops(const std::vector<Ref<SoldierCard_Camp>>& troopCards);
  void ShowLoot(int star);
  void Init(const std::vector<Ref<SoldierCard_Camp>>& troopCards, int star, int overallDamageRatio);
  DESCRIBED(EWarResultUI)
};

}  // namespace EWar

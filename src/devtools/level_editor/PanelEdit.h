// Shows and changes the map's player and the selected building.
#pragma once

#include "engine/object/Component.h"

class Label;
class QELBuilding;
class TextInput;

class PanelEdit : public Component {
 public:
  Ref<TextInput> iptMapName, iptMapGood, iptMapFood;
  Ref<Label> lblMapName;
  Ref<TextInput> level;
  Ref<Label> goldMax, goldStorage, foodMax, foodStorage, ironMax, ironStorage;
  Ref<Label> objectID, hp, attack, range, attackType, attackAreaRange;
  Ref<Label> info;

  void onStart() override;
  void onFrame() override;
  void SetMapInfo();
  // Called with null, it ends the selection.
  void SetBuildInfo(QELBuilding* data);
  void OnClickApply();
  void OnClickDelete(int ret);  // 1 OK, 0 Cancel
  void SelectVol();

 private:
  void ShowPlayer();
  void ShowStores(const QELBuilding& building);
  // Without a typed level the building keeps its own and is only initialised and shown again.
  void ApplyLevel(QELBuilding& building, std::optional<int> typed);

  // Null while nothing is selected and after a confirmed delete; onFrame and OnClickApply test it
  // before use.
  Ref<QELBuilding> mData;
  DESCRIBED(PanelEdit)
};

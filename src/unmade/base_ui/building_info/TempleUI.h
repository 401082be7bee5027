// The list of temple magics with their names and descriptions.
#pragma once

#include "engine/object/Component.h"

// A list component and the entry it is made of. TempleUI holds the ids to show, the template of an
// entry and a parent node, and keeps references to its entries; each TempleInfoUI is tied to one
// magic through Init.
class Image;
class Label;
class Node;
enum QELObjectID : int;
struct TemplePreData;

class TempleInfoUI : public Component {
 public:
  QELObjectID tmID{};
  Ref<TemplePreData> templeData;
  Ref<Label> magicName, magicLevel, magicInfo, magicCDTime, magicConstantTime, offerNum;
  Ref<Image> magicIcon;
  Ref<Node> CDTime, ConstantTime, offerFood, offerDimond, clearCD;

  void Init(int templeMagicID);
  DESCRIBED(TempleInfoUI)
};

class TempleUI : public Component {
 public:
  Array<QELObjectID> magicList;
  Ref<Node> TempleInfoPrefab, InfoParent;

  void onStart() override;

 private:
  std::vector<Ref<TempleInfoUI>> infoList;
  DESCRIBED(TempleUI)
};

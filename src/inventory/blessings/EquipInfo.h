// What the two blessings of a target do, in one line each.
#pragma once

#include "engine/object/Component.h"

class Label;
struct BlessingItemData;

class EquipInfo : public Component {
 public:
  Ref<Label> TxtName, TxtLv;

  void SetInfos(const BlessingItemData* first, const BlessingItemData* second);
  DESCRIBED(EquipInfo)
};

// A place for one blessing in the equip window. It remembers whether the view that is being dragged
// was let go above it.
#pragma once

#include "engine/object/Component.h"

class HoroscopeItem;

class BlessEquipmentSpace : public Component {
 public:
  virtual void AddHoroscopeItem(HoroscopeItem* view);
  virtual void RemoveHoroscopeItem();
  virtual void SetMoveItem(HoroscopeItem* view);
  virtual Ref<HoroscopeItem> EquipmentItem();  // takes the moving view; returns the old one
  virtual void OnDrop(Node* object);
  virtual bool HasItem() const { return hasItem; }
  virtual bool IsEquipment() const { return isEquipment; }
  virtual Ref<HoroscopeItem> GetEquipmentItem() const { return equipmentItem; }

  void init(int i);
  int Index() const { return index; }

 protected:
  Ref<HoroscopeItem> equipmentItem, moveItem;
  int index = 0;
  bool isEquipment = false;  // the drop goes here
  bool hasItem = false;
  DESCRIBED(BlessEquipmentSpace)
};

// An entry of the list of those who can carry blessings.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class Image;
class Label;
// The fixed underlying type lets the enum be used here without including the window's header.
enum class HoroscopeUIRoot_ModelType : int;
struct ObjectData;

class HoroscopeSelect : public NewEventDispatcher {
 public:
  Ref<Image> BG;
  Ref<Label> TxtName, TxtLv;

  void init(HoroscopeUIRoot_ModelType type, const std::shared_ptr<ObjectData>& data);
  void SetClick(bool clicked);
  void OnClick();
  const std::shared_ptr<ObjectData>& Data() const { return data; }
  HoroscopeUIRoot_ModelType Kind() const { return type; }
  int CurrObjectId() const { return currObjectId; }

 private:
  // Zero is None, whose name is not known from the declaration alone.
  HoroscopeUIRoot_ModelType type = HoroscopeUIRoot_ModelType(0);
  // Copied from the data in init, so it does not follow a later change of the object's id.
  int currObjectId = 0;
  std::shared_ptr<ObjectData> data;
  bool isClicked = false;  // the selected one
  DESCRIBED(HoroscopeSelect)
};

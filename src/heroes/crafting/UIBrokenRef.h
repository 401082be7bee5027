// What breaking things down yields: an item or a resource, with its number.
#pragma once

#include "engine/object/Component.h"

class Label;
class Node;
class UIItemRef;
class UIResouceRef;
enum Resource : int;
struct Resouce_BreakdownConfig;

class UIBrokenRef : public Component {
 public:
  Ref<UIItemRef> uiRef;
  Ref<Label> txtNum;
  Ref<Node> root;  // holds the icon of a resource

  void setVisible(bool visible);
  bool IsVisible() const { return mIsVisible; }
  void setNumber(int number) { brokenNum = number; }
  Ref<UIResouceRef> CreateBrokenResouce(Resource type);
  void destroyResouceRef();
  void SetResConf(const Resouce_BreakdownConfig* rcc);  // without one it hides
  void refresh();

 private:
  Ref<UIResouceRef> newRef;
  int brokenNum = 0;
  bool mIsVisible = false;
  DESCRIBED(UIBrokenRef)
};

// Tabs and the badge of the broadcast bar.
#pragma once

#include "engine/object/Component.h"

class Label;

class UIMsgTabs : public Component {
 public:
  std::vector<Ref<Node>> goTabs;

  void onTabClick(int index);
  void onSwitch(bool on);  // of a check box: the second tab while it is on, else the first one
  DESCRIBED(UIMsgTabs)
};

class UIMsgTips : public Component {
 public:
  static constexpr int MaxMsgNumber = 99;

  Ref<Node> rootTips;
  Ref<Label> txtMsgNum;

  void onStart() override;
  void addMessage();
  void resetMessage();

 private:
  void Show(int count);

  int mMsgNum = 0;
  DESCRIBED(UIMsgTips)
};

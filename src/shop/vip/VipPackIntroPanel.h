// What is in the gift of a VIP level.
#pragma once

#include "ui/windows/QuvUIBase.h"

class Label;
struct VipSinglePackPredefine;

class VipPackIntroPanel : public QuvUIBase {
 public:
  static constexpr float INFO_GAP = 10;

  Ref<Label> label_title;
  Ref<Node> trans_iconParent;
  Ref<Label> label_info;
  Ref<Node> trans_collider;

  void open(int level, const VipSinglePackPredefine& pack);
  void close();
  DESCRIBED(VipPackIntroPanel)
};

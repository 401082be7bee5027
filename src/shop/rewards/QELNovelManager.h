// Badges that tell how much is new: a tree, whose nodes show the sum of what is below them. Here
// for the shop button.
#pragma once

#include "engine/object/Component.h"

class Label;

class NovelTreeUI : public Component {
 public:
  bool clearWhenClick = false;
  int number = 0;
  Ref<Label> txtNumber;
  std::vector<Ref<NovelTreeUI>> leaves;
  Action evtNumberChanged;

  int LeafNumber() const;
  void RefreshUI();
  void OnClick();
  DESCRIBED(NovelTreeUI)
};

class QELNovelManager : public Component {
 public:
  Ref<NovelTreeUI> shopNovelUI;

  void onStart() override;
  void onFrame() override;
  void ClearTreasureNovel();
  void ClearGiftNovel();

 private:
  void Clear(std::size_t badge, const char* key);

  bool bRefreshNow = false;
  int nvTreasure = 0, nvGift = 0;  // 1 once it was looked at
  DESCRIBED(QELNovelManager)
};

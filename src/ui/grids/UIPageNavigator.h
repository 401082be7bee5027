// The buttons to the previous and the next page, which go round, and the number of the page.
#pragma once

#include "engine/object/Component.h"

class ClickListener;
class Label;

class UIPageNavigator : public Component {
 public:
  Delegate<void(int page)> onPageChanged;
  Ref<Label> txtPage;
  Ref<ClickListener> btnPre, btnNext;

  void initPage(int max);
  void initPage(int cur, int max);
  void refreshUI();
  int CurPage() const { return mCurPage; }

  void onStart() override;
  void onDestroy() override;

 private:
  void Turn(int pages);

  int mMaxPages = 0;
  int mCurPage = 1;  // from 0 once it is set
  DESCRIBED(UIPageNavigator)
};

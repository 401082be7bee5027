/*
 * Keeps the current page, counted from 0, and turns it with two buttons. initPage sets the page
 * and their number without calling onPageChanged, so the caller shows the first page itself.
 */
#include "ui/grids/UIPageNavigator.h"

#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"

DESCRIBE(UIPageNavigator, Component) {
  PARTS(txtPage, btnPre, btnNext);
  PROPERTIES(CurPage);
  FUNCTIONS(refreshUI);
  FUNCTION(initPage, void(int));
  FUNCTION(initPage, void(int, int));
}

void UIPageNavigator::initPage(int max) { initPage(0, max); }

void UIPageNavigator::initPage(int cur, int max) {
  mCurPage = cur;
  mMaxPages = max;
  refreshUI();
}

// Shown from 1: page 0 of 5 reads 1/5.
void UIPageNavigator::refreshUI() { txtPage->text(fmt::format("{}/{}", mCurPage + 1, mMaxPages)); }

void UIPageNavigator::Turn(int pages) {
  if (mMaxPages < 1) return;
  // Adding mMaxPages keeps a step back from page 0 out of the negative: (0 - 1 + 5) % 5 = 4.
  const int before = std::exchange(mCurPage, (mCurPage + pages + mMaxPages) % mMaxPages);
  if (mCurPage == before || !onPageChanged) return;
  onPageChanged(mCurPage);
  refreshUI();
}

void UIPageNavigator::onStart() {
  btnPre->click = {this, [this](Node*) { Turn(-1); }};
  btnNext->click = {this, [this](Node*) { Turn(1); }};
  refreshUI();
}

void UIPageNavigator::onDestroy() {
  // The click handlers capture this, so they must not outlive it.
  for (const Ref<ClickListener>& button : {btnPre, btnNext}) {
    if (button) button->click = nullptr;
  }
}

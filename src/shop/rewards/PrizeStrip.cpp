/*
 * Moves a row of icons to the right past a fixed mark and tells which one went by. With circle
 * set, Run jumps back by a full set of prizes once the row is too far right; the repeated icons
 * from Load hide the jump.
 */
#include "shop/rewards/PrizeStrip.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"

void PrizeStrip::Load(Node* row, int prizes, int window, float cellWidth,
                      const std::function<Ref<UIItemRef>(int prize)>& make) {
  for (const Ref<UIItemRef>& icon : std::exchange(mIcons, {})) {
    if (icon) icon->node().destroy();
  }
  mRow = row;
  mPrizes = prizes;
  mHalfWindow = window / 2;
  mCellWidth = cellWidth;
  mStep = 0;
  for (int i = 0; i < prizes + window; ++i) {
    const Ref<UIItemRef> icon = make(i % prizes);
    icon->useDrag = false;
    icon->node().parent(row, false);
    icon->node().localPosition({cellWidth * float(i), 0, 0});
    mIcons.push_back(icon);
  }
  mX = cellWidth * float(prizes - mHalfWindow);
  row->localPosition({mX, 0, 0});
}

void PrizeStrip::Run(float step, bool circle) {
  mStep = step;
  mX += step;
  while (circle && mX > -mCellWidth * float(mHalfWindow)) mX -= mCellWidth * float(mPrizes);
  mRow->localPosition({mX, 0, 0});
}

int PrizeStrip::Passed() const {
  // Positions are counted in cells: with cells of 80, a step of 34 and mX at -460, now is 5.75 and
  // before 6.175, so icon 6 has passed. A step longer than a cell could skip icons.
  const float now = -mX / mCellWidth, before = now + mStep / mCellWidth;
  const int icon = int(std::ceil(now));
  return icon >= 0 && float(icon) < before ? icon : -1;
}

void PrizeStrip::StopAt(int icon) {
  mX = -mCellWidth * float(icon);
  mRow->localPosition({mX, 0, 0});
}

// A row of prizes that runs past a mark in the middle of a window. The first prizes stand again
// behind the last one, so that the row can run in a circle.
#pragma once

class Node;
class UIItemRef;

class PrizeStrip {
 public:
  // Its icons: `make` gives the one of each prize. `window` is how many the player sees at once.
  void Load(Node* row, int prizes, int window, float cellWidth,
            const std::function<Ref<UIItemRef>(int prize)>& make);
  void Run(float step, bool circle);  // to the right
  void StopAt(int icon);

  int Prizes() const { return mPrizes; }
  int Passed() const;  // the icon that has passed the mark with the last step; -1 is none
  int PrizeOf(int icon) const { return icon % mPrizes; }

 private:
  Ref<Node> mRow;
  std::vector<Ref<UIItemRef>> mIcons;
  int mPrizes = 0, mHalfWindow = 0;
  float mCellWidth = 0;
  float mX = 0, mStep = 0;  // of the row below its parent, where the mark is at 0
};

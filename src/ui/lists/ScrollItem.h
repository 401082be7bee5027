// The base of all rows of a long list (InfiniteScrollView). A row fills its widgets in Init, and
// sets mSize there when its height depends on its text.
#pragma once

#include "engine/object/Component.h"

namespace ZVTools {

class ScrollItem : public Component {
 public:
  Vec3 mSize;  // along the list: (0, height, 0) of a vertical one

  virtual void Init(const Value& data, int index);
  void Reposition(int index, Vec3 position);
  Vec3 Size() const { return mSize; }
  const Value& Data() const { return mTgtData; }
  int Index() const { return mIndex; }

 protected:
  Value mTgtData;
  int mIndex = 0;  // of its data in the list
  DESCRIBED(ScrollItem)
};

}  // namespace ZVTools

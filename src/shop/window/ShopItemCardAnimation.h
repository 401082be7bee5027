// Turns a card over: goods on one side, their description on the other.
#pragma once

#include "engine/object/Component.h"

class ShopItemCardAnimation : public Component {
 public:
  Ref<Node> m_ItemContentRoot, m_ItemIntroRoot;
  Ref<Node> m_RootTransform;
  float m_AnimationDelta = 0;  // of the scale, per second

  void PlayAnimation(bool isShowInfo);
  void Reset();
  void onFrame() override;

 private:
  float mTarget = 1;  // 1 goods, -1 description
  DESCRIBED(ShopItemCardAnimation)
};

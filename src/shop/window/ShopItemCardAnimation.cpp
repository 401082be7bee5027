#include "shop/window/ShopItemCardAnimation.h"

DESCRIBE(ShopItemCardAnimation, Component) {
  PARTS(m_ItemContentRoot, m_ItemIntroRoot, m_RootTransform, m_AnimationDelta);
}

void ShopItemCardAnimation::PlayAnimation(bool /*isShowInfo*/) { NOT_BUILT(); }

void ShopItemCardAnimation::Reset() { NOT_BUILT(); }

void ShopItemCardAnimation::onFrame() { NOT_BUILT(); }

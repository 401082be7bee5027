#include "shop/window/ShopItemCardAnimation.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"

DESCRIBE(ShopItemCardAnimation, Component) {
  PARTS(m_ItemContentRoot, m_ItemIntroRoot, m_RootTransform, m_AnimationDelta);
}

void ShopItemCardAnimation::PlayAnimation(bool isShowInfo) {
  if (!isShowInfo) UiCamera::asks(node());  // the side that comes buys, this one turns the card
  mTarget = isShowInfo ? -1 : 1;
  enabled(true);
}

void ShopItemCardAnimation::Reset() {
  m_RootTransform->localScale(Vec3::one());
  m_ItemContentRoot->active(true);
  m_ItemIntroRoot->active(false);
  m_ItemIntroRoot->localScale({-1, 1, 1});  // so that it reads well on the card turned round
  mTarget = 1;
  enabled(false);
}

// The side changes while the card is seen from its edge.
void ShopItemCardAnimation::onFrame() {
  Vec3 scale = m_RootTransform->localScale();
  const float before = scale.x, step = Clock::frameTime() * m_AnimationDelta;
  scale.x = num::clamp(mTarget, before - step, before + step);
  if (before * scale.x <= 0) {
    m_ItemContentRoot->active(scale.x > 0);
    m_ItemIntroRoot->active(scale.x < 0);
  }
  m_RootTransform->localScale(scale);
  if (scale.x == mTarget) enabled(false);
}

/*
 * Steps through the pictures by time. After the last one it goes back to index 0, switches itself
 * off and clears its owner, until restart begins another run.
 */
#include "ui/texts_and_pictures/UISpriteAnimationEx.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "ui/above_objects/QELObjectUI.h"

DESCRIBE(UISpriteAnimationEx, FrameAnimation) { PROPERTIES(owner); }

void UISpriteAnimationEx::RegisterOwner(QELObjectUI* owner) { mOwner = owner; }

void UISpriteAnimationEx::restart() {
  FrameAnimation::restart();
  mDelta = 0;
  enabled(true);
}

void UISpriteAnimationEx::onLateFrame() {
  if (pictures.size() < 2 || framesPerSecond <= 0) return;
  mDelta += Clock::frameTime();
  if (mDelta <= 1 / framesPerSecond) return;
  // The rest is carried over: at 10 pictures a second, 0.13 seconds leave 0.03 for the next
  // picture.
  mDelta -= 1 / framesPerSecond;
  if (++index < static_cast<int>(pictures.size())) {
    auto* const image = get<Image>();
    image->picture(pictures[static_cast<std::size_t>(index)]);
    image->naturalSize();
  } else {
    index = 0;
    enabled(false);
    if (mOwner) mOwner->Clear();
  }
}

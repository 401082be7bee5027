/*
 * Runs a prize wheel as a small state machine that onFrame drives. InitPrizes hands over the
 * prizes and starts it; the next frame fills the strip with icons, and from then on Run moves it
 * by the value of speedCurve. The target must be an index into the prizes, or the strip runs on
 * without stopping.
 */
#include "shop/rewards/AFortune.h"

#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"

DESCRIBE(AFortune, Component) {
  PARTS(pfbItemRef, gridIcons, txtNetlag, particlePackUps, cellWidth, cellCount, speedCurve,
        clockwise);
  HANDLERS(OnCloseClick);
}

// Quick within a second, then ever slower; it never stands still before the prize is there.
Curve AFortune::FortuneSpeed() { return {{{0, 2, 0, 0}, {1, 34, 0, 0}, {3, 5, 0, 0}}}; }

void AFortune::PlayPrize(const std::vector<Ref<Particles>>& effects) {
  for (const Ref<Particles>& effect : effects) {
    effect->node().active(true);
    effect->play();
  }
  QuvMusicManager::instance()->PlayGiftSE();
}

void AFortune::onWake() {
  if (pfbItemRef) pfbItemRef->node().active(false);
  if (txtNetlag) txtNetlag->node().active(true);
}

void AFortune::InitPrizes(const std::vector<std::shared_ptr<Inv::Item>>& prizes) {
  mPrizes = prizes;
  if (txtNetlag) txtNetlag->node().active(false);
  mStatus = FStatus::Init;
}

void AFortune::onFrame() {
  switch (mStatus) {
    case FStatus::Init:
      return LoadStrip();
    case FStatus::Sloting:
    case FStatus::Gift:
      return Run();
    case FStatus::Finished:
    case FStatus::Error:
      mStatus = FStatus::None;
      return;
    default:
      return;
  }
}

void AFortune::LoadStrip() {
  // The strip takes icon numbers modulo the number of prizes, so an empty list must not reach it.
  if (mPrizes.empty()) {
    mStatus = FStatus::Error;
    return;
  }
  mStrip.Load(gridIcons, int(mPrizes.size()), cellCount, cellWidth, [&](int prize) {
    const Ref<UIItemRef> icon =
        UIItemRef::NewCustomItemRef(gridIcons, mPrizes[std::size_t(prize)], pfbItemRef);
    icon->node().active(true);
    return icon;
  });
  mStatus = FStatus::Sloting;
}

void AFortune::Run() {
  mCurTime += Clock::frameTime();
  const bool slowing = mStatus == FStatus::Gift;
  // Until the target has passed, time is held at mMaxSpeedTime, so the strip keeps the speed of
  // that moment.
  mStrip.Run(speedCurve.at(slowing ? mCurTime : std::min(mCurTime, mMaxSpeedTime)), clockwise);
  const int icon = mStrip.Passed();
  if (icon < 0 || mCurTime < mMaxSpeedTime || mStrip.PrizeOf(icon) != target_item_idx) return;
  // The target passes twice at or after mMaxSpeedTime: the first time starts the slowing, the next
  // one, a lap later, ends the run.
  if (!slowing) {
    mStatus = FStatus::Gift;
    return;
  }
  mStrip.StopAt(icon);
  PlayPrize(particlePackUps);
  mStatus = FStatus::Finished;
}

void AFortune::OnCloseClick() { node().destroy(); }

DESCRIBE_ENUM(AFortune::FStatus) { MEMBERS(None, Init, Sloting, Gift, Finished, Error); }

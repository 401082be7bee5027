#include "shop/rewards/AFortune.h"

DESCRIBE(AFortune, Component) {
  PARTS(pfbItemRef, gridIcons, txtNetlag, particlePackUps, cellWidth, cellCount, checkStep,
        preCount, speedCurve, clockwise);
  HANDLERS(OnCloseClick);
}

void AFortune::onWake() { NOT_BUILT(); }

void AFortune::onFrame() { NOT_BUILT(); }

void AFortune::InitPrizes(const std::vector<std::shared_ptr<Inv::Item>>& /*prizes*/) {
  NOT_BUILT();
}

void AFortune::OnCloseClick() { NOT_BUILT(); }

DESCRIBE_ENUM(AFortune::FStatus) { MEMBERS(None, Init, Sloting, Gift, Finished, Error); }

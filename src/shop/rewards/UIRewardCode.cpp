#include "shop/rewards/UIRewardCode.h"

DESCRIBE(UIRewardCode, Component) { PARTS(inputSystem, btnBinding); }

void UIRewardCode::onStart() { NOT_BUILT(); }

void UIRewardCode::sendCode() { NOT_BUILT(); }

bool UIRewardCode::onCodeEvent(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

#include "scripting/TweenUtils.h"

DESCRIBE(TweenUtils) {
  FUNCTIONS(TweenFloat, TweenVector2, TweenVector3, SetEase, OnComplete, SetDelay, SetLoops,
            SetTarget);
}

TweenUtils::Tween TweenUtils::TweenFloat(float /*start*/, float /*end*/, float /*duration*/,
                                         const Function& /*update*/) {
  NOT_BUILT();
}

TweenUtils::Tween TweenUtils::TweenVector2(Vec2 /*start*/, Vec2 /*end*/, float /*duration*/,
                                           const Function& /*update*/) {
  NOT_BUILT();
}

TweenUtils::Tween TweenUtils::TweenVector3(Vec3 /*start*/, Vec3 /*end*/, float /*duration*/,
                                           const Function& /*update*/) {
  NOT_BUILT();
}

void TweenUtils::SetEase(const Tween& /*tween*/, int /*ease*/) { NOT_BUILT(); }

void TweenUtils::OnComplete(const Tween& /*tween*/, const Function& /*func*/,
                            const Value& /*value*/) {
  NOT_BUILT();
}

void TweenUtils::SetDelay(const Tween& /*tween*/, float /*seconds*/) { NOT_BUILT(); }

void TweenUtils::SetLoops(const Tween& /*tween*/, int /*loops*/, bool /*yoyo*/) { NOT_BUILT(); }

void TweenUtils::SetTarget(const Tween& /*tween*/, Object* /*target*/) { NOT_BUILT(); }

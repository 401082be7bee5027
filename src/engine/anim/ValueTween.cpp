#include "engine/anim/ValueTween.h"

float ease(Ease /*ease*/, float /*share*/) { NOT_BUILT(); }

DESCRIBE_ENUM(Ease) {
  MEMBERS(Default, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic,
          OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
          InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, InElastic, OutElastic,
          InOutElastic, InBack, OutBack, InOutBack, InBounce, OutBounce, InOutBounce, Flash,
          InFlash, OutFlash, InOutFlash);
}

std::shared_ptr<ValueTween> ValueTween::begin(float /*from*/, float /*to*/, float /*seconds*/,
                                              Delegate<void(float)> /*step*/) {
  NOT_BUILT();
}

std::shared_ptr<ValueTween> ValueTween::begin(Vec2 /*from*/, Vec2 /*to*/, float /*seconds*/,
                                              Delegate<void(Vec2)> /*step*/) {
  NOT_BUILT();
}

std::shared_ptr<ValueTween> ValueTween::begin(Vec3 /*from*/, Vec3 /*to*/, float /*seconds*/,
                                              Delegate<void(Vec3)> /*step*/) {
  NOT_BUILT();
}

void ValueTween::stop() { NOT_BUILT(); }

void ValueTween::advance(float /*seconds*/) { NOT_BUILT(); }

void ValueTween::move(float /*seconds*/) { NOT_BUILT(); }

#include "engine/anim/Curve.h"

DESCRIBE(CurveKey) { FIELDS(time, value, inTangent, outTangent); }

DESCRIBE(Curve) { FIELDS(keys); }

Curve Curve::flat(float /*value*/) { NOT_BUILT(); }

Curve Curve::line(float /*fromTime*/, float /*fromValue*/, float /*toTime*/, float /*toValue*/) {
  NOT_BUILT();
}

float Curve::at(float /*time*/) const { NOT_BUILT(); }

float Curve::end() const { NOT_BUILT(); }

#include "game/ZVBezierTools.h"

namespace ZVTools {

DESCRIBE(ZVBezierTools) {}

Vec3 ZVBezierTools::Get3TangentPoint(Vec3 /*start*/, Vec3 /*control*/) { NOT_BUILT(); }

Vec3 ZVBezierTools::GetPoint(Vec3 /*start*/, Vec3 /*end*/, Vec3 /*control*/, float /*t*/) {
  NOT_BUILT();
}

Vec3 ZVBezierTools::GetTangentPoint(Vec3 /*start*/, Vec3 /*end*/, Vec3 /*point*/) { NOT_BUILT(); }

ZVBezierTools::Points ZVBezierTools::CalculControlVector3(const Points& /*points*/,
                                                          float /*smooth*/) {
  NOT_BUILT();
}

ZVBezierTools::Points ZVBezierTools::Curve4(const Points& /*points*/, int /*numSteps*/) {
  NOT_BUILT();
}

ZVBezierTools::Points ZVBezierTools::GetPolyline(const Points& /*points*/, float /*smooth*/,
                                                 int /*numSteps*/, bool /*isLoop*/,
                                                 bool /*isOpen*/) {
  NOT_BUILT();
}

}  // namespace ZVTools

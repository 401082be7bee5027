/*
 * Declares four independent attribute types in CustomAttributes; none derives from another, so
 * they share no common base.
 */
#pragma once

namespace CustomAttributes {

struct DiamondApiConsumeAttribute {
  DESCRIBED(DiamondApiConsumeAttribute)
};

struct DiamondApiObtainAttribute {
  DESCRIBED(DiamondApiObtainAttribute)
};

struct EmpireApiStarConsumeAttribute {
  DESCRIBED(EmpireApiStarConsumeAttribute)
};

struct PayByServerInterfaceAttribute {
  DESCRIBED(PayByServerInterfaceAttribute)
};

}  // namespace CustomAttributes

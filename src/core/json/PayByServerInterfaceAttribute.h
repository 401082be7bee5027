// Marks of classes that say who charges gems:
//
//   CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
#pragma once

namespace CustomAttributes {

// Of what a gem purchase calls once it is confirmed: its request charges the gems, so the client
// must not.
struct PayByServerInterfaceAttribute {};

// Labels of requests that spend or bring gems, or spend alliance stars. Nothing reads them.
struct DiamondApiConsumeAttribute {};
struct DiamondApiObtainAttribute {};
struct EmpireApiStarConsumeAttribute {};

}  // namespace CustomAttributes

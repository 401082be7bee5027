/*
 * Declares a condition enumeration stored as int, a polymorphic condition interface and the link
 * type.
 */
#pragma once

namespace Gof {

enum class EConditionSK : int {};

struct ILinkCondition {
  // Virtual, so deleting an implementation through ILinkCondition runs its own destructor too.
  virtual ~ILinkCondition() = default;
  DESCRIBED(ILinkCondition)
};

struct SampleConditionLink {
  DESCRIBED(SampleConditionLink)
};

}  // namespace Gof

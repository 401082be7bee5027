/*
 * Declares a flat family of instructions, in which each kind derives directly from BsInstruction.
 */
#pragma once

namespace Sns {

struct BsInstruction {
  // Being virtual, it lets a derived instruction be deleted through a BsInstruction pointer, and
  // it makes the family polymorphic, so dynamic_cast can tell the kinds apart.
  virtual ~BsInstruction() = default;
  DESCRIBED(BsInstruction)
};

struct AccelerateInstruction : BsInstruction {
  DESCRIBED(AccelerateInstruction)
};

struct BuildOrUpradeInstruction : BsInstruction {
  DESCRIBED(BuildOrUpradeInstruction)
};

struct CollectInstruction : BsInstruction {
  DESCRIBED(CollectInstruction)
};

struct ExchangeInstruction : BsInstruction {
  DESCRIBED(ExchangeInstruction)
};

struct ReloadInstruction : BsInstruction {
  DESCRIBED(ReloadInstruction)
};

struct ResearchInstruction : BsInstruction {
  DESCRIBED(ResearchInstruction)
};

struct SearchInstruction : BsInstruction {
  DESCRIBED(SearchInstruction)
};

struct TrainInstruction : BsInstruction {
  DESCRIBED(TrainInstruction)
};

}  // namespace Sns

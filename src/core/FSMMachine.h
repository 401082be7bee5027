/*
 * Declares a state machine that is itself an ITransition, while FSMState stands apart from that
 * hierarchy.
 */
#pragma once

namespace Gof {

struct ITransition {
  virtual ~ITransition() = default;
  DESCRIBED(ITransition)
};

struct FSMMachine : ITransition {
  DESCRIBED(FSMMachine)
};

struct FSMState {
  virtual ~FSMState() = default;
  DESCRIBED(FSMState)
};

}  // namespace Gof

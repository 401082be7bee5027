/*
 * Declares a bare record whose only content is its DESCRIBED hook.
 */
#pragma once

namespace QuvData {

struct DefenseProductiveData {
  DESCRIBED(DefenseProductiveData)
};

}  // namespace QuvData

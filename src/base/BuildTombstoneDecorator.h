/*
 * Declares BuildTombstoneDecorator as a described type without a base class.
 */
#pragma once

namespace QuvData {

struct BuildTombstoneDecorator {
  DESCRIBED(BuildTombstoneDecorator)
};

}  // namespace QuvData

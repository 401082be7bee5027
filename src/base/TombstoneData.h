/*
 * Declares the two records in QuvData; neither has a base class.
 */
#pragma once

namespace QuvData {

struct RecordDeadData {
  DESCRIBED(RecordDeadData)
};

struct TombstoneData {
  DESCRIBED(TombstoneData)
};

}  // namespace QuvData

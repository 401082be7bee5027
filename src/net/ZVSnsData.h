/*
 * Declares ZVSnsData with its two derived types, and the separate UTRefer.
 */
#pragma once

struct UTRefer {
  DESCRIBED(UTRefer)
};

struct ZVSnsData {
  /* Virtual, so that deleting a derived object through a ZVSnsData pointer is well defined. */
  virtual ~ZVSnsData() = default;
  DESCRIBED(ZVSnsData)
};

struct ZVSnsBriskoData : ZVSnsData {
  DESCRIBED(ZVSnsBriskoData)
};

struct ZVSnsWebData : ZVSnsData {
  DESCRIBED(ZVSnsWebData)
};

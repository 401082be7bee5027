/*
 * Declares a type and its nested record, each described separately.
 */
#pragma once

struct BlessingBagUIEdit {
  struct BlessingUIEditData {
    DESCRIBED(BlessingUIEditData)
  };
  DESCRIBED(BlessingBagUIEdit)
};

/*
 * Declares ZVSharedMatRef, a struct without a base that holds its DESCRIBED entry.
 */
#pragma once

struct ZVSharedMatRef {
  DESCRIBED(ZVSharedMatRef)
};

/*
 * Declares the SnsZlib struct, which has no base class.
 */
#pragma once

struct SnsZlib {
  DESCRIBED(SnsZlib)
};

/*
 * Declares RefHelper with RefType scoped inside it.
 */
#pragma once

struct RefHelper {
  struct RefType {
    DESCRIBED(RefType)
  };
  DESCRIBED(RefHelper)
};

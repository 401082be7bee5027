/*
 * Declares QELRandom as a plain struct, not a Component.
 */
#pragma once

struct QELRandom {
  DESCRIBED(QELRandom)
};

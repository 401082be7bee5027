/*
 * Steps a linear congruential generator in unsigned arithmetic, whose wrap-around is well defined,
 * so equal seeds give equal sequences.
 */
#include "game/objects/QELRandom.h"

DESCRIBE(QELRandom) {}

int QELRandom::Rand(int max) {
  mSeed = mSeed * 214013 + 2531011;
  const int value = mSeed >> 16 & 0x7FFF;
  return max == 0 ? value : value % max;
}

// The records that bring the game data enciphered. The loader finds them by their names "e" and "f"
// and their fields by name; key and vector never go into a log.
#pragma once

#include "engine/store/DataAsset.h"

struct BloBundle : DataAsset {
  Array<unsigned char> a;  // the data
  DESCRIBED(BloBundle)
};

struct BloPacker : DataAsset {
  Array<unsigned char> a;  // the initialisation vector
  Array<unsigned char> b;  // the key, scrambled
  DESCRIBED(BloPacker)
};

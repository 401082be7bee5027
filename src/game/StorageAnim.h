/*
 * Declares StorageAnim, an ObjectAnim with a DESCRIBED entry of its own.
 */
#pragma once

#include "game/ObjectAnim.h"

class StorageAnim : public ObjectAnim {
 public:
  DESCRIBED(StorageAnim)
};

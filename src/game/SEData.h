/*
 * Declares four independent records; none derives from or contains another here.
 */
#pragma once

struct DungeonConfig {
  DESCRIBED(DungeonConfig)
};

struct ResourceGaragePacker {
  DESCRIBED(ResourceGaragePacker)
};

struct SEData {
  DESCRIBED(SEData)
};

struct SELimit {
  DESCRIBED(SELimit)
};

#pragma once

struct SpawnPoolManager {
  DESCRIBED(SpawnPoolManager)
};

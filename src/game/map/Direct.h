// The four neighbours of a cell.
#pragma once

enum class Direct : int {
  None = 0,
  Up = 1,  // smaller y
  Down = 2,
  Left = 3,
  Right = 4
};

#pragma once

struct GameInvSort {
  DESCRIBED(GameInvSort)
};

#pragma once

#include "battle/defences/Defence.h"

class JupiterStatue : public Defence {
 public:
  DESCRIBED(JupiterStatue)
};

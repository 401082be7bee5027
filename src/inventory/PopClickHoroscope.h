#pragma once

#include "ui/NewEventDispatcher.h"

class PopClickHoroscope : public NewEventDispatcher {
 public:
  DESCRIBED(PopClickHoroscope)
};

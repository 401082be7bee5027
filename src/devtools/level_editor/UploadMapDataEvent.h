#pragma once

#include "net/ZVSnsEvent.h"

struct UploadMapDataEvent : ZVSnsEvent {
  DESCRIBED(UploadMapDataEvent)
};

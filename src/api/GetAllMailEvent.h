/*
 * Declares the mail and news events, which are independent siblings under ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetAllMailEvent : ZVSnsEvent {
  DESCRIBED(GetAllMailEvent)
};

struct GetNewsByLangEvent : ZVSnsEvent {
  DESCRIBED(GetNewsByLangEvent)
};

struct ReadMailEvent : ZVSnsEvent {
  DESCRIBED(ReadMailEvent)
};

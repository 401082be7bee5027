/*
 * Declares the training events inside the Sns namespace, so code outside it has to qualify their
 * names.
 */
#pragma once

#include "net/ZVSnsEvent.h"

namespace Sns {

struct GetTrainingQueueEvent : ZVSnsEvent {
  DESCRIBED(GetTrainingQueueEvent)
};

struct PurchaseTrainAccelerateEvent : ZVSnsEvent {
  DESCRIBED(PurchaseTrainAccelerateEvent)
};

struct UploadTrainingQueueEvent : ZVSnsEvent {
  DESCRIBED(UploadTrainingQueueEvent)
};

}  // namespace Sns

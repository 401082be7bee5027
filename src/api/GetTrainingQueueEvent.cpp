#include "api/GetTrainingQueueEvent.h"

namespace Sns {

DESCRIBE(GetTrainingQueueEvent, ZVSnsEvent) {}

DESCRIBE(PurchaseTrainAccelerateEvent, ZVSnsEvent) {}

DESCRIBE(UploadTrainingQueueEvent, ZVSnsEvent) {}

}  // namespace Sns

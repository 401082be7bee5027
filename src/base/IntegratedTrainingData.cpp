#include "base/IntegratedTrainingData.h"

namespace QuvData {

DESCRIBE(IntegratedTrainingData) {}

DESCRIBE(IntegratedTrainingData_CArmyRef) {}

}  // namespace QuvData

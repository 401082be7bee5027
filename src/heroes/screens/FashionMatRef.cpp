#include "heroes/screens/FashionMatRef.h"

namespace QuvData {

DESCRIBE(FashionMatRef) {}

DESCRIBE(RenderMatRef) {}

}  // namespace QuvData

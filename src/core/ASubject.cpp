#include "core/ASubject.h"

namespace Gof {

DESCRIBE(ASubject) {}

DESCRIBE(ASubject::ObserverRef) {}

DESCRIBE(IObserver) {}

}  // namespace Gof

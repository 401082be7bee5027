/*
 * Describes IObserver and ASubject to reflection without fields; each ASubject method consists of
 * NOT_BUILT() alone.
 */
#include "core/ASubject.h"

namespace Gof {

DESCRIBE(IObserver) {}

DESCRIBE(ASubject) {}

void ASubject::Attach(Component* /*runner*/, IObserver* /*obser*/) { NOT_BUILT(); }

void ASubject::Detach(Component* /*runner*/) { NOT_BUILT(); }

void ASubject::NotifyChanged() { NOT_BUILT(); }

}  // namespace Gof

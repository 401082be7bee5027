/*
 * Registers the fields of both material records for reflection.
 */
#include "heroes/screens/FashionMatRef.h"

namespace QuvData {

DESCRIBE(RenderMatRef) { FIELDS(render, srcMats); }

DESCRIBE(FashionMatRef) { FIELDS(renders, mats); }

}  // namespace QuvData

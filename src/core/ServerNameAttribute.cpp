/*
 * Gives empty descriptions to two sets of marker types, one at global scope and one in VqJson.
 * Four names stand in both sets, and the namespace block is what ties each description to the
 * right type.
 */
#include "core/ServerNameAttribute.h"

DESCRIBE(IgnoreDefaultAttribute) {}

DESCRIBE(IgnoreFieldAttribute) {}

DESCRIBE(OptionalAttribute) {}

DESCRIBE(ServerNameAttribute) {}

namespace VqJson {

DESCRIBE(CopyAssetsAttribute) {}

DESCRIBE(CopyAttribute) {}

DESCRIBE(IgnoreDefaultAttribute) {}

DESCRIBE(IgnoreFieldAttribute) {}

DESCRIBE(IgnoreNullAttribute) {}

DESCRIBE(InitAttribute) {}

DESCRIBE(IntToFloatAttribute) {}

DESCRIBE(NoDecode) {}

DESCRIBE(NoEncode) {}

DESCRIBE(OptionalAttribute) {}

DESCRIBE(PlusAttribute) {}

DESCRIBE(RetainAttribute) {}

DESCRIBE(ServerNameAttribute) {}

}  // namespace VqJson

/*
 * Declares marker types that hold nothing beyond their description, so a marker says something by
 * its type and not by a value. Four names are declared twice, globally and in VqJson, as separate
 * types.
 */
#pragma once

struct IgnoreDefaultAttribute {
  DESCRIBED(IgnoreDefaultAttribute)
};

struct IgnoreFieldAttribute {
  DESCRIBED(IgnoreFieldAttribute)
};

struct OptionalAttribute {
  DESCRIBED(OptionalAttribute)
};

struct ServerNameAttribute {
  DESCRIBED(ServerNameAttribute)
};

namespace VqJson {

struct CopyAssetsAttribute {
  DESCRIBED(CopyAssetsAttribute)
};

struct CopyAttribute {
  DESCRIBED(CopyAttribute)
};

// Not the same type as ::IgnoreDefaultAttribute. Inside VqJson the plain name finds this one,
// outside it the global one; a using-directive for VqJson at global scope would make the plain
// name ambiguous.
struct IgnoreDefaultAttribute {
  DESCRIBED(IgnoreDefaultAttribute)
};

struct IgnoreFieldAttribute {
  DESCRIBED(IgnoreFieldAttribute)
};

struct IgnoreNullAttribute {
  DESCRIBED(IgnoreNullAttribute)
};

struct InitAttribute {
  DESCRIBED(InitAttribute)
};

struct IntToFloatAttribute {
  DESCRIBED(IntToFloatAttribute)
};

struct NoDecode {
  DESCRIBED(NoDecode)
};

struct NoEncode {
  DESCRIBED(NoEncode)
};

struct OptionalAttribute {
  DESCRIBED(OptionalAttribute)
};

struct PlusAttribute {
  DESCRIBED(PlusAttribute)
};

struct RetainAttribute {
  DESCRIBED(RetainAttribute)
};

struct ServerNameAttribute {
  DESCRIBED(ServerNameAttribute)
};

}  // namespace VqJson

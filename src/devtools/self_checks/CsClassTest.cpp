/*
 * Logs the fields, properties and functions that the description of SubCls holds. The DESCRIBE
 * blocks decide what is listed, not C++ access: privateSubFldA is named there although it is
 * private. A new member needs an entry there before it can appear.
 */
#include "devtools/self_checks/CsClassTest.h"

#include "core/logs/ZVGdb.h"

namespace ZVTools {

DESCRIBE(CsClassTest) { FUNCTIONS(Test); }

void CsClassTest::Test() {
  const Type& type = typeOf<SubCls>();
  for (const Field& field : type.fields) ZVGdb::E("field=" + field.name);
  for (const Property& property : type.properties) ZVGdb::E("property=" + property.name);
  for (const Function& function : type.functions) ZVGdb::E("method=" + function.name);
}

DESCRIBE(CsClassTest::BaseCls) {
  FIELDS(publicBaseFldA);
  PROPERTIES(PublicBasePrpA);
  FUNCTIONS(PublicBaseFuncA, PrivateBaseFuncA);
}

DESCRIBE(CsClassTest::SubCls, CsClassTest::BaseCls) {
  FIELDS(publicSubFldA, privateSubFldA);
  PROPERTIES(PublicSubPrpA, PrivateSubPrpA);
  FUNCTIONS(PublicSubFuncA, PrivateSubFuncA);
}

}  // namespace ZVTools

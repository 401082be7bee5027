#include "devtools/self_checks/CsClassTest.h"

namespace ZVTools {

DESCRIBE(CsClassTest) {}

void CsClassTest::Test() { NOT_BUILT(); }

DESCRIBE(CsClassTest::BaseCls) { FIELDS(publicBaseFldA); }

DESCRIBE(CsClassTest::SubCls, CsClassTest::BaseCls) { FIELDS(publicSubFldA); }

}  // namespace ZVTools

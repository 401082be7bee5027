/*
 * Describes two separate types of the same name; the one in Sns also lists a static, sMessageDlg.
 */
#include "net/BaseServerData.h"

namespace QuvData {

DESCRIBE(BaseServerData) { FIELDS(code, msg); }

void BaseServerData::ShowMessage() const { NOT_BUILT(); }

}  // namespace QuvData

namespace Sns {

DESCRIBE(BaseServerData) {
  FIELDS(code, msg);
  STATICS(sMessageDlg);
}

void BaseServerData::ShowMessage() const { NOT_BUILT(); }

}  // namespace Sns

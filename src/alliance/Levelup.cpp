/*
 * Describes the alliance level-up request, sent under the API name "union.levelupV2", and its
 * result data.
 */
#include "alliance/Levelup.h"

#include "core/ServerNameAttribute.h"

namespace EmpireEvents {

DESCRIBE(Levelup::LevelUpData) {
  FIELDS(code, star, svRes);
  // The server's name for this field is "res", which differs from the member name; code and star
  // carry no such mark.
  MARK(svRes, ServerNameAttribute{"res"});
}

DESCRIBE(Levelup, CommonSnsEvent) {}

Levelup::Levelup() : CommonSnsEvent("union.levelupV2") { NOT_BUILT(); }

void Levelup::response(int /*code*/) { NOT_BUILT(); }

}  // namespace EmpireEvents

/*
 * Registers empty descriptions for five EWarEvent structs and one state enum.
 */
#include "alliance/Data.h"

namespace EWarEvent {

DESCRIBE(Data) {}

DESCRIBE_ENUM(Data::State) { MEMBERS(); }

DESCRIBE(EmpireInfo) {}

DESCRIBE(MemberInfo) {}

DESCRIBE(MemberStatusInfo) {}

DESCRIBE(Settings) {}

}  // namespace EWarEvent

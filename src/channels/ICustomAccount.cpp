/*
 * Describes the account interface and the local user record, both without listed fields.
 */
#include "channels/ICustomAccount.h"

namespace QuvSP {

DESCRIBE(ICustomAccount) {}

DESCRIBE(LocalUserData) {}

}  // namespace QuvSP

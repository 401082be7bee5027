/*
 * Lists the account interface and the fields of the remembered account for reflection.
 */
#include "channels/platform/ICustomAccount.h"

namespace QuvSP {

DESCRIBE(ICustomAccount) {}

DESCRIBE(LocalUserData) { FIELDS(auto_, user, password); }

}  // namespace QuvSP

#include "devtools/panels/EmailDebugLogin.h"

DESCRIBE(EmailDebugLogin, BaseEmail) {}

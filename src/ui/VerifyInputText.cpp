#include "ui/VerifyInputText.h"

DESCRIBE(NameInputText, Component) {}

DESCRIBE(VerifyInputText, Component) {}

DESCRIBE(VerifyInputText2, Component) {}

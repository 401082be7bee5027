#include "ui/UICheckboxEx.h"

DESCRIBE(UICheckboxEx, Component) {}

DESCRIBE_ENUM(UICheckboxEx::Ck_Status) { MEMBERS(); }

#include "tutorial/TutDialog.h"

DESCRIBE(TutDialog, Component) {}

DESCRIBE_ENUM(TutDialog::Mode) { MEMBERS(); }

DESCRIBE_ENUM(TutDialog::Status) { MEMBERS(); }

#include "ui/QuvUIBase.h"

DESCRIBE(QuvUIBase, Component) {}

DESCRIBE_ENUM(QuvUIBase::State) { MEMBERS(Unknown, Opening, Closing, Opened, Closed); }

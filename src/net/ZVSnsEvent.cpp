#include "net/ZVSnsEvent.h"

DESCRIBE(ZVSnsEvent) {}

DESCRIBE_ENUM(ZVSnsEvent::JsonErr) { MEMBERS(); }

DESCRIBE(ZVSnsEvent::DelegateTargetCheck) {}

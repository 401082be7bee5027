#include "ui/NewUIManager.h"

DESCRIBE(NewUIManager, Component) {}

DESCRIBE_ENUM(NewUIManager::NewUIType) { MEMBERS(); }

#include "inventory/ItemDataManager.h"

DESCRIBE(ItemDataManager, Component) {}

DESCRIBE_ENUM(ItemDataManager::cItemEvtName) { MEMBERS(); }

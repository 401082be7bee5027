#include "base/ProductiveManager.h"

DESCRIBE(ProductiveManager, Component) {}

DESCRIBE(ProductiveManager::Segment) {}

#include "game/CollectResource.h"

DESCRIBE(CollectResource, QELObjectUI) {}

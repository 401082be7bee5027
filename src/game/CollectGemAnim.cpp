#include "game/CollectGemAnim.h"

DESCRIBE(CollectGemAnim, Component) {}

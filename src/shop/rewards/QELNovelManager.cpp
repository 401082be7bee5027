#include "shop/rewards/QELNovelManager.h"

DESCRIBE(NovelTreeUI, Component) {}

DESCRIBE(QELNovelManager, Component) {}

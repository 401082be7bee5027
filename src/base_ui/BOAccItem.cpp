#include "base_ui/BOAccItem.h"

DESCRIBE(BOAccItem, Component) {}

DESCRIBE(BOAccItem::UseAccItemEvent, ZVSnsEvent) {}

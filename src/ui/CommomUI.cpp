#include "ui/CommomUI.h"

DESCRIBE(CommomUI, Component) {}

DESCRIBE(CommomUI::UseAccItemEvent, ZVSnsEvent) {}

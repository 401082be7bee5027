#include "ui/BuildUI.h"

DESCRIBE(BuildUI, Component, ZVTools::IEventMessage) {}

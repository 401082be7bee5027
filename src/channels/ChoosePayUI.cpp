#include "channels/ChoosePayUI.h"

DESCRIBE(ChoosePayUI, Component) {}

DESCRIBE(PaySelect, NewEventDispatcher) {}

DESCRIBE(PaySelectEvent, NewBaseEvent) {}

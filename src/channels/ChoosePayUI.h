/*
 * Declares the payment window as a Component, its entries as event dispatchers, and the event type
 * beside them.
 */
#pragma once

#include "engine/object/Component.h"
#include "ui/NewEventDispatcher.h"

class ChoosePayUI : public Component {
 public:
  DESCRIBED(ChoosePayUI)
};

class PaySelect : public NewEventDispatcher {
 public:
  DESCRIBED(PaySelect)
};

struct PaySelectEvent : NewBaseEvent {
  DESCRIBED(PaySelectEvent)
};

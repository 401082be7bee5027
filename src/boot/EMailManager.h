/*
 * Declares two components, EMailManager on top of BaseEmail and UIUserData directly on Component,
 * and two events derived from ZVSnsEvent.
 */
#pragma once

#include "boot/BaseEmail.h"
#include "engine/object/Component.h"
#include "net/ZVSnsEvent.h"

class EMailManager : public BaseEmail {
 public:
  DESCRIBED(EMailManager)
};

class UIUserData : public Component {
 public:
  DESCRIBED(UIUserData)
};

struct UpdateDTEvent : ZVSnsEvent {
  DESCRIBED(UpdateDTEvent)
};

struct UpdateEmailEvent : ZVSnsEvent {
  DESCRIBED(UpdateEmailEvent)
};

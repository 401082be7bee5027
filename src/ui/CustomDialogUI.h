/*
 * Declares CustomDialogUI on QuvUIBase and DialogButton on plain Component.
 */
#pragma once

#include "engine/object/Component.h"
#include "ui/QuvUIBase.h"

class CustomDialogUI : public QuvUIBase {
 public:
  DESCRIBED(CustomDialogUI)
};

class DialogButton : public Component {
 public:
  DESCRIBED(DialogButton)
};

/*
 * Declares the manager as a Component, with its members coming through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

class QuvGameManager : public Component {
 public:
  DESCRIBED(QuvGameManager)
};

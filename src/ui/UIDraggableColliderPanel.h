/*
 * Declares the draggable panel and the contents component that goes with it.
 */
#pragma once

#include "engine/object/Component.h"

class UIDragPanelColliderContents : public Component {
 public:
  DESCRIBED(UIDragPanelColliderContents)
};

class UIDraggableColliderPanel : public Component {
 public:
  enum class DragEffect : int {};
  DESCRIBED(UIDraggableColliderPanel)
};

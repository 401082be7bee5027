// How a screen is opened. Each kind stands in the scene once: whoever opens it again gets the one
// that is there.
//
//   const bool isNew = !*live<UIPetMap>;
//   const Ref<UIPetMap> map = openScreen<UIPetMap>("pets/atlasuis", "UIPetMap");
//
// None when there is no such template, which the log tells.
#pragma once

#include "ui/windows/QuvUIUtility.h"

Node* screenLayer();  // where screens stand: over the city, below all questions
Node* dialogLayer();  // where questions stand

// The bundle is empty for a template of the program itself.
template <class T>
Ref<T> openScreen(const std::string& bundle, const std::string& name, Node* layer = screenLayer()) {
  Ref<T>& screen = *live<T>;
  if (!screen) {
    screen = bundle.empty() ? QuvUIUtility::OpenResUI<T>(layer, name)
                            : QuvUIUtility::OpenUI<T>(nullptr, layer, bundle, name);
  }
  return screen;
}

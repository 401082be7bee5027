// The base of the blessing, horoscope, avatar and tip panels, which NewUIManager shows.
#pragma once

#include "engine/object/Component.h"

class NewBaseUI : public Component {
 public:
  virtual void Close() {}  // lets go of what it holds

 protected:
  // Destroys the widgets of a list, which may dispatch events.
  template <class T>
  void clearSybom(std::vector<Ref<T>>& list) {
    for (const Ref<T>& widget : list) {
      if (widget) clearSybom(*widget);
    }
    list.clear();
  }

 private:
  static void clearSybom(Component& widget);
  DESCRIBED(NewBaseUI)
};

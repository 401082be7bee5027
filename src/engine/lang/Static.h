// Process-wide state: made on first use, and made afresh after Statics::reset(), which each test
// calls, so that no test sees what another left behind.
#pragma once

#include <functional>
#include <memory>

#include "engine/lang/Object.h"

class Statics {
 public:
  // Ends all values, the youngest first.
  static void reset();

 private:
  template <class T>
  friend class Static;
  static void onReset(std::function<void()> end);
};

template <class T>
class Static {
 public:
  constexpr Static() = default;
  Static(const Static&) = delete;
  Static& operator=(const Static&) = delete;

  T& get() {
    if (!value_) {
      value_ = new T();
      Statics::onReset([this] {
        T* ended = value_;
        value_ = nullptr;
        delete ended;
      });
    }
    return *value_;
  }
  T& operator*() { return get(); }
  T* operator->() { return &get(); }
  bool made() const { return value_ != nullptr; }

 private:
  T* value_ = nullptr;  // not freed at the end of the program: others may still use it then
};

// The one object of a class of which a scene holds only one. It names itself when it wakes:
// `*live<BuildUI> = this`.
template <class T>
inline Static<Ref<T>> live;

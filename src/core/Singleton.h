// The one instance of a manager class, made on first use.
#pragma once

namespace Gof {

template <class T>
class Singleton {
 public:
  static T* Instance() {
    static Static<T> instance;
    return &instance.get();
  }

 protected:
  Singleton() = default;
};

}  // namespace Gof

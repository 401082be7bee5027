// The one instance of a manager class, made on first use. It is an Object, so that scripts can hold
// it and callbacks of a manager end with it.
#pragma once

namespace Gof {

template <class T>
class Singleton : public Object {
 public:
  static T* Instance() {
    static Static<T> instance;
    return &instance.get();
  }

 protected:
  Singleton() = default;
};

}  // namespace Gof

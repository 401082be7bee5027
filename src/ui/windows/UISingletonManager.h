// One hidden node that outlives all scenes and carries one component of each class that wants to be
// the only one of its kind.
#pragma once

#include "engine/object/Component.h"

class UISingletonManager : public Component {
 public:
  static constexpr const char* SingletonName = "_UISingletonManager";

  static UISingletonManager* Instance();  // made when it is missing
  static bool IsCreated();
  template <class T>
  T* Singleton() {
    return static_cast<T*>(Singleton(typeOf<T>()));
  }
  Component* Singleton(const Type& type);

  void onWake() override;

 private:
  std::vector<Ref<Component>> mSingletons;
  DESCRIBED(UISingletonManager)
};

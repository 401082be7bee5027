// What can be destroyed while others still hold it (nodes, components, assets), and the handle
// through which they hold it. A Ref reads as none from the destroy call on; the memory itself goes
// later, so a function that destroys its own object may finish.
#pragma once

#include <array>
#include <cstddef>
#include <cstdint>
#include <type_traits>
#include <typeinfo>

#include "engine/reflect/Described.h"

class Object {
 public:
  // Shared by an object and its handles; outlives the object as long as a handle remains.
  struct Life {
    int holders = 1;
    bool alive = true;
  };

  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;
  virtual ~Object() {
    endLife();
    release(life_);
  }

  bool alive() const { return life_->alive; }
  // From here on every handle to this object reads as none.
  void endLife() { life_->alive = false; }
  Life* life() const { return life_; }

  static Life* hold(Life* life) {
    if (life) ++life->holders;
    return life;
  }
  static void release(Life* life) {
    if (life && --life->holders == 0) delete life;
  }

 protected:
  Object() : life_(new Life) {}

 private:
  Life* life_;
  DESCRIBED(Object)
};

[[noreturn]] void referenceIsNone(const char* signature);  // of a function that names T

// A checked handle to an Object. T may be an incomplete type, and it may be an interface that the
// object implements.
template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* target) : Ref(target, lifeOf(target)) {}
  Ref(T* target, Object::Life* life) : target_(target), life_(Object::hold(life)) {}
  Ref(const Ref& other) : Ref(other.target_, other.life_) {}
  Ref(Ref&& other) noexcept : target_(other.target_), life_(other.life_) {
    other.target_ = nullptr;
    other.life_ = nullptr;
  }
  template <class U>
  requires(!std::is_same_v<U, T> && std::is_convertible_v<U*, T*>) Ref(const Ref<U>& other)
      : Ref(static_cast<T*>(other.get()), other.life()) {}
  ~Ref() { Object::release(life_); }

  Ref& operator=(Ref other) noexcept {
    std::swap(target_, other.target_);
    std::swap(life_, other.life_);
    return *this;
  }

  T* get() const { return life_ && life_->alive ? target_ : nullptr; }
  // Throw when it is none: a screen that lacks a part logs that, and the game goes on.
  T* operator->() const { return &**this; }
  T& operator*() const {
    if (T* target = get()) return *target;
    referenceIsNone(__PRETTY_FUNCTION__);
  }
  explicit operator bool() const { return get() != nullptr; }
  operator T*() const { return get(); }
  Object::Life* life() const { return life_; }

  template <class U>
  bool operator==(const Ref<U>& other) const {
    return static_cast<const void*>(get()) == static_cast<const void*>(other.get());
  }
  template <class U>
  bool operator==(U* other) const {
    return get() == other;
  }
  bool operator==(std::nullptr_t) const { return get() == nullptr; }

 private:
  static Object::Life* lifeOf(T* target) {
    if (!target) return nullptr;
    if constexpr (std::is_convertible_v<T*, const Object*>) {
      return static_cast<const Object*>(target)->life();
    } else {
      const auto* object = dynamic_cast<const Object*>(target);
      return object ? object->life() : nullptr;
    }
  }

  T* target_ = nullptr;
  Object::Life* life_ = nullptr;
};

// The same as dynamic_cast, for what battles ask thousands of times in each step: it remembers
// which classes are a T, as long as no other one takes their place. Only for the main thread.
template <class T, class From>
T* fastCast(From* object) {
  if constexpr (std::is_convertible_v<From*, T*>) return object;
  struct Answer {
    const std::type_info* type = nullptr;
    bool fits = false;
  };
  static std::array<Answer, 256> answers;
  if (!object) return nullptr;
  const std::type_info& type = typeid(*object);
  Answer& answer = answers[reinterpret_cast<std::uintptr_t>(&type) / 8 % answers.size()];
  if (answer.type != &type) answer = {&type, dynamic_cast<T*>(object) != nullptr};
  return answer.fits ? static_cast<T*>(object) : nullptr;
}

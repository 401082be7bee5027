// Callbacks. A Delegate is an owner and a function: two are equal when both are, and one whose
// owner has been destroyed is gone and does nothing. An Event calls several of them in turn.
#pragma once

#include <algorithm>
#include <cstring>
#include <functional>
#include <memory>
#include <vector>

#include "engine/lang/Object.h"

// Who a callback belongs to. An Object is only watched; a shared record is kept alive; anything
// else must live as long as the program.
class Owner {
 public:
  Owner() = default;
  Owner(std::nullptr_t) {}
  template <class T>
  Owner(T* target) : identity_(target) {
    if (!target) return;
    if constexpr (std::is_polymorphic_v<T>) {  // an interface may belong to an Object
      identity_ = dynamic_cast<const void*>(target);
      watch(dynamic_cast<const Object*>(target));
    }
    if constexpr (requires { target->shared_from_this(); }) kept_ = target->shared_from_this();
  }
  template <class T>
  Owner(const Ref<T>& target) : Owner(target.get()) {}
  template <class T>
  Owner(const std::shared_ptr<T>& target) : Owner(target.get()) {
    kept_ = target;
  }

  bool gone() const { return !identity_ || (watched_ && !object_); }
  // The owner as a component, node or asset; none for other kinds.
  const Object* object() const { return object_.get(); }
  bool operator==(const Owner& other) const { return identity_ == other.identity_; }

  // The owner of callbacks that belong to nobody and always run.
  static Owner always() {
    static const char token = 0;
    return Owner(&token);
  }

 private:
  void watch(const Object* object) {
    object_ = object;
    watched_ = object != nullptr;
  }

  const void* identity_ = nullptr;
  Ref<const Object> object_;
  std::shared_ptr<const void> kept_;
  bool watched_ = false;
};

template <class Signature>
class Delegate;

template <class R, class... Args>
class Delegate<R(Args...)> {
 public:
  Delegate() = default;
  Delegate(std::nullptr_t) {}

  template <class T, class M>
  requires std::is_member_function_pointer_v<M> Delegate(T* owner, M method)
      : Delegate(Owner(owner), owner, method) {}
  template <class T, class M>
  requires std::is_member_function_pointer_v<M> Delegate(const Ref<T>& owner, M method)
      : Delegate(Owner(owner), owner.get(), method) {}
  template <class T, class M>
  requires std::is_member_function_pointer_v<M> Delegate(const std::shared_ptr<T>& owner, M method)
      : Delegate(Owner(owner), owner.get(), method) {}

  // A lambda equals only copies of the same Delegate.
  template <class F>
  requires std::is_invocable_r_v<R, F&, Args...> Delegate(Owner owner, F call)
      : callback_(std::make_shared<Callback>(std::move(owner), std::move(call))) {}

  // No callback, no owner, or an owner that has been destroyed.
  bool gone() const { return !callback_ || callback_->owner.gone(); }
  explicit operator bool() const { return !gone(); }
  const Owner& owner() const {
    static const Owner none;
    return callback_ ? callback_->owner : none;
  }

  // A gone callback is skipped; one with a result then gives the default value.
  R operator()(Args... args) const {
    if (gone()) return R();
    const auto callback = callback_;  // this Delegate may be replaced or end inside the call
    return callback->call(std::forward<Args>(args)...);
  }

  bool operator==(const Delegate& other) const {
    if (callback_ == other.callback_) return true;
    return callback_ && other.callback_ && callback_->owner == other.callback_->owner &&
           callback_->method && other.callback_->method &&
           *callback_->method == *other.callback_->method &&
           std::memcmp(callback_->bytes, other.callback_->bytes, sizeof(Callback::bytes)) == 0;
  }
  bool operator==(std::nullptr_t) const { return !callback_; }

 private:
  struct Callback {
    Callback(Owner owner, std::function<R(Args...)> call)
        : owner(std::move(owner)), call(std::move(call)) {}
    Owner owner;
    std::function<R(Args...)> call;
    const std::type_info* method = nullptr;  // type and bytes of a method pointer, for equality
    char bytes[2 * sizeof(void*)] = {};
  };

  template <class T, class M>
  Delegate(Owner owner, T* target, M method) {
    auto callback =
        std::make_shared<Callback>(std::move(owner), [target, method](Args... args) -> R {
          return (target->*method)(std::forward<Args>(args)...);
        });
    static_assert(sizeof(M) <= sizeof(callback->bytes));
    callback->method = &typeid(M);
    std::memcpy(callback->bytes, &method, sizeof(M));
    callback_ = std::move(callback);
  }

  std::shared_ptr<const Callback> callback_;
};

using Action = Delegate<void()>;

// Logs the exception that a receiver is throwing; the other receivers are still called.
void receiverFailed();

// Calls its receivers in the order added. A receiver may add and remove receivers, and end the
// Event: what is added joins at the next call, what is removed is skipped at once.
template <class... Args>
class Event {
 public:
  using Receiver = Delegate<void(Args...)>;

  Event() = default;
  Event(Event&&) = default;
  Event& operator=(Event&&) = default;

  Event& operator+=(Receiver receiver) {
    std::erase_if(receivers_, [](const Entry& entry) { return entry->gone(); });
    receivers_.push_back(std::make_shared<Receiver>(std::move(receiver)));
    return *this;
  }
  Event& operator-=(const Receiver& receiver) {
    for (auto place = receivers_.end(); place != receivers_.begin();) {
      if (!(**--place == receiver)) continue;
      **place = nullptr;  // for calls under way
      receivers_.erase(place);
      break;
    }
    return *this;
  }
  void clear() {
    for (const Entry& entry : receivers_) *entry = nullptr;
    receivers_.clear();
  }
  bool contains(const Receiver& receiver) const {
    return std::any_of(receivers_.begin(), receivers_.end(),
                       [&](const Entry& entry) { return *entry == receiver; });
  }
  bool empty() const {
    for (const Entry& entry : receivers_) {
      if (!entry->gone()) return false;
    }
    return true;
  }

  void operator()(Args... args) const {
    const std::vector<Entry> present = receivers_;
    for (const Entry& entry : present) {
      try {
        (*entry)(args...);
      } catch (...) {
        receiverFailed();
      }
    }
  }

 private:
  using Entry = std::shared_ptr<Receiver>;
  std::vector<Entry> receivers_;
};

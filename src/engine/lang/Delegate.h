// Callbacks. A Delegate is an owner and a function: two are equal when both are, and one whose
// owner has been destroyed is gone and does nothing. An Event calls several of them in turn.
#pragma once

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
  template <class T>
  Owner(T* target) : identity_(target) {
    if constexpr (std::is_convertible_v<T*, const Object*>) {
      if (target) object_ = Ref<const Object>(target);
      watched_ = true;
    } else if constexpr (requires { target->shared_from_this(); }) {
      if (target) kept_ = target->shared_from_this();
    }
  }
  template <class T>
  Owner(const Ref<T>& target) : Owner(target.get()) {}
  template <class T>
  Owner(const std::shared_ptr<T>& target) : identity_(target.get()), kept_(target) {}

  bool gone() const { return !identity_ || (watched_ && !object_); }
  const void* identity() const { return identity_; }
  // The owner as a component, node or asset; none for other kinds.
  const Object* object() const { return object_.get(); }

  // The owner of callbacks that belong to nobody and always run.
  static Owner always() {
    static const char token = 0;
    return Owner(&token);
  }

 private:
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
  requires std::is_member_function_pointer_v<M> Delegate(T* owner, M method) : owner_(owner) {
    // Equality needs the bytes of the method pointer; none of ours is longer than two words.
    static_assert(sizeof(M) <= sizeof(Function::method));
    auto function = std::make_shared<Function>();
    std::memcpy(function->method, &method, sizeof(M));
    function->call = [owner, method](Args... args) -> R {
      return (owner->*method)(std::forward<Args>(args)...);
    };
    function_ = std::move(function);
  }
  template <class T, class M>
  requires std::is_member_function_pointer_v<M> Delegate(const Ref<T>& owner, M method)
      : Delegate(owner.get(), method) {}
  template <class T, class M>
  requires std::is_member_function_pointer_v<M> Delegate(const std::shared_ptr<T>& owner, M method)
      : Delegate(owner.get(), method) {
    owner_ = Owner(owner);
  }

  // A lambda equals only copies of the same Delegate.
  template <class F>
  requires std::is_invocable_r_v<R, F&, Args...> Delegate(Owner owner, F call)
      : owner_(std::move(owner)) {
    auto function = std::make_shared<Function>();
    function->call = std::move(call);
    function_ = std::move(function);
  }

  // No callback, no owner, or an owner that has been destroyed.
  bool gone() const { return !function_ || owner_.gone(); }
  explicit operator bool() const { return !gone(); }
  const Owner& owner() const { return owner_; }

  // A gone callback is skipped; one with a result then gives the default value.
  R operator()(Args... args) const {
    if (gone()) return R();
    const std::shared_ptr<const Function> function = function_;  // it may replace itself
    return function->call(std::forward<Args>(args)...);
  }

  bool operator==(const Delegate& other) const {
    if (function_ == other.function_) return true;
    return function_ && other.function_ && owner_.identity() == other.owner_.identity() &&
           function_->method[0] != 0 &&
           std::memcmp(function_->method, other.function_->method, sizeof(Function::method)) == 0;
  }
  bool operator==(std::nullptr_t) const { return !function_; }

 private:
  struct Function {
    std::function<R(Args...)> call;
    std::uintptr_t method[2] = {};  // all zero for a lambda
  };

  Owner owner_;
  std::shared_ptr<const Function> function_;
};

using Action = Delegate<void()>;

// Calls its receivers in the order added. A receiver may add and remove receivers: what is added
// joins at the next call, what is removed is skipped at once.
template <class... Args>
class Event {
 public:
  using Receiver = Delegate<void(Args...)>;

  Event& operator+=(Receiver receiver) {
    receivers_.push_back(std::move(receiver));
    return *this;
  }
  Event& operator-=(const Receiver& receiver) {
    for (std::size_t i = receivers_.size(); i-- > 0;) {
      if (!(receivers_[i] == receiver)) continue;
      removeAt(i);
      break;
    }
    return *this;
  }
  void clear() {
    for (std::size_t i = receivers_.size(); i-- > 0;) removeAt(i);
  }
  bool empty() const {
    for (const Receiver& receiver : receivers_) {
      if (!receiver.gone()) return false;
    }
    return true;
  }

  void operator()(Args... args) {
    const Walk walk(*this);
    const std::size_t count = receivers_.size();
    for (std::size_t i = 0; i < count && i < receivers_.size(); ++i) {
      const Receiver receiver = receivers_[i];
      receiver(args...);
    }
  }

 private:
  // While a call is under way removed places stay empty, so that no receiver is skipped or
  // repeated.
  struct Walk {
    explicit Walk(Event& event) : event(event) { ++event.walks_; }
    ~Walk() {
      if (--event.walks_ == 0) {
        std::erase_if(event.receivers_, [](const Receiver& receiver) { return receiver.gone(); });
      }
    }
    Event& event;
  };

  void removeAt(std::size_t i) {
    if (walks_ > 0) {
      receivers_[i] = Receiver();
    } else {
      receivers_.erase(receivers_.begin() + static_cast<std::ptrdiff_t>(i));
    }
  }

  std::vector<Receiver> receivers_;
  int walks_ = 0;
};

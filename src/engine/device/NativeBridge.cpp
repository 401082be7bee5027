/*
 * Keeps functions in a table by target and function name, and runs them for callers that know only
 * the two names. A call hands its result straight back, while an answer is queued with MainThread
 * and reaches its scene object later.
 */
#include "engine/device/NativeBridge.h"

#include "engine/object/Scene.h"
#include "engine/time/MainThread.h"

namespace {
using Functions = std::unordered_map<std::string, NativeBridge::Function>;
Static<std::unordered_map<std::string, Functions>> targets_;
}  // namespace

bool NativeBridge::has(const std::string& target) { return targets_->contains(target); }

void NativeBridge::add(const std::string& target, const std::string& function, Function call) {
  (*targets_)[target][function] = std::move(call);
}

void NativeBridge::remove(const std::string& target) { targets_->erase(target); }

Value NativeBridge::call(const std::string& target, const std::string& function,
                         const std::vector<Value>& arguments) {
  const auto functions = targets_->find(target);
  if (functions == targets_->end()) {
    Log::warning("no native target {}, so nothing answers {}", target, function);
    return {};
  }
  const auto found = functions->second.find(function);
  if (found == functions->second.end()) {
    Log::warning("the native target {} has no function {}", target, function);
    return {};
  }
  const Function call = found->second;  // it may take its target away
  Value result;
  // The result is assigned only once the call has returned, so a call that ends early leaves the
  // empty Value.
  guarded(target + "." + function, [&] { result = call(arguments); });
  return result;
}

// The text may hold secrets: the log gets names only.
void NativeBridge::answer(std::string object, std::string handler, std::string text) {
  // The lambda holds copies of the three strings, as it may run after this function has returned.
  // The object is looked up only then, so one removed meanwhile gives a warning.
  MainThread::post([=] {
    Node* const node = Scene::find(object);
    if (!node) {
      Log::warning("no scene object {} takes the native answer {}", object, handler);
    } else {
      node->send(handler, text, true);
    }
  });
}

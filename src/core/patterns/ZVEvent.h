// A process-wide event without arguments, one for each class that derives from it:
//
//   struct LanguageChanged : ZVFramework::ZVEvent<LanguageChanged> {};
//   LanguageChanged::Register({this, &OptionUI::Refresh});
#pragma once

namespace ZVFramework {

template <class T>
class ZVEvent {
 public:
  static void Register(const Action& onEvent) { *sOnEvent += onEvent; }
  static void UnRegister(const Action& onEvent) { *sOnEvent -= onEvent; }
  static void Trigger() { (*sOnEvent)(); }

 private:
  static inline Static<Event<>> sOnEvent;
};

}  // namespace ZVFramework

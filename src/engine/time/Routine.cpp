#include "engine/time/Routine.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"

Wait nextFrame() { return Wait(); }
Wait endOfFrame() { return Wait{Wait::EndOfFrame, {}}; }
Wait nextStep() { return Wait{Wait::NextStep, {}}; }
Wait until(std::function<bool()> condition) { return Wait{Wait::Until, std::move(condition)}; }
Wait seconds(float gameTime) {
  const double end = Clock::now() + gameTime - 1e-6;
  return until([end] { return Clock::now() >= end; });
}

namespace {

struct Run {
  int number = 0;
  Ref<Component> owner;
  const Component* ownerAddress = nullptr;
  std::string name;
  Routine::Handle handle;
  bool onSteps = false;  // frame waits of this owner are served on steps
  bool stopped = false, resuming = false;
  ~Run() { handle.destroy(); }
};

struct Runs {
  std::vector<std::shared_ptr<Run>> all;
  int numbers = 0;
};
Static<Runs> runs_;

// The innermost routine that is being waited for.
Routine::Handle innermost(Routine::Handle handle) {
  while (handle.promise().inner) handle = handle.promise().inner;
  return handle;
}

bool due(const Run& run, const Wait& wait, Routines::Moment moment) {
  const Routines::Moment frames = run.onSteps ? Routines::Moment::Step : Routines::Moment::Frame;
  switch (wait.kind) {
    case Wait::NextFrame:
      return moment == frames;
    case Wait::Until:
      return moment == frames && (!wait.over || wait.over());
    case Wait::NextStep:
      return moment == Routines::Moment::Step;
    case Wait::EndOfFrame:
      return moment == Routines::Moment::EndOfFrame;
  }
  return false;
}

// Runs to the next wait of the whole chain; a finished inner routine hands over to the one around
// it.
void resume(Run& run) {
  run.resuming = true;
  for (;;) {
    std::vector<Routine::Handle> chain{run.handle};
    while (chain.back().promise().inner) chain.push_back(chain.back().promise().inner);
    chain.back().resume();
    if (chain.back().promise().inner)
      continue;  // it has just begun to wait for another: start that
    if (!chain.back().done() || chain.size() == 1) break;
    chain[chain.size() - 2].promise().inner = nullptr;
  }
  run.resuming = false;
  if (!run.handle.done()) return;
  run.stopped = true;
  if (const std::exception_ptr error = run.handle.promise().error) {
    guarded("a routine", [&] { std::rethrow_exception(error); });
  }
}

}  // namespace

int Routines::start(Component& owner, Routine routine) {
  if (!owner.alive() || !owner.node().activeInScene()) {
    Log::warning("no routine starts on the inactive node {}", owner.node().path());
    return 0;
  }
  auto run = std::make_shared<Run>();
  run->number = ++runs_->numbers;
  run->owner = &owner;
  run->ownerAddress = &owner;
  run->name = std::move(routine.name_);
  run->handle = std::exchange(routine.handle_, nullptr);
  run->onSteps = owner.type().marks.find<FramesOnSteps>() != nullptr;
  runs_->all.push_back(run);
  ::resume(*run);
  return run->number;
}

void Routines::stop(int number) {
  for (const auto& run : runs_->all) run->stopped |= run->number == number;
}
void Routines::stop(const Component& owner) {
  if (!runs_.made()) return;
  for (const auto& run : runs_->all) run->stopped |= run->ownerAddress == &owner;
}
void Routines::stop(const Component& owner, std::string_view name) {
  for (const auto& run : runs_->all)
    run->stopped |= run->ownerAddress == &owner && run->name == name;
}
bool Routines::running(int number) {
  return std::ranges::any_of(
      runs_->all, [&](const auto& run) { return run->number == number && !run->stopped; });
}

void Routines::resume(Moment moment) {
  const std::vector<std::shared_ptr<Run>> present =
      runs_->all;  // what starts now has had its stretch
  for (const auto& run : present) {
    if (run->stopped || run->resuming) continue;
    bool goesOn = false;
    guarded("the condition of a routine",
            [&] { goesOn = due(*run, innermost(run->handle).promise().wait, moment); });
    if (goesOn && !run->stopped) ::resume(*run);
  }
  std::erase_if(runs_->all, [](const auto& run) { return run->stopped && !run->resuming; });
}

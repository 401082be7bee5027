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
  std::string name;
  Routine::Handle handle;
  bool onSteps = false;  // frame waits of this owner are served on steps
  bool stopped = false, resuming = false;
  std::int64_t frame = 0, step = 0;  // when the present wait began

  bool ended() const { return stopped || !owner; }
  ~Run() { handle.destroy(); }
};

struct Runs {
  std::vector<std::unique_ptr<Run>> all;
  int numbers = 0;
};
Static<Runs> runs_;

// A wait that began in this very frame or step is not over yet.
bool due(const Run& run, Routines::Moment moment) {
  Routine::Handle innermost = run.handle;
  while (innermost.promise().inner) innermost = innermost.promise().inner;
  const Wait& wait = innermost.promise().wait;
  if (wait.kind == Wait::EndOfFrame) return moment == Routines::Moment::EndOfFrame;
  const bool onSteps = run.onSteps || wait.kind == Wait::NextStep;
  if (moment != (onSteps ? Routines::Moment::Step : Routines::Moment::Frame)) return false;
  if (onSteps ? run.step == Clock::step() : run.frame == Clock::frame()) return false;
  return !wait.over || wait.over();
}

// Runs to the next wait of the whole chain; a finished inner routine hands over to the one around
// it.
void goOn(Run& run) {
  run.resuming = true;
  for (;;) {
    Routine::Handle outer, innermost = run.handle;
    while (innermost.promise().inner) {
      outer = innermost;
      innermost = innermost.promise().inner;
    }
    innermost.resume();
    if (innermost.promise().inner) continue;  // it has just begun to wait for another: start that
    if (!innermost.done() || !outer) break;
    outer.promise().inner = nullptr;
  }
  run.resuming = false;
  run.frame = Clock::frame();
  run.step = Clock::step();
  if (!run.handle.done()) return;
  run.stopped = true;
  if (const std::exception_ptr error = run.handle.promise().error) std::rethrow_exception(error);
}

// Whatever a routine or its condition throws ends it.
template <class Call>
void endOnError(Run& run, Call call) {
  try {
    call();
  } catch (...) {
    run.stopped = true;
    Log::exception(run.owner ? "a routine of " + run.owner->node().path() : "a routine");
  }
}

}  // namespace

int Routines::start(Component& owner, Routine routine) {
  if (!owner.alive() || !owner.node().activeInScene()) {
    Log::warning("no routine starts on the inactive node {}", owner.node().path());
    return 0;
  }
  Run& run = *runs_->all.emplace_back(std::make_unique<Run>());
  run.number = ++runs_->numbers;
  run.owner = &owner;
  run.name = std::move(routine.name_);
  run.handle = std::exchange(routine.handle_, nullptr);
  run.onSteps = owner.framesOnSteps();
  endOnError(run, [&] { goOn(run); });
  return run.number;
}

namespace {
template <class Condition>
void stopWhere(Condition condition) {
  if (!runs_.made()) return;
  for (const auto& run : runs_->all) run->stopped |= condition(*run);
}
}  // namespace

void Routines::stop(int number) {
  stopWhere([&](const Run& run) { return run.number == number; });
}
void Routines::stop(const Component& owner) {
  stopWhere([&](const Run& run) { return run.owner == &owner; });
}
void Routines::stop(const Component& owner, std::string_view name) {
  stopWhere([&](const Run& run) { return run.owner == &owner && run.name == name; });
}
bool Routines::running(int number) {
  return std::ranges::any_of(
      runs_->all, [&](const auto& run) { return run->number == number && !run->ended(); });
}

void Routines::resume(Moment moment) {
  const std::size_t present = runs_->all.size();  // what starts now has had its stretch
  for (std::size_t i = 0; i < present; ++i) {
    Run& run = *runs_->all[i];
    if (run.ended() || run.resuming) continue;
    endOnError(run, [&] {
      if (due(run, moment) && !run.ended()) goOn(run);
    });
  }
  removeEnded();
}

void Routines::removeEnded() {
  if (!runs_.made()) return;
  std::vector<std::unique_ptr<Run>>& all = runs_->all;
  const auto ended = std::stable_partition(
      all.begin(), all.end(), [](const auto& run) { return !run->ended() || run->resuming; });
  // What they held may start further routines when it goes.
  const std::vector<std::unique_ptr<Run>> removed(std::make_move_iterator(ended),
                                                  std::make_move_iterator(all.end()));
  all.erase(ended, all.end());
}

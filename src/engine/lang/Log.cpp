#include "engine/lang/Log.h"

#include <cxxabi.h>
#include <dlfcn.h>
#include <execinfo.h>

#include "engine/lang/Static.h"

namespace {

bool printing_ = true;
Static<Event<const LogEntry&>> entries_;
Static<std::map<std::string, int>> told_;  // how often, by error or place of an exception

// "void Army::step()" for a mangled symbol.
std::string demangled(const char* symbol) {
  int status = 0;
  const std::unique_ptr<char, decltype(&std::free)> name(
      abi::__cxa_demangle(symbol, nullptr, nullptr, &status), &std::free);
  return status == 0 ? name.get() : symbol;
}

// Where the latest exception of this thread was thrown: once it is caught, its stack is gone.
struct Thrown {
  void* frames[48];
  int count = 0;
};
thread_local Thrown thrown_;

std::string described(void* const* frames, int count) {
  std::string stack;
  for (int i = 1; i < count; ++i) {
    Dl_info info{};
    if (!dladdr(frames[i], &info) || !info.dli_sname) continue;
    stack += demangled(info.dli_sname) + "\n";
  }
  return stack;
}

// The same fault at each frame would fill the disk.
bool isToldTooOften(const std::string& fault) {
  constexpr int most = 100;
  static std::mutex mutex;  // the server logs from many threads
  int times = 0;
  {
    const std::lock_guard lock(mutex);
    if (told_->size() > 1000) told_->clear();
    times = ++(*told_)[fault];
  }
  if (times == most + 1) Log::warning("this comes again and again and is told no more: {}", fault);
  return times > most;
}

}  // namespace

// Stands before the one of the standard library, which it calls.
void __cxxabiv1::__cxa_throw(void* object, std::type_info* type, void (*end)(void*)) {
  using Throw = void(void*, std::type_info*, void (*)(void*));
  static auto* const next = reinterpret_cast<Throw*>(dlsym(RTLD_NEXT, "__cxa_throw"));
  thrown_.count = backtrace(thrown_.frames, std::size(thrown_.frames));
  next(object, type, end);
  std::abort();
}

Event<const LogEntry&>& Log::entries() { return *entries_; }
void Log::printing(bool on) { printing_ = on; }

std::string Log::callStack() {
  void* frames[48];
  return described(frames, backtrace(frames, 48));
}

void Log::write(LogKind kind, std::string message) {
  if (kind == LogKind::Error && isToldTooOften(message)) return;
  static constexpr const char* labels[] = {"",
                                           "warning: ", "error: ", "assertion: ", "exception: "};
  if (printing_) std::fprintf(stderr, "%s%s\n", labels[static_cast<int>(kind)], message.c_str());
  // A receiver that logs while it hears of an entry must not start a circle without end.
  static thread_local int depth = 0;
  if (depth > 3) return;
  ++depth;
  LogEntry entry{kind, std::move(message), ""};
  if (kind >= LogKind::Error && !entries_->empty()) {
    entry.stack = kind == LogKind::Exception ? described(thrown_.frames, thrown_.count)  //
                                             : callStack();
  }
  entries()(entry);
  --depth;
}

void referenceIsNone(const char* signature) {
  const std::string_view all = signature;
  const std::size_t start = all.find("T = ") + 4;
  const std::string_view name = all.substr(start, all.find_first_of(";]", start) - start);
  throw std::logic_error(fmt::format("a reference to {} is none or destroyed", name));
}

void Log::exception(std::string_view where) {
  if (isToldTooOften(std::string(where))) return;
  try {
    throw;
  } catch (const std::exception& error) {
    write(LogKind::Exception, fmt::format("{} (in {})", error.what(), where));
  } catch (...) {
    write(LogKind::Exception, fmt::format("unknown exception (in {})", where));
  }
}

void receiverFailed() { Log::exception("a receiver of an event"); }

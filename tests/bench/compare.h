// Times two ways to do the same thing side by side.
#pragma once

#include <chrono>
#include <cstdio>
#include <ctime>

namespace bench {

// How long the processor works on a call.
template <class Call>
double milliseconds(const Call& call) {
  const auto now = [] {
    std::timespec time{};
    clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
  };
  const double start = now();
  call();
  return now() - start;
}

// The best of several rounds each, taken in turns so that both see the same machine.
template <class A, class B>
void compare(const char* what, A measured, B plain) {
  const auto time = [](auto& call) {
    const auto start = std::chrono::steady_clock::now();
    call();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start)
        .count();
  };
  double best = 1e9, plainBest = 1e9;
  for (int round = 0; round < 15; ++round) {
    best = std::min(best, time(measured));
    plainBest = std::min(plainBest, time(plain));
  }
  std::printf("%s: %.2f ms, plain %.2f ms, ratio %.1f\n", what, best, plainBest, best / plainBest);
}

}  // namespace bench

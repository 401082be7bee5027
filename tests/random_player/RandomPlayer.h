// Somebody who taps whatever is on the screen, most likely what he has tapped least, and now and
// then drags, types or waits. He tells each tap, so that the last ones are known whatever happens.
#pragma once

#include <random>
#include <thread>

#include "engine/input/Input.h"
#include "engine/widgets/Driver.h"

class RandomPlayer {
 public:
  explicit RandomPlayer(unsigned seed) : chance_(seed) {}

  // False when he has tried everything there is, again and again, and nothing leads on.
  bool tap() {
    std::vector<Driver::Choice> choices = Driver::choices();
    if (!leadsOn(choices)) return false;
    if (choices.empty()) {  // the server needs real time, as for attacks on an empty city
      std::this_thread::sleep_for(std::chrono::milliseconds(50));
      return Driver::wait(1), true;
    }
    const Driver::Choice choice = leastTapped(choices);
    std::printf("tap %d: %s (%s)\n", ++taps_, choice.texts.c_str(), choice.path.c_str());
    std::fflush(stdout);
    act(choice.place);
    Driver::wait(0.1f * static_cast<float>(below(below(8) == 0 ? 100 : 10)));
    return true;
  }

 private:
  int below(int limit) { return static_cast<int>(chance_() % static_cast<unsigned>(limit)); }

  // The same things in other rows and with other numbers are one thing.
  static std::string kind(const Driver::Choice& choice) {
    std::string name = choice.path + " " + choice.texts;
    std::erase_if(name, [](unsigned char letter) { return std::isdigit(letter); });
    return name;
  }

  Driver::Choice leastTapped(const std::vector<Driver::Choice>& choices) {
    int least = INT_MAX;
    std::vector<Driver::Choice> rare;
    for (const Driver::Choice& choice : choices) {
      const int times = tapped_[kind(choice)];
      if (times < least) rare.clear();
      least = std::min(least, times);
      if (times == least) rare.push_back(choice);
    }
    std::vector<Driver::Choice> ends;  // now and then he breaks off what has begun
    std::ranges::copy_if(choices, std::back_inserter(ends), [](const Driver::Choice& choice) {
      return choice.texts == "X" || choice.texts == "Skip" || choice.texts == "Return home";
    });
    const auto& from = !ends.empty() && below(8) == 0 ? ends : below(5) > 0 ? rare : choices;
    const Driver::Choice choice = from[below(static_cast<int>(from.size()))];
    ++tapped_[kind(choice)];
    return choice;
  }

  // As people do: mostly once, now and then twice, now and then on and on.
  void click(Vec2 place) {
    const int mood = below(20);
    for (int i = mood == 0 ? 3 + below(20) : mood < 4 ? 2 : 1; i > 0; --i) {
      Driver::click(place);
      if (i > 1) Driver::wait(0.03f * static_cast<float>(below(10)));
    }
  }

  void act(Vec2 place) {
    const Vec2 elsewhere{static_cast<float>(below(480)), static_cast<float>(below(270))};
    switch (below(20)) {
      case 0:
        return Driver::drag(place, elsewhere);
      case 1:
        return click(elsewhere);
      default:
        click(place);
        if (below(4) == 0) Driver::type("12");
    }
  }

  // Whether the screen still changes as he taps.
  bool leadsOn(const std::vector<Driver::Choice>& choices) {
    std::set<std::string> present;
    for (const Driver::Choice& choice : choices) present.insert(kind(choice));
    if (present != last_) unchanged_ = 0;
    last_ = std::move(present);
    const int most = last_.empty() ? 600 : 60 + 5 * static_cast<int>(last_.size());
    return ++unchanged_ < most;
  }

  std::mt19937 chance_;
  std::map<std::string, int> tapped_;
  std::set<std::string> last_;
  int taps_ = 0, unchanged_ = 0;
};

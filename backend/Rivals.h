// Players of the computer who attack those that are away, now and then: they fight like everybody
// else, as a game that nobody sees. rivals.json tells when, and with which armies.
#pragma once

#include <condition_variable>
#include <thread>

#include "backend/Server.h"

class Rivals {
 public:
  explicit Rivals(Server& server);  // that is reachable already
  ~Rivals();

 private:
  void attackNowAndThen();
  std::string chooseVictim(const json& plan);  // empty when nobody is to be attacked
  std::string prepare(const json& plan, const std::string& victim);  // gives the rival's id
  void fight(const std::string& rival, const std::string& victim);

  Server& server_;
  std::mutex mutex_;  // of `ending_`
  std::condition_variable wake_;
  bool ending_ = false;
  std::thread thread_;
};

/*
 * Turns a plan told in words into what happens to single replies. tell() stores the plan, begin()
 * picks the kind for a request and does the waiting, and the handler from install() then spoils
 * the finished reply. Both must run on the same thread, as the kind is kept per thread, while
 * plan, counter and end flag are shared by all.
 */
#include "backend/Misbehaviour.h"

#include <httplib.h>

using Server = httplib::Server;

static thread_local std::string kind;  // what happens to the request that this thread answers

bool Misbehaviour::tell(const std::string& words) {
  const std::vector<std::string> parts = text::split(text::trim(words), ' ');
  static const std::set<std::string> kinds = {"late",  "silent", "cut", "garbled",
                                              "short", "long",   "well"};
  Plan plan;
  const std::map<std::string, int*> numbers = {
      {"seconds", &plan.seconds}, {"every", &plan.every}, {"times", &plan.times}};
  // A kind and then pairs make an odd number of words: "late seconds 3" has three.
  if (!kinds.contains(plan.kind = parts[0]) || parts.size() % 2 == 0) return false;
  for (std::size_t i = 1; i < parts.size(); i += 2) {
    const auto number = numbers.find(parts[i]);
    if (number == numbers.end() || !text::parse(parts[i + 1], *number->second)) return false;
  }
  // next() divides by it.
  if (plan.every < 1) return false;
  const std::lock_guard lock(mutex_);
  plan_ = plan;
  replies_ = 0;
  return true;
}

std::string Misbehaviour::next() {
  const std::lock_guard lock(mutex_);
  // With "cut every 3 times 1" replies 1 and 2 stay well, the third is cut and times falls to 0,
  // which ends it. A negative times never runs out.
  if (plan_.times == 0 || ++replies_ % plan_.every != 0) return "well";
  if (plan_.times > 0) --plan_.times;
  return plan_.kind;
}

void Misbehaviour::wait(int seconds) {
  std::unique_lock lock(mutex_);
  ending_.wait_for(lock, std::chrono::seconds(seconds), [this] { return ended_; });
}

void Misbehaviour::end() {
  const std::lock_guard lock(mutex_);
  ended_ = true;
  ending_.notify_all();
}

static void setLength(httplib::Response& reply, std::size_t length) {
  // Headers may hold a name twice, so the right length has to go first.
  reply.headers.erase("Content-Length");
  reply.set_header("Content-Length", std::to_string(length));
}

void Misbehaviour::begin(const std::string& path) {
  static const std::set<std::string> spared = {"/misbehave", "/misbehave/game", "/notice",
                                               "/debug",     "/clock",          "/health"};
  // Spared paths don't reach next(), so they use up no turn.
  kind = spared.contains(path) ? "well" : next();
  if (kind == "late") wait(plan_.seconds);
  if (kind == "silent") wait(24 * 60 * 60);
}

void Misbehaviour::install(Server& web) {
  web.set_post_routing_handler([](const httplib::Request&, httplib::Response& reply) {
    const std::size_t length = reply.body.size();
    if (kind == "cut") reply.body.resize(length / 2);
    if (kind == "short") setLength(reply, length / 2);
    if (kind == "long") setLength(reply, length + 10);
    if (kind != "garbled") return;
    std::minstd_rand chance(std::random_device{}());
    // Steps are 1 to 16 bytes; the XOR value is never 0, so each byte it hits does change.
    for (std::size_t i = 0; i < length; i += 1 + chance() % 16) reply.body[i] ^= 1 + chance() % 255;
  });
}

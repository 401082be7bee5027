// Four players with much honor, on a server whose clock the tests move.
#pragma once

#include "tests/backend/Game.h"
#include "tests/backend/SampleData.h"

inline int numberIn(const ValueMap& reply, const char* name) { return reply.get(name).as<int>(); }

struct Member : Game {
  const char* device;

  Member(const RunningBackend& backend, const char* device) : Game(backend), device(device) {
    logIn(device);
  }
  // Each request is another one, also when it says the same.
  ValueMap ask(const char* operation, ValueMap request = {}) const {
    static int sent = 0;
    request["sent"] = ++sent;
    return call(operation, request);
  }
  int code(const char* operation, const ValueMap& request = {}) const {
    return numberIn(ask(operation, request), "code");
  }
  // Reads all mails. Gives the gold in them, which the game itself adds to the player's.
  int readMails() const {
    constexpr int gold = 401;
    int found = 0;
    ValueList ids;
    const Value mails = ask("message.getUserMessages").get("data");
    for (const Value& mail : *mails.list()) {
      ids.push_back(mail.map()->get("msg_guid"));
      const Value attached = mail.map()->get("attach");
      if (!attached.list()) continue;
      for (const Value& gift : *attached.list()) {
        if (numberIn(*gift.map(), "id") == gold) found += numberIn(*gift.map(), "num");
      }
    }
    ask("message.readMessages", {{"ids", ids}});
    return found;
  }
  Value line(int kind) const {  // the last one of that kind in the alliance's chat
    const Value lines = ask("boardcast.getUnionMessages").get("message_list");
    Value last(ValueMap{});
    for (const Value& one : *lines.list()) {
      if (numberIn(*one.map(), "type") == kind) last = one;
    }
    return last;
  }
};

class Week : public testing::Test {
 protected:
  Week() {
    data.change("rivals.json", R"("chance": 75)", R"("chance": 0)");
    // More places than there are leaders: nobody else gets them.
    data.change("ranks.json", R"("leaders": [200, 100, 50])",
                R"("leaders": [200, 100, 50, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9, 9])");
    std::string player = *Files::read("backend/data/new_player.json");
    for (const auto& [from, to] :
         {std::pair(R"("gem": 500, "gold": 1000)", R"("gem": 1000, "gold": 50000)"),
          std::pair(R"("tutorial": 0)", R"("tutorial": -1)")})
      player = text::replace(player, from, to);
    Files::write(data.folder + "/new_player.json", player);
    backend = std::make_unique<RunningBackend>(0, "--game " + data.folder);
    for (const char* const name : {"Anna", "Bob", "Cato", "Dora"})
      members.push_back(std::make_unique<Member>(*backend, name));
    int honor = 1000000;  // before everybody of the computer, in this order
    for (const auto& one : members) {
      one->ask("api.cmdsCall", {{"nickname", one->device}, {"achieve_point", honor}});
      honor -= 100000;
    }
    const std::int64_t time = now(), day = 86400;
    monday = (time / day / 7 + 2) * 7 * day - 3 * day;  // 1970 began on a Thursday
  }

  std::int64_t now() const {
    return members[0]->ask("api.getServerTS").get("server_ts").as<std::int64_t>();
  }
  void goTo(int day, int second) {  // of the week; everybody logs in again
    const std::int64_t target = monday + day * 86400 + second, time = now();
    ASSERT_GE(target, time);
    backend->moveClock(static_cast<int>(target - time));
    for (const auto& one : members) one->logIn(one->device);
  }
  void join(const Member& member) {
    const Value id = members[0]->ask("api.getRoleVar", {{"var_name", "union"}}).get("union");
    const ValueMap joined =
        member.ask("union.unionOp", {{"cmd", "add"}, {"union_id", id.map()->get("union_id")}});
    EXPECT_TRUE(joined.get("ret").as<bool>()) << member.device;
  }

  const SampleData data;
  std::unique_ptr<RunningBackend> backend;
  std::vector<std::unique_ptr<Member>> members;
  std::int64_t monday = 0;
};

/*
 * Sends a headless game against a player who is away, one attack at a time, on a thread of its
 * own. Each round reads the plan anew, picks a victim and prepares a rival under the server's
 * mutex, then runs the client as a child process and ends the attack when that is done. The mutex
 * of this class guards `ending_` and the waits, and is never held together with the server's. The
 * destructor wakes whichever wait is on, then joins the thread.
 */
#include "backend/Rivals.h"

#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>
#include <csignal>
#include <filesystem>

#include "backend/Operations.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Ladder.h"
#include "backend/operations/Resources.h"
#include "engine/store/Codecs.h"
#include "game/objects/QELObjectID.h"

namespace {

constexpr int longest = 120;  // seconds of an attack; then nobody waits for it any more

std::string game() {  // lies beside this program
  return std::filesystem::read_symlink("/proc/self/exe").parent_path() / "client";
}

// The camps of its city are full again.
void recruit(json& rival, const json& army, int level) {
  json troops = json::array();
  for (const auto& [kind, number] : army.items()) {
    troops.push_back({{"avatar_id", std::stoi(kind)}, {"level", level}, {"num", number}});
  }
  for (json& building : rival["buildings"]) {
    if (building["build_type"] != int(BID_MilitaryCamp)) continue;
    // The first camp gets the whole army and each later one an empty list, so troops left from an
    // earlier attack do not add up.
    building["military_list"] = troops;
    troops = json::array();  // all of them live in the first one
  }
}

}  // namespace

Rivals::Rivals(Server& server) : server_(server) {
  if (std::filesystem::exists(game())) thread_ = std::thread([this] { attackNowAndThen(); });
}

Rivals::~Rivals() {
  {
    const std::lock_guard lock(mutex_);
    ending_ = true;
  }
  wake_.notify_all();
  if (thread_.joinable()) thread_.join();
}

void Rivals::attackNowAndThen() {
  std::unique_lock waiting(mutex_);
  while (!ending_) {
    // fight() locks this mutex itself, and the destructor needs it to set `ending_`, so it is free
    // during a round.
    waiting.unlock();
    // Stands until the plan gives another, so a round without a readable plan is tried again after
    // a minute.
    int pause = 60;
    try {
      const json plan = server_.sample("rivals.json");
      pause = plan.at("pause");
      std::string rival, victim;
      {
        const std::lock_guard lock(server_.mutex);
        server_.keep([&] {
          victim = chooseVictim(plan);
          if (!victim.empty()) rival = prepare(plan, victim);
        });
        // Comes only after the records are kept, and still under the same lock, so the victim
        // cannot log in between being chosen and being attacked.
        if (!victim.empty()) server_.beginAttack(rival, victim, longest);
      }
      if (!victim.empty()) fight(rival, victim);
    } catch (const std::exception& error) {
      Log::error("no rival can attack: {}", error.what());
    } catch (const Refusal& refusal) {
      Log::error("no rival can attack: {}", refusal.why);
    }
    waiting.lock();
    wake_.wait_for(waiting, std::chrono::seconds(pause), [this] { return ending_; });
  }
}

// Each absence brings one attack at most.
std::string Rivals::chooseVictim(const json& plan) {
  std::vector<std::string> victims;
  for (const std::string& id : server_.players.ids()) {
    const json& player = *server_.players.look(id);
    const json& role = player["role"];
    const bool ready = role.value("tutorial", 0) < 0 && role.value("shield_end_time", 0.0) < now();
    const bool othersFirst = server_.attackOn(id) || player.contains("waits_outside");
    if (!ready || othersFirst) continue;
    if (player["account"].contains("rival") || player.value("raided", false)) continue;
    if (server_.secondsAway(id) > plan.at("away")) victims.push_back(id);
  }
  if (victims.empty()) return "";
  // The flag is set before the dice decide, so a player who is spared is not considered again
  // while it stands. With a chance of 30, rolls 0 to 29 bring an attack.
  const std::string victim = victims[dice(static_cast<int>(victims.size()))];
  (*server_.players.find(victim))["raided"] = true;
  return dice(100) < plan.at("chance") ? victim : "";
}

// One of about the victim's strength. It is a player like others, and can be attacked in return.
std::string Rivals::prepare(const json& plan, const std::string& victim) {
  const json& role = (*server_.players.look(victim))["role"];
  const int town = std::clamp(role.value("town", 1), 1, 10);
  const json& city = plan.at("cities").at(town - 1);
  // Each town level has two rivals: a victim of town 3 meets 900003 or 900013, one of town 10
  // meets 900010 or 900020. A rival made earlier is found by this number and used again.
  const std::string number = std::to_string(900001 + town - 1 + 10 * dice(2));
  const json nothing = json::object();
  Call call(server_, nothing);
  std::string id;
  for (const std::string& known : server_.players.ids()) {
    if ((*server_.players.look(known))["account"].value("rival", "") == number) id = known;
  }
  if (id.empty()) {
    json computer = opponentOf(call, number);
    // A fresh device id belongs to nobody yet, so idOf() makes a new player.
    id = server_.players.idOf(codec::guid(), 1);
    json& rival = *server_.players.find(id);
    rival["account"]["rival"] = number;
    rival["buildings"] = computer["map"];
    for (const char* const name : {"nickname", "exp", "achieve_point", "town", "gold", "oil"}) {
      rival["role"][name] = computer[name];
    }
    const std::string levels = std::to_string(city["level"].get<int>());
    rival["role"].update(
        {{"role_name", computer["nickname"]},
         {"tutorial", -1},
         {"solider_levels", text::join(std::vector<std::string>(15, levels), ";")}});
  }
  json& rival = *server_.players.find(id);
  const int level = ladderLevel(ladderLevels(call), rival["role"]["achieve_point"]);
  rival["ladder"] = {{"level", level}, {"best", level}};  // nobody is there to be congratulated
  recruit(rival, city["army"], city["level"]);
  return id;
}

void Rivals::fight(const std::string& rival, const std::string& victim) {
  std::string device;
  {
    const std::lock_guard lock(server_.mutex);
    device = (*server_.players.look(rival))["account"]["device"];
  }
  Log::info("rival {} attacks player {}", rival, victim);
  const std::string program = game(), gateway = server_.address(""),
                    data = server_.data + "/rivals/" + rival;
  const char* const arguments[] = {program.c_str(), "--headless",    "--size", "320x180",
                                   "--gateway",     gateway.c_str(), "--data", data.c_str(),
                                   "--attack",      victim.c_str(),  nullptr};
  // Everybody on this machine sees the arguments of programs. A player may have started this one as
  // a device of his own, and the first counts.
  const std::string secret = "GAME_DEVICE=" + device;
  // What the child needs is built before the fork. In a program with several threads the child
  // must not allocate memory before execve, as another thread may have held the allocator's lock.
  std::vector<const char*> environment{secret.c_str()};
  for (char** variable = environ; *variable; ++variable) environment.push_back(*variable);
  environment.push_back(nullptr);
  const pid_t process = fork();
  if (process == 0) {
    // Takes the client down if the server dies without killing it; the setting outlasts execve.
    prctl(PR_SET_PDEATHSIG, SIGKILL);
    dup2(STDERR_FILENO, STDOUT_FILENO);
    execve(program.c_str(), const_cast<char* const*>(arguments),
           const_cast<char* const*>(environment.data()));
    // Reached only when execve fails. _exit skips the exit handlers and buffers copied from the
    // server.
    _exit(1);
  }
  const double begun = now();
  int status = 0;
  std::unique_lock waiting(mutex_);
  // waitpid gives 0 while the client runs. After a failed fork the loop is skipped, and leave()
  // below still ends the attack.
  while (process > 0 && waitpid(process, &status, WNOHANG) == 0) {
    wake_.wait_for(waiting, std::chrono::milliseconds(200));
    if (!ending_ && now() - begun < longest) continue;
    kill(process, SIGKILL);
    // Collects the killed child, which would otherwise remain as a zombie.
    waitpid(process, &status, 0);
    break;
  }
  waiting.unlock();
  const std::lock_guard lock(server_.mutex);
  server_.leave(rival);
  Log::info("rival {} is done with player {} after {:.0f} s", rival, victim, now() - begun);
}

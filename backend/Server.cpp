#include "backend/Server.h"

#include <chrono>
#include <ctime>
#include <filesystem>

#include "backend/GameServer.h"
#include "backend/Gate.h"
#include "backend/TableRows.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "game/layouts/BasePlan.h"

namespace {

json parsed(const std::string& file, const std::string& text) {
  try {
    return json::parse(text, nullptr, true, true);  // with comments
  } catch (const json::exception& broken) {
    Log::error("{}: {}", file, broken.what());
    return nullptr;
  }
}

// Throws when a file of it cannot be read: whoever began without it would never get in.
json newPlayer(const std::string& game) {
  const std::string file = game + "/new_player.json";
  json player = parsed(file, Files::read(file).value_or(""));
  if (!player.is_object()) throw std::runtime_error("nobody can begin to play without " + file);
  const json base = planIn(game + "/new_player.txt");
  for (const json& building : base["map"])
    player["buildings"][building["build_id"].dump()] = building;
  return player;
}

std::mutex clockMutex;
double later = 0;                   // seconds that this server is ahead of the computer's clock
double reached = 0, reachedAt = 0;  // the last time told, and how long the computer had run then

void goOnFrom(double time) {
  constexpr double latest = 2114380800;  // in 2037; games take no later time
  const std::scoped_lock lock(clockMutex);
  if (time < latest) reached = std::max(reached, time);
}

}  // namespace

double now() {
  const std::scoped_lock lock(clockMutex);
  timespec running{};
  clock_gettime(CLOCK_BOOTTIME, &running);
  const double seconds = double(running.tv_sec) + double(running.tv_nsec) / 1e9;
  const double passed = seconds - std::exchange(reachedAt, seconds);
  const auto clock = std::chrono::system_clock::now().time_since_epoch();
  return reached = std::max(std::chrono::duration<double>(clock).count() + later, reached + passed);
}

void moveClock(int seconds) {
  const std::scoped_lock lock(clockMutex);
  later += seconds;
}

int today() { return static_cast<int>(now() / 86400); }

json planIn(const std::string& file) {
  try {
    return json::parse(BasePlan::layout(Files::read(file).value_or("")));
  } catch (const std::runtime_error& wrong) {
    throw std::runtime_error(file + ": " + wrong.what());
  }
}

Server::Server(std::string game, std::string data, bool developers)
    : game(game), data(data), developers(developers), players(data + "/players", newPlayer(game)) {
  now();
  for (const std::string& id : players.ids()) {
    const json account = players.look(id)->value("account", json::object());
    for (const char* const seen : {"last_login", "last_seen"}) goOnFrom(account.value(seen, 0.0));
  }
}

std::string Server::address(std::string_view path) const {
  return fmt::format("http://127.0.0.1:{}/{}", port, path);
}

static std::string fileOf(const std::string& game, const std::string& name) {
  return name.starts_with("assets/") ? name : game + "/" + name;
}

std::optional<std::string> Server::sampleText(const std::string& name) const {
  const std::string file = fileOf(game, name);
  std::optional<std::string> text = Files::read(file);
  if (!text && Files::exists(file)) throw std::runtime_error(file + " cannot be read");
  return text;
}

// Whoever works on the data sees each change at once.
json Server::sample(const std::string& name) const {
  const std::string file = fileOf(game, name);
  std::error_code missing;
  const auto written = std::filesystem::last_write_time(file, missing);
  if (missing) return nullptr;
  const std::lock_guard lock(samplesMutex_);
  Sample& known = samples_[name];
  if (known.written != written) {
    known = {written, parsed(file, sampleText(name).value_or(""))};
    tellWhatIsLeftOut(file, known.content);
  }
  return known.content;
}

Server::Session Server::logIn(const std::string& player, int asked) {
  const int t = codec::crc32(codec::randomBytes(16)) >> 1 | 1;
  constexpr std::size_t remembered = 10;  // devices that have not heard of the newer one yet
  Session& session = sessions_[player];
  // The same login, held up on its way until the game had sent it again: it ends nothing. Of the one
  // that the game had given up nobody sees any more who sent it.
  if (asked != 0 && asked == session.asked && isPlaying(player)) {
    if (session.account < 0) session.account = gate::asker();
    return session;
  }
  std::vector<std::string> former = std::move(session.former);
  former.push_back(session.u);
  if (former.size() > remembered) former.erase(former.begin());
  return session = {codec::hex(codec::randomBytes(16)), t, now(), former, gate::asker(), asked};
}

bool Server::wasReplaced(const std::string& u) const {
  return !u.empty() && std::ranges::any_of(sessions_, [&](const auto& one) {
    return std::ranges::find(one.second.former, u) != one.second.former.end();
  });
}

// Kept now and then, should this program or the game end without a farewell.
void Server::noteSeen(const std::string& player) {
  constexpr double sometimes = 120;
  const json* const known = players.look(player);
  if (known && known->at("account").value("last_seen", 0.0) + sometimes < now())
    (*players.find(player))["account"]["last_seen"] = now();
}

std::string Server::playerOf(const Session& session) {
  for (auto& [player, known] : sessions_) {
    if (known.u != session.u || known.t != session.t) continue;
    known.lastSeen = now();
    noteSeen(player);
    return player;
  }
  return {};
}

std::string Server::playerWith(const std::string& u) const {
  const auto found =
      std::ranges::find_if(sessions_, [&](const auto& one) { return one.second.u == u; });
  return found == sessions_.end() ? "" : found->first;
}

bool Server::isPlaying(const std::string& player) const {
  constexpr double silent = 300;  // seconds; idle games end their session after as long
  const auto session = sessions_.find(player);
  return session != sessions_.end() && now() - session->second.lastSeen < silent;
}

int Server::loginOf(const std::string& player) const {
  return isPlaying(player) ? sessions_.at(player).t : 0;
}

int Server::accountOf(const std::string& player) const {
  const auto session = sessions_.find(player);
  return session == sessions_.end() ? -1 : session->second.account;
}

double Server::secondsAway(const std::string& player) {
  if (isPlaying(player)) return 0;
  const json& account = players.look(player)->at("account");
  const double last = std::max(account.value("last_login", 0.0), account.value("last_seen", 0.0));
  return last > 0 ? now() - last : 0;  // who has never played is not away
}

void Server::keep(const std::function<void()>& changes) {
  const std::size_t before = untold_.size();
  ++keeping_;
  try {
    players.keep(changes);
  } catch (...) {
    --keeping_;
    untold_.resize(before);
    throw;
  }
  if (--keeping_ > 0) return;
  for (const auto& tell : std::exchange(untold_, {})) tell();
}

void Server::whenKept(const std::function<void()>& tell) {
  if (!games) return;
  keeping_ > 0 ? untold_.push_back(tell) : tell();
}

void Server::push(const Frame& command, const std::string& player) {
  whenKept([=, this] { games->send(command, player); });
}

void Server::forgetPushed(const std::string& player) {
  whenKept([=, this] { games->forgetFor(player); });
}

void Server::leave(const std::string& player) {
  const auto session = sessions_.find(player);
  if (session != sessions_.end()) session->second.lastSeen = 0;
  endAttack(player);
}

void Server::beginAttack(const std::string& attacker, const std::string& defender, int seconds) {
  endAttack(attacker);
  sessions_.erase(defender);  // who comes back now logs in, and learns that he must wait
  attacks_[defender] = {attacker, now() + seconds};
}

void Server::endAttack(const std::string& attacker) {
  std::erase_if(attacks_, [&](const auto& one) { return one.second.attacker == attacker; });
}

const Server::Attack* Server::attackOn(const std::string& defender) const {
  const auto found = attacks_.find(defender);
  return found != attacks_.end() && found->second.end > now() ? &found->second : nullptr;
}

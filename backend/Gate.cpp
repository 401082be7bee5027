#include "backend/Gate.h"

#include <httplib.h>
#include <malloc.h>

#include <ctime>
#include <fstream>

#include "backend/BodyCodec.h"
#include "backend/Server.h"
#include "engine/store/Codecs.h"

namespace gate {

namespace {

constexpr std::size_t longestBody = 2 << 20;
constexpr int deepest = 64, mostEntries = 500000;
constexpr std::size_t longestLog = 1 << 20;  // what went wrong in a game; no other text is as long

// The ends of the link whose request this thread answers.
thread_local int itsPort = 0, ownPort = 0;

// Counted before anything is built of it.
void needModestSize(std::string_view text) {
  if (text.size() > longestText) throw TooMuch("the text is too long");
  int depth = 0, entries = 0;
  std::size_t letters = 0;  // in these quotes
  bool quoted = false;
  for (std::size_t i = 0; i < text.size(); ++i) {
    const char letter = text[i];
    if (letter == '"') quoted = !quoted;
    if (quoted) {
      if (++letters > longestLog) throw TooMuch("a text in it is too long");
      i += letter == '\\';
      continue;
    }
    letters = 0;
    depth += (letter == '[' || letter == '{') - (letter == ']' || letter == '}');
    entries += letter == ',' || letter == '[' || letter == '{';
    if (depth > deepest) throw TooMuch("it is nested too deeply");
    if (entries > mostEntries) throw TooMuch("it has too many entries");
  }
}

// In bytes. Names are seen by others.
std::size_t longest(const std::string& name) {
  static const std::map<std::string, std::size_t> known = {
      {"nickname", 200}, {"role_name", 200}, {"username", 200},  {"email", 200},
      {"name", 200},     {"device_id", 200}, {"log", longestLog}};
  const auto one = known.find(name);
  return one == known.end() ? 4000 : one->second;
}

// Operations work for each entry of a list or record. Only what is kept or counted as it comes can
// be longer than a city has buildings.
bool isLong(const json& list, const std::string& name) {
  constexpr std::size_t usual = 2000;
  static const std::set<std::string> longOnes = {
      "playdata",   "battleReplayEvents",  "petCmds",     "cmds", "hurts",  // of replays
      "train_list", "train_complete_list", "instructions"};
  return list.size() > usual && !longOnes.contains(name);
}

void needShortParts(const json& value, const std::string& name) {
  if (value.is_string() ? value.get_ref<const std::string&>().size() > longest(name)
                        : value.is_structured() && isLong(value, name))
    throw TooMuch(fmt::format("{} is too long", forLog(name)));
  if (!value.is_structured()) return;
  for (const auto& [key, part] : value.items()) needShortParts(part, value.is_array() ? name : key);
}

}  // namespace

std::unique_ptr<httplib::Server> webServer() {
  // What large requests took is free again after them.
  mallopt(M_MMAP_THRESHOLD, 200 << 10);
  mallopt(M_ARENA_MAX, 4);
  auto web = std::make_unique<httplib::Server>();
  web->set_payload_max_length(longestBody);
  web->set_keep_alive_max_count(1);  // what a refused request still brings must not become the next
  web->set_keep_alive_timeout(1);  // a link that asks nothing holds up the end no longer than this
  web->new_task_queue = [] { return new httplib::ThreadPool(64); };
  return web;
}

bool lets(const httplib::Request& request) {
  itsPort = request.remote_port;
  ownPort = request.local_port;
  for (const char* const name : {"Origin", "Transfer-Encoding", "Content-Encoding", "Range"}) {
    if (request.has_header(name)) return false;
  }
  // Browsers say "none" when their user has typed the address.
  const std::string site = request.get_header_value("Sec-Fetch-Site");
  const std::string host = request.get_header_value("Host");
  const std::string_view name = std::string_view(host).substr(0, host.find(':'));
  const bool bare = request.method == "GET" || request.method == "HEAD";
  return (site.empty() || site == "none") &&
         (name.empty() || name == "127.0.0.1" || name == "localhost") &&
         (bare || request.has_header("Content-Length"));
}

json parse(std::string_view text) {
  needModestSize(text);
  json value = json::parse(text, nullptr, false);
  if (value.is_discarded()) throw CodecError("the text is no JSON");
  needShortParts(value, "");
  return value;
}

json parsePacked(std::string_view body) {
  constexpr std::size_t usual = 200 << 10;
  try {
    return parse(bodies::unpack(body, usual));
  } catch (const CodecError&) {  // or it is longer
    static std::mutex turn;
    const std::lock_guard lock(turn);
    return parse(bodies::unpack(body, longestText));
  }
}

std::string field(const httplib::Request& request, const char* name) {
  const std::string value =
      request.has_file(name) ? request.get_file_value(name).content : request.get_param_value(name);
  if (!isUtf8(value)) throw TooMuch(fmt::format("{} is no text", name));
  needShortParts(value, name);
  return value;
}

int accountAt(int itsPort, int ownPort) {
  // Numbers of each link: the ends, as ADDRESS:PORT, its state, and after three more the account.
  const std::string its = fmt::format("0100007F:{:04X}", itsPort),
                    own = fmt::format("0100007F:{:04X}", ownPort);
  std::ifstream links("/proc/net/tcp");
  for (std::string line; std::getline(links, line);) {
    std::istringstream words(line);
    std::string number, from, to, state, queues, timer, retries;
    int account = -1;
    words >> number >> from >> to >> state >> queues >> timer >> retries >> account;
    if (from == its && to == own && state == "01") return account;
  }
  return -1;
}

int asker() { return accountAt(itsPort, ownPort); }

double secondsOfWork() {
  timespec worked{};
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &worked);
  return double(worked.tv_sec) + double(worked.tv_nsec) / 1e9;
}

bool Tries::areLeft(const std::string& what) {
  std::erase_if(made_, [&](const auto& one) { return one.second.first + seconds_ < now(); });
  const auto made = made_.find({what, asker()});
  return made == made_.end() || made->second.number < most_;
}

void Tries::count(const std::string& what) {
  Made& made = made_[{what, asker()}];
  if (made.number++ == 0) made.first = now();
}

void Tries::forget(const std::string& what) { made_.erase({what, asker()}); }

std::string forLog(std::string_view text) {
  constexpr std::size_t enough = 300;
  return fmt::format("{:?}{}", text.substr(0, enough), text.size() > enough ? "..." : "");
}

}  // namespace gate
